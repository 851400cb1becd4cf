declare module '*.ttf' {
  /** An address on the web, else the number of an asset. */
  const source: number;
  export default source;
}
