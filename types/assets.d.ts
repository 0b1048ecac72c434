declare module '*.woff2' {
  /** The address under which the page can load the font. */
  const address: string;
  export default address;
}
