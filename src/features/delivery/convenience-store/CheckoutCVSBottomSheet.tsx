/*
 * Shows a sheet with the convenience store chains, from which the shopper picks one before
 * choosing a store on the chain's web page. The chains come from the payment state of the store,
 * and the date lines from a request made when the sheet mounts. A chain is preselected from the
 * cart's pickup store until the shopper presses another. Confirming passes the chain and a
 * follow-up to the parent, which must close the sheet before running it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { asList } from '@/basics/as-list';
import { DateUtils } from '@/basics/date-utils';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import type { CartWsDTO, DeliveryEstimate } from '@/records/cart';
import type { PaymentImageEntry as Chain } from '@/records/payment';
import { lower } from '@/rules/bag/amounts';
import { isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { formattedEstimatedDeliveryTime } from '@/rules/bag/delivery-times';
import { CartActions } from '@/store/cart/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { Divider } from '@/ui/layout/Divider';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { MethodRow, RowNote } from '../choice/MethodRow';

interface Props {
  /**
   * Its pickup store preselects a chain, and its dates, code and country feed the texts and the
   * web page.
   */
  cart: CartWsDTO;
  /** The parent closes the sheet, then runs `followUp`, which opens the chain's own page for choosing a store. */
  onCloseEnd(chain?: Chain, followUp?: () => void): void;
}

/**
 * Turns a written "/n" or a self-closing break tag, in either case, into a real line break:
 * "A/nB<br />C" becomes three lines.
 */
const withLineBreaks = (text = '') => text.replace(/\/n|<br\s*\/>/gi, '\n');

/** The day of the order and, in Taiwan, the days on which it can be collected. */
function useDateLines(cart: CartWsDTO): string {
  const { region, language } = useAppSelector((state) => state.store);
  const isExpressBag = useAppSelector((state) => state.cart.isExpressMode);
  const [estimate, setEstimate] = useState<DeliveryEstimate>();
  // Asks once per mount, and not at all when the business unit does not display estimates.
  useEffect(() => {
    if (!BuConfigFlags.isEnableDisplayEstimatedDelivery()) return;
    const keep = (answer: unknown) => {
      const all = asList(answer as DeliveryEstimate[]);
      // When several estimates are for convenience stores the last one wins; with none the state
      // stays undefined.
      setEstimate(all.filter(({ deliveryModeType }) => deliveryModeType === 'CVS_PICKUP').at(-1));
    };
    dispatch(CartActions.getEstimatedDeliveryTime({ isList: true }, keep));
  }, []);
  // Without an estimate even the order day is left out. This return must stay below the hooks.
  if (!estimate) return '';

  const isExpress = isExpressBag || isExpressDeliveryMethod(cart.deliveryMode);
  // Ends up false or an empty string when there are no days to show, and the filter below then
  // drops the second line.
  const days =
    marketFacts(region).hasConvenienceStores &&
    !isExpress &&
    formattedEstimatedDeliveryTime(estimate.startDate, estimate.endDate, cart, region, language).trim();
  // The order day is the time the cart was last modified, or today if that is missing.
  return [
    I18n.translate('checkout_cvs_bottomsheet_orderDay', {
      R1: DateUtils.convertDateTimeToMMDD(cart.modifiedTime ?? new Date()),
    }),
    days && I18n.translate('checkout_cvs_bottomsheet_estimatedDate', { R1: days }),
  ]
    .filter(Boolean)
    .join('\n');
}

const openStoreMap = (url: string, title: string | undefined, cart: CartWsDTO) =>
  NavigationService.navigate('Webview', {
    url,
    title,
    cartId: cart.code,
    orderCountry: cart.orderCountry?.isocode,
    deliveryModesListResponse: currentStore.state()?.delivery.allDeliveryModes,
  });

/** The first step to a convenience store: its chain. The sheet is open while it is rendered. */
export function CheckoutCVSBottomSheet({ cart, onCloseEnd }: Props) {
  const chains = asList(useAppSelector((state) => state.payment.CVSModeListWsDTO?.data));
  const dateLines = useDateLines(cart);
  const [chosenKey, setChosenKey] = useState<string>();
  const [showSelectWarn, setShowSelectWarn] = useState(false);
  // A convenience store's name begins with the letter of its chain.
  const isCartsChain = ({ subName }: Chain) => subName && lower(subName) === lower(cart.pickupStore?.name?.[0]);
  // A pressed chain goes before the cart's own. For a store named "F12" the chain with `subName`
  // "f" is preselected. The check for an empty `subName` matters: such a chain could otherwise
  // match a cart without a store.
  const selected = chains.find(({ key }) => key === chosenKey) ?? chains.find(isCartsChain);

  function confirm(): void {
    // The chain's address is the URL of its page. Keeping it in a constant lets the follow-up use
    // the checked value.
    const address = selected?.address;
    // The sheet stays open in the first two cases: with no chain the warning appears, and with a
    // chain that lacks a URL an error dialog does.
    if (!selected) setShowSelectWarn(true);
    else if (!address) Dialogs.showApiError();
    else onCloseEnd(selected, () => openStoreMap(address, selected.name, cart));
  }

  // Closing without confirming still reports the selected chain, but with no follow-up, so no page
  // opens. The warning is also hidden as soon as a chain is selected, without resetting its flag.
  return (
    <ModalSheet
      isOpen
      title={I18n.translate('checkout_cvs_bottomsheet_title')}
      height="70%"
      isPadded={false}
      onClose={() => onCloseEnd(selected)}
      button={{ label: I18n.translate('checkout_cvs_bottomsheet_button'), onPress: confirm }}
    >
      <CustomText variant="caption" color="error" role="alert" style={styles.warning}>
        {showSelectWarn && !selected ? I18n.translate('checkout_cvs_bottomsheet_warn') : ''}
      </CustomText>
      {chains.map((chain, at) => [
        at > 0 && <Divider key={`before-${chain.key}`} kind="inset" />,
        <MethodRow
          key={chain.key}
          icon={chain.icon ? { uri: chain.icon } : Images.icon_cvs_store()}
          iconSize={56}
          name={chain.name ?? ''}
          isSelected={chain === selected}
          onPress={() => setChosenKey(chain.key)}
        >
          {!!chain.promotionDescription && (
            <CustomText variant="caption" color="accent">
              {withLineBreaks(chain.promotionDescription)}
            </CustomText>
          )}
          <RowNote text={dateLines} />
        </MethodRow>,
      ])}
    </ModalSheet>
  );
}

/**
 * The minimum height keeps room for the warning while it is empty, so the list does not jump when
 * it appears.
 */
const styles = StyleSheet.create({ warning: { minHeight: 16, paddingHorizontal: Spacing.base } });
