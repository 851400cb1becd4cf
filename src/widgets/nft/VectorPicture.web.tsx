// A browser draws both kinds as images. A stranger's drawing never becomes elements of the page, whose secrets its
// scripts could read.
export { RasterPicture as VectorPicture } from './RasterPicture';
