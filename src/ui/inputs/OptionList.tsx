import { useId, useMemo, useRef, useState } from 'react';
import { FlatList, Platform, StyleSheet, type TextInput, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { noFocusOutline } from '../gestures/key-presses';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { CustomTextInput } from '../text/CustomTextInput';
import { Palette, Spacing, TextStyles } from '../tokens/design-tokens';
import { fieldTextStyle } from './FieldFrame';
import { type Option, searchOptions } from './option-search';
import { isCharacter, type KeyPress, useListKeys } from './use-list-keys';

/** Holds the two lines of a long label, which are higher in a phone's widest windows. */
const ROW = Math.max(48, 2 * TextStyles.body.lineHeight);
const isWeb = Platform.OS === 'web';

export interface OptionListProps {
  name: string;
  options: Option[];
  chosenId?: string;
  isSearchable: boolean;
  onChoose(option: Option): void;
}

/** The content of an `OptionSheet`. It opens at the chosen option, and renders only the visible rows. */
export function OptionList({ name, options, chosenId, isSearchable, onChoose }: OptionListProps) {
  const id = useId();
  const list = useRef<FlatList<Option>>(null);
  const search = useRef<TextInput>(null);
  const view = useRef({ top: 0, height: 0 });
  const [query, setQuery] = useState('');
  const shown = useMemo(() => searchOptions(options, query), [options, query]);
  // The row that Enter chooses.
  const [active, setActive] = useState(() => options.findIndex((option) => option.id === chosenId));

  const scrollTo = (offset: number) => list.current?.scrollToOffset({ offset: Math.max(0, offset), animated: false });
  const move = (index: number) => {
    const { top, height } = view.current;
    setActive(index);
    if (index * ROW < top) scrollTo(index * ROW);
    else if ((index + 1) * ROW > top + height) scrollTo((index + 1) * ROW - height);
  };
  const take = () => shown[active] && onChoose(shown[active]);
  const onKey = useListKeys(
    shown.map(({ label }) => label),
    active,
    move,
    take,
  );

  const begin = (height: number) => {
    const isFirst = view.current.height === 0;
    view.current.height = height;
    if (!isFirst || query) return;
    scrollTo((active + 0.5) * ROW - height / 2);
    // Not the search field: on a touch screen its keyboard would cover the list.
    const node = isWeb ? (list.current?.getScrollableNode() as unknown as HTMLElement | undefined) : undefined;
    if (!search.current?.isFocused()) node?.focus({ preventScroll: true });
  };

  const activeRow = { 'aria-activedescendant': shown[active] ? `${id}-${active}` : undefined };
  const listbox = isWeb && {
    ...activeRow,
    ...noFocusOutline,
    role: 'listbox',
    tabIndex: 0,
    // Typing a letter continues in the search field.
    onKeyDown: (event: KeyPress) =>
      isSearchable && isCharacter(event) && event.key !== ' ' ? search.current?.focus() : onKey(event),
  };

  return (
    <>
      {isSearchable && (
        <View style={styles.search}>
          <AppImage source={Images.icon_search_grey()} style={styles.icon} />
          <CustomTextInput
            ref={search}
            {...(isWeb && activeRow)}
            role="searchbox"
            aria-label={I18n.translate('input_picker_search')}
            placeholder={I18n.translate('input_picker_search')}
            placeholderTextColor={Palette.textMuted}
            allowFontScaling={false}
            autoCorrect={false}
            autoComplete="off"
            value={query}
            onChangeText={(text) => {
              setQuery(text);
              setActive(text.trim() ? 0 : -1);
              scrollTo(0);
            }}
            onKeyPress={(event) =>
              /^(Arrow|Page)(Up|Down)$/.test(event.nativeEvent.key) && onKey(event as unknown as KeyPress)
            }
            onSubmitEditing={take}
            blurOnSubmit={false}
            style={styles.entry}
          />
        </View>
      )}
      {shown.length === 0 ? (
        <CustomText role="status" variant="body" color="textMuted" style={styles.nothing}>
          {I18n.translate(query ? 'input_picker_no_match' : 'input_picker_no_options')}
        </CustomText>
      ) : (
        <FlatList
          ref={list}
          {...(listbox as object)}
          aria-label={name}
          data={shown}
          extraData={active}
          initialNumToRender={16}
          keyExtractor={(option, index) => `${index}/${option.id}`}
          getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          onLayout={({ nativeEvent }) => begin(nativeEvent.layout.height)}
          onScroll={({ nativeEvent }) => {
            view.current.top = nativeEvent.contentOffset.y;
          }}
          style={styles.list}
          renderItem={({ item, index }) => (
            <CustomTouchableOpacity
              id={`${id}-${index}`}
              role="option"
              aria-selected={item.id === chosenId}
              tabIndex={isWeb ? -1 : undefined}
              onPress={() => onChoose(item)}
              style={[styles.row, index === active && styles.active]}
            >
              <CustomText variant={item.id === chosenId ? 'bodyStrong' : 'body'} numberOfLines={2} style={styles.label}>
                {item.label}
              </CustomText>
              {item.id === chosenId && <AppImage source={Images.filter_option_selected()} style={styles.icon} />}
            </CustomTouchableOpacity>
          )}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  search: {
    marginHorizontal: Spacing.base,
    marginBottom: Spacing.smaller,
    paddingHorizontal: Spacing.small,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
    borderRadius: Spacing.touch / 2,
    backgroundColor: Palette.fill,
  },
  entry: { ...fieldTextStyle, flex: 1, minWidth: 0, minHeight: Spacing.touch, padding: 0 },
  list: { marginBottom: Spacing.smaller },
  row: { height: ROW, paddingHorizontal: Spacing.base, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  active: { backgroundColor: Palette.accentTint },
  label: { flex: 1 },
  icon: { width: 20, height: 20 },
  nothing: { padding: Spacing.larger, paddingBottom: Spacing.extraLarge, textAlign: 'center' },
});
