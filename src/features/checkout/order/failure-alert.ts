import { refusalsOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { MarketHelper } from '@/config/market-helper';
import type { CartValidationError, CartWsDTO, GwpPrintMessage, OrderEntryWsDTO } from '@/records/cart';
import { getInsufficientProduct, getOutOfStockProduct } from '@/rules/bag/error-entries';

/** The message for a failed request, and its consequences. */
export interface FailureAlert {
  message: string;
  /** Sold-out gifts: they are listed instead of the message. */
  gifts?: GwpPrintMessage[];
  /** The lines that are sold out or short of stock. They can be changed in the bag. */
  shortLines: OrderEntryWsDTO[];
  button?: 'goBack' | 'extendedAddressForm';
  isExpressRefused?: boolean;
}

const argumentsOf = ({ msgArgs }: CartValidationError) => msgArgs?.entry ?? [];
const fill = (text: string, key: string, value = '') => text.replace(`{${key}}`, () => value);

/** The cart's gift for each product in the refusal; undefined for one that is not a gift. */
const namedGifts = (refusal: CartValidationError, cart: CartWsDTO) =>
  argumentsOf(refusal)
    .filter(({ key }) => key === 'productCode')
    .map(({ value }) =>
      cart.gwpPrintMessages?.find(
        ({ gwpMessageEntity: gift }) => gift?.haveStock && gift.product?.baseProduct === `BP_${value}`,
      ),
    );

function limitMessage(refusal: CartValidationError): string {
  const valueFor = (name: string) => argumentsOf(refusal).find(({ key }) => key === name)?.value;
  const text = MessageCatalogue.getMessage('E110005');
  return ['paymentMode', 'formattedAmount'].reduce((filled, name) => fill(filled, name, valueFor(name)), text);
}

/** The lines that are sold out, or short of stock. A refusal names them by their numbers or by their products. */
function shortLinesOf(errors: CartValidationError[], { entries = [] }: CartWsDTO): OrderEntryWsDTO[] {
  const soldOut = errors.filter(({ msgCode }) => msgCode === 'E110001').flatMap(argumentsOf);
  const isNamed = ({ product }: OrderEntryWsDTO) =>
    soldOut.some(({ key, value }) => key === 'productCode' && value === product?.code);
  const numbered = [getOutOfStockProduct, getInsufficientProduct].flatMap((find) => find(entries, { errors }));
  return numbered.length > 0 ? numbered : entries.filter(isNamed);
}

export function failureAlert(failure: unknown, cart: CartWsDTO, isExpressMode: boolean): FailureAlert {
  const refusals = refusalsOf<CartValidationError>(failure);
  const alert: FailureAlert = {
    message: (failure as { getMessage?(): string } | undefined)?.getMessage?.() ?? '',
    shortLines: shortLinesOf(refusals, cart),
  };

  if (refusals.length === 1 && refusals[0]?.msgCode === 'E110001') {
    const named = namedGifts(refusals[0], cart);
    const gifts = named.filter((gift) => gift !== undefined);
    if (gifts.length > 0 && gifts.length === named.length) return { ...alert, message: '', gifts, button: 'goBack' };
    if (isExpressMode) return { ...alert, button: 'goBack' };
  }

  for (const refusal of refusals) {
    const { msgCode } = refusal;
    for (const { key, value } of argumentsOf(refusal))
      if (key && value) alert.message = fill(alert.message, key, value);
    if (msgCode === 'E192104') alert.message = I18n.translate('prescription_noupload_error');
    if (msgCode === 'E110005') alert.message = limitMessage(refusal);
    if (msgCode === 'E110060') alert.isExpressRefused = true;
    const lacksMemberDetails = msgCode === 'E111035' || msgCode === 'R7X1036';
    if (lacksMemberDetails && MarketHelper.getLoyaltyCardProductInfo(cart).isInCart)
      alert.button = 'extendedAddressForm';
  }
  return alert;
}
