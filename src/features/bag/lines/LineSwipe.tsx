import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ProductUtils } from '@/rules/product/product-utils';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { IconButton } from '@/ui/buttons/IconButton';
import { type SwipeAction, SwipeRow, type SwipeRowHandle } from '@/ui/gestures/SwipeRow';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { LineProps } from './line-props';

const HINT_MS = 2000;

function actionsOf(line: LineProps, canBeKept: boolean, name: string): SwipeAction[] {
  const action = (key: string, onPress: LineProps['onPressDelete'], look: Partial<SwipeAction>): SwipeAction[] => {
    const label = I18n.translate(key);
    return onPress ? [{ label, 'aria-label': `${label}, ${name}`, onPress: () => onPress(line.item), ...look }] : [];
  };
  const keeping = [
    ...action(
      line.isSaveForLater ? 'mybag_swipe_button_add_to_bag' : 'mybag_swipe_button_save_for_later',
      line.onPressSaveForLater,
      {
        icon: line.isSaveForLater ? Images.icon_shoppingbag() : Images.icon_save_for_later(),
        backgroundColor: Palette.action,
      },
    ),
    ...action('mybag_swipe_button_add_to_wish_list', line.onPressAddToWishList, {
      icon: Images.icon_product_fav(),
      backgroundColor: Palette.accent,
    }),
  ];
  const deleting = action('mybag_swipe_button_delete', line.onPressDelete, {
    icon: Images.delete_address_button(),
    backgroundColor: Palette.error,
  });
  return canBeKept ? [...keeping, ...deleting] : deleting;
}

/** The actions behind the end of a line. A swipe reveals them, and so does the button in its corner. */
export function LineSwipe({ line, canBeKept, children }: { line: LineProps; canBeKept: boolean; children: ReactNode }) {
  const row = useRef<SwipeRowHandle>(null);
  const isOpen = useRef(false);
  const name = ProductUtils.getBoughtName(line.item.product);
  const isFirst = line.index === 0;

  // On the first visit the first line reveals its actions for a moment.
  useEffect(() => {
    if (!isFirst) return;
    LocalStorage.getItem(StorageKey.LANDED_TO_MY_BAG).then((hasLanded) => {
      if (hasLanded || !row.current) return;
      LocalStorage.saveItem(StorageKey.LANDED_TO_MY_BAG, true);
      row.current.open(Spacing.touch / 2);
      // A finger may have gone on from there, and in a browser the row then stays where it was released.
      setTimeout(() => (isOpen.current ? row.current?.open() : row.current?.close()), HINT_MS);
    });
  }, [isFirst]);

  return (
    <SwipeRow
      ref={row}
      actions={actionsOf(line, canBeKept, name)}
      margins={2 * Spacing.base}
      onOpenChange={(isNowOpen) => {
        isOpen.current = isNowOpen;
      }}
    >
      {children}
      <IconButton
        icon={Images.icon_more_actions()}
        label={I18n.translate('mybag_line_button_more', { name })}
        tintColor={Palette.textSecondary}
        onPress={() => (isOpen.current ? row.current?.close() : row.current?.open())}
        style={styles.more}
      />
    </SwipeRow>
  );
}

const styles = StyleSheet.create({ more: { position: 'absolute', top: Spacing.smallest, right: 0 } });
