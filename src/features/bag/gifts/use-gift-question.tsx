import { useEffect, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { CartWsDTO, GwpPrintMessage } from '@/records/cart';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { GiftTiles } from './GiftTiles';

interface Question {
  cartCode?: string;
  promotions: GwpPrintMessage['promoNumber'][];
  answer(cart?: CartWsDTO): void;
}

/** The bags and promotions that the shopper was asked about. */
const asked = new Set<string>();

/** A bag keeps its code when it is paid for, and the next order earns gifts of its own. */
export const forgetGiftQuestions = (): void => asked.clear();

/** The gifts that a bag has earned, of promotions of which none was chosen yet. */
function unchosenGifts({ gwpPrintMessages: gifts = [] }: CartWsDTO): GwpPrintMessage[] {
  const settled = gifts.filter(({ gwpMessageEntity }) => gwpMessageEntity?.selected).map((gift) => gift.promoNumber);
  return gifts.filter(
    ({ promoNumber, gwpMessageEntity }) => gwpMessageEntity?.haveStock && !settled.includes(promoNumber),
  );
}

/**
 * Asks once, before the checkout opens, about earned gifts of which none was chosen: the bag's own list is easily
 * overlooked. `ask` resolves with the bag to check out, or with nothing when the shopper stays. The parent renders
 * `sheet`.
 */
export function useGiftQuestion(cart: CartWsDTO | undefined, reload: () => Promise<unknown>) {
  const [question, setQuestion] = useState<Question>();

  async function ask(pressed: CartWsDTO): Promise<CartWsDTO | undefined> {
    const open = unchosenGifts(pressed).filter(({ promoNumber }) => !asked.has(`${pressed.code} ${promoNumber}`));
    if (open.length === 0) return pressed;
    const promotions = open.map(({ promoNumber }) => promoNumber);
    for (const promotion of promotions) asked.add(`${pressed.code} ${promotion}`);
    return new Promise((answer) => setQuestion({ cartCode: pressed.code, promotions, answer }));
  }

  const finish = (checkedOut?: CartWsDTO) => {
    setQuestion(undefined);
    question?.answer(checkedOut);
  };
  // The bag was ordered on another device.
  const isOver = Boolean(question && cart && cart.code !== question.cartCode);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each question
  useEffect(() => {
    if (isOver) finish();
  }, [isOver]);

  if (!question || !cart || isOver) return { ask, sheet: undefined };
  const gifts = (cart.gwpPrintMessages ?? []).filter(
    ({ promoNumber, gwpMessageEntity }) => gwpMessageEntity?.haveStock && question.promotions.includes(promoNumber),
  );
  const hasChosen = gifts.some(({ gwpMessageEntity }) => gwpMessageEntity?.selected);
  const sheet = (
    <ModalSheet
      isOpen
      title={MessageCatalogue.getMessage('cart.checkout.gwpMessage.title').replace(
        '{productcount}',
        String(gifts.length),
      )}
      onClose={() => finish()}
      button={{
        label: I18n.translate(hasChosen ? 'mybag_button_next' : 'mybag_gift_button_without'),
        testId: 'gifts-are-chosen',
        onPress: () => finish(cart),
      }}
    >
      <GiftTiles gifts={gifts} target={{ cartCode: cart.code, reload }} />
    </ModalSheet>
  );
  return { ask, sheet };
}
