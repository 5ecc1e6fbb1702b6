import type { ProductsProvider } from './products-provider';

// The two products of each card on the home.

type Codes = readonly string[] | null | undefined;

const upTo = (maxLength: number, provider: ProductsProvider, ...lists: Codes[]) =>
  provider.getProducts({ codes: lists.flatMap((codes) => codes ?? []), maxLength }).catch(() => []);

export const getTintlyProducts = (provider: ProductsProvider, codes: Codes) => upTo(2, provider, codes);

export const getFoundationFinderProducts = (
  provider: ProductsProvider,
  { best, lighter, darker }: { best?: Codes; lighter?: Codes; darker?: Codes },
) => upTo(2, provider, best, lighter, darker);

export const getSeasonalProducts = async (
  provider: ProductsProvider,
  { lips, eyes }: { lips?: Codes; eyes?: Codes },
) => [...(await upTo(1, provider, lips)), ...(await upTo(1, provider, eyes))];

export const getGlowscanProducts = (
  provider: ProductsProvider,
  codesByStep: Partial<Record<string, string | null>> | undefined,
  steps: Codes,
) =>
  upTo(
    2,
    provider,
    steps?.slice(0, 2).flatMap((step) => codesByStep?.[step] || []),
  );
