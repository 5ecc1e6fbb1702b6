declare module '*.woff2' {
  const asset: number;
  export default asset;
}

/** The icon package has types for its index alone, which would bring all of its icons. */
declare module 'lucide/dist/esm/icons/*' {
  const figures: import('./ui/pictures/drawing').Shape[];
  export default figures;
}
