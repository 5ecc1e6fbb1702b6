/** Only browsers get these files. There a file is imported as its address. */
declare module '*.woff2' {
  const address: string;
  export default address;
}

/** The icon package has types for its index alone, which would bring all of its icons. */
declare module 'lucide/dist/esm/icons/*' {
  const figures: import('./ui/pictures/drawing').Shape[];
  export default figures;
}
