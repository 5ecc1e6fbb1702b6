import { Palette } from '@/ui/tokens/design-tokens';

/** Coupons are pink wherever they are shown, vouchers teal. */
export const ticketLook = (isCoupon: boolean) =>
  isCoupon ? { ink: Palette.price, tint: Palette.priceTint } : { ink: Palette.accent, tint: Palette.accentTint };
