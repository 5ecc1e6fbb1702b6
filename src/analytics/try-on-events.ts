import type { EventParameters } from '@/platform/analytics-service';
import { FaEventName } from './fa-event-name';

const landingEvents: string[] = [
  FaEventName.MODIFACE_AR_START,
  FaEventName.MODIFACE_AR_LADING,
  FaEventName.MODIFACE_AR_BACK_LANDING,
];

/** The screen of a try-on event, derived from its name. */
export function arScreenClass(eventName: string): string {
  if (landingEvents.includes(eventName)) return 'modifacelandingpage';
  if (eventName.includes('snap')) return 'modiface_snaptotry';
  if (eventName.includes('hotlook')) return 'modiface_hotlook';
  if (eventName.includes('picker')) return 'modiface_picker';
  return 'modiface';
}

const makeupTypes = [
  'EYELINER',
  'EYESHADOW',
  'FUNDATION',
  'LIPSTICK',
  'MASCARA',
  'LIPLINER',
  'BLUSH',
  'BROW',
  'HOTLOOK',
] as const;

/** The event of a make-up type in the try-on kit's spelling; undefined when the type is unknown. */
export function makeupTypeEvent(makeupType: string | undefined, isColorPickerMode: boolean): string | undefined {
  const type = (makeupType ?? '').toLowerCase();
  return makeupTypes
    .map((name) => (isColorPickerMode ? FaEventName[`MODIFACE_AR_PICKER_${name}`] : FaEventName[`MODIFACE_AR_${name}`]))
    .find((event) => event.toLowerCase().includes(type));
}

/** A shade that the shopper tries on. */
export interface Shade {
  brandName?: string;
  productCode?: string;
  productName?: string;
  color?: string;
  colorFamily?: string;
  finish?: string;
  makeupType?: string;
  eyelinerStyle?: string;
  mascaraStyle?: string;
}

export function shadeParameters(shade?: Shade): EventParameters {
  if (!shade) return {};
  const name = shade.productName ?? '';
  const type = (shade.makeupType ?? '').toLowerCase();
  const style = type.includes('eyeliner') ? shade.eyelinerStyle : shade.mascaraStyle;
  return {
    item_brand: shade.brandName ?? '',
    product_id: shade.productCode,
    AR_color: shade.color ?? '',
    color_family: shade.colorFamily ?? '',
    finish: shade.finish ?? '',
    item_name: name.length > 100 ? `${name.slice(0, 97)}...` : name,
    ...(/eyeliner|mascara/.test(type) ? { AR_style: style ?? '' } : {}),
  };
}

export interface HotLook {
  id?: string;
  name?: string;
}

export function hotLookParameters(look?: HotLook): EventParameters {
  return look ? { hotlook_id: look.id ?? '', hotlook_name: look.name ?? '' } : {};
}
