/** The beauty services write a product's code with or without the catalogue's "BP_". */
export const productCodesAreEqual = (a: string | undefined, b: string | undefined): boolean =>
  !!a && !!b && (a === b || `BP_${a}` === b || a === `BP_${b}`);
