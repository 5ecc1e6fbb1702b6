import { Palette } from '@/ui/tokens/design-tokens';

/** Coupons are pink wherever they show, vouchers teal. */
export const ticketLook = (isCoupon: boolean) =>
  isCoupon ? { ink: Palette.price, tint: Palette.priceTint } : { ink: Palette.accent, tint: Palette.accentTint };
