const named = [
  'AEROVANE',
  'ALDERWYN',
  'BELLAMOSS',
  'BIRCHEVALE',
  'BLOOMHAVEN',
  'BLOOMHAVEN',
  'BRIGHTWATER',
  'BRINDLEFERN',
];
const byLetter = [...'abcdefghijklmnoprstvwxyz'].map((letter) => `${letter}TEST`);

/** Names for nearly every letter, one of them twice. */
export const sampleBrands = [...named, ...byLetter].map((name) => ({ name }));
