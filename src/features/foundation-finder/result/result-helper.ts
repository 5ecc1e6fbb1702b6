import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import type { FinderResults, FoundationFinderMatch, ResultToSave, SavedShade } from '@/records/foundation-finder';
import { withoutBasePrefix } from '@/rules/product/codes';

/** The kinds of shade, in the order in which they are shown. */
export const varieties = ['light', 'best', 'darker'] as const;
export type Variety = (typeof varieties)[number];

const labels = {
  light: 'foundationFinder_resultPage_buttonLighter',
  best: 'foundationFinder_resultPage_buttonBest',
  darker: 'foundationFinder_resultPage_buttonDarker',
};

export const isShade = (shade?: FoundationFinderMatch | null): shade is FoundationFinderMatch =>
  !!shade && Object.keys(shade).length > 0;

const toSave = (shade?: FoundationFinderMatch): SavedShade | null =>
  isShade(shade) ? { ...shade, ...(shade.tags && { attributes: shade.tags }), product_name: shade.title } : null;

const run = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const domain = String.raw`\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,}`;
const email = new RegExp(String.raw`^(${run}(\.${run})*|".+")@(${domain})$`);

export const FoundationFinderResultHelper = {
  toCarouselList: (results?: FinderResults | null) =>
    (results ? varieties : []).map((type) => ({
      type,
      product_code: results?.[type]?.product_code ?? '',
      hexcolor: results?.[type]?.hexcolor ?? '',
      label: I18n.translate(labels[type]),
    })),

  toFirebasePayload: (results?: FinderResults | null) =>
    (results ? varieties : []).map((type) => ({
      item_id: results?.[type]?.product_code,
      item_brand: results?.[type]?.brand,
      quantity: '1',
      price: results?.[type]?.original_price,
    })),

  /**
   * The body that saves a result; without a result the shopper is told. The middleware suggests a `light` shade, but
   * saves a `lighter` one.
   */
  convertPayload(results: FinderResults | null | undefined, campaignId: number): ResultToSave | undefined {
    if (!results) {
      Dialogs.showApiError(I18n.translate('foundation_no_result_error'));
      return undefined;
    }
    const lighter = toSave(results.light);
    const shades = {
      light: lighter ?? results.light,
      lighter,
      best: toSave(results.best),
      darker: toSave(results.darker),
    };
    return { ...results, ...shades, campaignId };
  },

  validateEmail: (text: string): boolean => email.test(text.toLowerCase()),
};

/** "OIL CONTROL" reads "Oil Control". */
export const tagText = (tag: string): string =>
  tag.replace(/(\S)(\S*)/g, (_, first, rest) => first + rest.toLowerCase());

/** The bag and the wish list use a shade's code without the prefix of base products. */
export const variantCodeOf = ({ product_code }: FoundationFinderMatch): string => withoutBasePrefix(product_code);
