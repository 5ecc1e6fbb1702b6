import { useCallback, useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { Button } from '@/ui/buttons/Button';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Divider } from '@/ui/layout/Divider';
import { BottomSafeArea } from '@/ui/layout/SafeArea';
import { Screen } from '@/ui/layout/Screen';
import type { ImageSource } from '@/ui/media/image-source';
import { useSystemBack } from '@/ui/overlays/use-system-back';
import type { Load } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import { EditablePlaceholder, EditableRow } from './EditableRow';

interface Props {
  load: Load;
  products: ProductWsDTO[];
  texts: { title: string; edit: string; done?: string; selectAll: string; delete: string; empty: string };
  emptyPicture: ImageSource;
  emptyTestId: string;
  /** The products are expected back in stock. */
  isFromNotifyMe?: boolean;
  onDelete: (product: ProductWsDTO) => void;
  /** Given variant codes, it resolves with whether these products are gone. */
  onDeleteSelected: (codes: string[]) => Promise<boolean>;
}

const codeOf = ProductUtils.getProductVariantCode;
const Separator = () => <Divider kind="inset" />;

/** The page of a list that the member keeps: products are opened, added to the bag and deleted, also several at once. */
export function EditableProducts({ load, products, texts, onDelete, onDeleteSelected, ...look }: Props) {
  const [isEditing, setEditing] = useState(false);
  const [marked, setMarked] = useState<string[]>([]);
  const codes = products.map(codeOf);
  // A row may have been swiped away since it was marked.
  const selected = marked.filter((code) => codes.includes(code));
  const isEmpty = products.length === 0;
  const isEditMode = isEditing && !isEmpty;
  const stopEditing = () => setEditing(false);
  useSystemBack(stopEditing, isEditMode);

  // Both are stable, so that a press only renders its own row anew.
  const toggle = useCallback((product: ProductWsDTO) => {
    const code = codeOf(product);
    setMarked((now) => (now.includes(code) ? now.filter((one) => one !== code) : [...now, code]));
  }, []);
  const latest = useRef(onDelete);
  latest.current = onDelete;
  const deleteOne = useCallback((product: ProductWsDTO) => latest.current(product), []);

  async function deleteSelected(): Promise<void> {
    if (!(await onDeleteSelected(selected))) return;
    setMarked([]);
    stopEditing();
  }

  const editLabel = isEditMode ? texts.done : texts.edit;
  return (
    <Screen
      testID={isEmpty && load.status === 'ready' ? look.emptyTestId : undefined}
      title={texts.title}
      onBack={isEditMode ? stopEditing : undefined}
      right={
        !isEmpty &&
        editLabel && (
          <Button
            kind="plain"
            label={editLabel}
            testId={TestIds.wishLishtBtnEdit}
            onPress={() => setEditing(!isEditMode)}
          />
        )
      }
      load={load}
      placeholder={<EditablePlaceholder />}
      isEmpty={isEmpty}
      empty={{
        picture: look.emptyPicture,
        text: texts.empty,
        button: { label: I18n.translate('wish_list_button_browse'), onPress: () => NavigationService.navigate('Home') },
      }}
      scrolls={false}
      reachesEnd
      footer={
        isEditMode && (
          <Checkbox
            label={texts.selectAll}
            isChecked={selected.length === codes.length}
            onChange={(isChecked) => setMarked(isChecked ? codes : [])}
            testId={TestIds.wishLishtSelectAll}
            style={styles.selectAll}
          />
        )
      }
      button={
        isEditMode && {
          label: texts.delete,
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
          <EditableRow
            product={item}
            index={index}
            isFromNotifyMe={look.isFromNotifyMe}
            isEditMode={isEditMode}
            isChecked={selected.includes(codeOf(item))}
            deleteLabel={texts.delete}
            onToggle={toggle}
            onDelete={deleteOne}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ selectAll: { marginVertical: -Spacing.smaller } });
