import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '@/ui/buttons/Button';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Divider } from '@/ui/layout/Divider';
import { BottomSafeArea } from '@/ui/layout/SafeArea';
import { Screen } from '@/ui/layout/Screen';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import { InterestPlaceholder, InterestRow } from '../notify-me/InterestRow';
import { codeOf, useInterests } from '../notify-me/use-interests';

const Separator = () => <Divider kind="inset" />;

/** The products that the member wants to be notified about when they are back in stock. */
export default function NotifyMe() {
  const { load, products, remove } = useInterests();
  const [isEditMode, setEditMode] = useState(false);
  const [selected, setSelected] = useState<string[]>([]);
  const codes = products.map(codeOf);
  const isEmpty = products.length === 0;

  const toggle = (code: string) =>
    setSelected((now) => (now.includes(code) ? now.filter((one) => one !== code) : [...now, code]));

  function deleteSelected(): void {
    // A row may have been swiped away since it was selected.
    void remove(selected.filter((code) => codes.includes(code)));
    setSelected([]);
    setEditMode(false);
  }

  const editButton = (
    <Button
      kind="plain"
      label={I18n.translate(isEditMode ? 'notify_me_button_done' : 'notify_me_button_edit')}
      testId={TestIds.wishLishtBtnEdit}
      onPress={() => setEditMode(!isEditMode)}
    />
  );
  const selectAll = (
    <Checkbox
      label={I18n.translate('notify_me_label_select_all')}
      isChecked={codes.every((code) => selected.includes(code))}
      onChange={(isChecked) => setSelected(isChecked ? codes : [])}
      testId={TestIds.wishLishtSelectAll}
      style={styles.selectAll}
    />
  );
  const deleteLabel = I18n.translate('notify_me_label_delete');
  return (
    <Screen
      testID={isEmpty && load.status === 'ready' ? TestIds.myBagTextEmpty : 'NotifyMe'}
      title={I18n.translate('notify_me_title')}
      onBack={isEditMode ? () => setEditMode(false) : undefined}
      right={!isEmpty && editButton}
      load={load}
      placeholder={<InterestPlaceholder />}
      isEmpty={isEmpty}
      empty={{
        picture: Images.emptyNotifyMe(),
        text: I18n.translate('notify_me_label_empty'),
        button: { label: I18n.translate('wish_list_button_browse'), onPress: () => NavigationService.navigate('Home') },
      }}
      scrolls={false}
      reachesEnd
      footer={isEditMode && selectAll}
      button={
        isEditMode && {
          label: deleteLabel,
          testId: TestIds.wishLishtBtnDelete,
          disabled: selected.length === 0,
          onPress: deleteSelected,
        }
      }
    >
      <FlatList
        data={products}
        keyExtractor={codeOf}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={BottomSafeArea}
        renderItem={({ item, index }) => (
          <InterestRow
            product={item}
            index={index}
            isEditMode={isEditMode}
            isChecked={selected.includes(codeOf(item))}
            onToggle={() => toggle(codeOf(item))}
            onDelete={() => remove([codeOf(item)])}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ selectAll: { marginVertical: -Spacing.smaller } });
