import type { LanguageMap, LayoutTarget } from '@/records/home-layout';
import type { Call } from '../call';
import { editorsCode, inLanguage, type LanguageCode, languagesOf, type Text } from '../shop/languages';

/** One value for each language of the market, under the codes of the middleware. */
const perLanguage = ({ market }: Call, valueIn: (language: LanguageCode) => string): LanguageMap =>
  Object.fromEntries(languagesOf(market.id).map((one) => [editorsCode(one), valueIn(one.plain)]));

export const texts = (call: Call, text: Text) => perLanguage(call, (language) => inLanguage(text, language));

function bannerPath(name: string, language: LanguageCode, title: Text, line?: Text, height?: number): string {
  const words = new URLSearchParams({
    title: inLanguage(title, language),
    line: line ? inLanguage(line, language) : '',
  });
  return `/medias/banners/${name}.svg?${words}${height ? `&height=${height}` : ''}`;
}

/** A banner with its text in each language. It is 800 wide and, by default, 400 high. */
export const banners = (call: Call, name: string, title: Text, line: Text, height?: number) =>
  perLanguage(call, (language) => call.origin + bannerPath(name, language, title, line, height));

/** The same in the shopper's language alone, as a path below the image host. */
export const banner = ({ language }: Call, name: string, title: Text, line?: Text, height?: number) =>
  bannerPath(name, language, title, line, height);

/** One picture for all languages. */
export const picture = (call: Call, path: string) => perLanguage(call, () => `${call.origin}/medias/${path}.svg`);

export const target = ({ market }: Call, path: string, id?: string): LayoutTarget => ({ bu: market.id, path, id });

/** The same as a link. */
export const appLink = ({ market }: Call, path: string, id?: string) =>
  `tolvary://${market.id}/${path}${id ? `/${id}` : ''}`;
