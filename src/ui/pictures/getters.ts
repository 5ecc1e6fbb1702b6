import type { Drawing } from './drawing';

type Getters<Pictures> = { readonly [Key in keyof Pictures]: () => Drawing };

export const getters = <const Pictures extends object>(pictures: Pictures) =>
  Object.fromEntries(
    Object.entries<Drawing>(pictures as Record<string, Drawing>).map(([key, drawing]) => [key, () => drawing]),
  ) as Getters<Pictures>;
