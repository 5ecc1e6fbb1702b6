import type { CmsComponent } from '@/records/cms';
import type { Call } from '../call';
import { type Subject, subjectOf, type Theme } from './landing-subjects';
import { appLink, banner } from './layout';

// Heights of banners at a width of 800, by the form in which a block shows them.
const heights = {
  line: 140,
  strip: 190,
  flat: 334,
  main: 362,
  film: 400,
  wide: 450,
  high: 483,
  label: 533,
  square: 782,
  tall: 1200,
  hero: 1202,
  page: 1492,
};
export type Form = keyof typeof heights;

// The app's white dots are drawn on a hero. A label is too small for products.
const looks: Partial<Record<Form, string>> = { hero: '&dark=1', label: '&bare=1' };

/** A picture of products without text, for places that crop it or write on it. */
export const sceneOf = (code: string, form: Form): string => `/medias/banners/${code}.svg?height=${heights[form]}`;

export const bannerOf = (call: Call, theme: Theme, form: Form): CmsComponent => ({
  typeCode: 'BannerComponent',
  name: call.text(theme.title),
  media: { url: banner(call, theme.code, theme.title, theme.line, heights[form]) + (looks[form] ?? '') },
  urlLink: appLink(call, theme.path, theme.id),
});

const themesOf = ({ lead, groups }: Subject) => [lead, ...groups];

/** Some blocks refer to their banners by uid. It contains everything needed to draw them: "tall_B102_2". */
export const bannerUids = (subject: Subject, form: Form): string[] =>
  themesOf(subject).map((_, at) => `${form}_${subject.code}_${at}`);

export function bannerByUid(call: Call, uid: string): CmsComponent | undefined {
  const [form = '', code = '', at] = uid.split('_');
  const theme = Object.hasOwn(heights, form) ? themesOf(subjectOf(code))[Number(at)] : undefined;
  return theme && { uid, ...bannerOf(call, theme, form as Form) };
}
