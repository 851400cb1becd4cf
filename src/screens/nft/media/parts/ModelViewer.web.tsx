/** A browser shows models in a window of their own. */
export const ModelViewer = () => null;
