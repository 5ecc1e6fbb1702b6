import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { DeliveryProductModule } from '../lines/DeliveryProductModule';
import { lineKey } from '../lines/line-rules';
import { useSelection } from '../lines/use-selection';
import { useSavedList } from '../saved/use-saved-list';

/** The products that a member took out of the bag to buy them another time. The page closes with the last of them. */
export default function SaveForLater({ navigation }: ScreenProps<'SaveForLater'>) {
  const { load, actions, removeAll } = useSavedList();
  const entries = load.data?.orderEntries ?? [];
  const selection = useSelection(entries);
  const [isEditMode, setIsEditMode] = useState(false);

  const isInFront = useIsInFront();
  const isEmptied = load.data?.orderEntries?.length === 0;
  useEffect(() => {
    if (isEmptied && isInFront) navigation.goBack();
  }, [isEmptied, isInFront, navigation]);

  const modeLabel = isEditMode ? 'mybag_save_for_later_button_done' : 'mybag_save_for_later_button_edit';
  return (
    <Screen
      title={I18n.translate('mybag_save_for_later_title')}
      right={
        entries.length > 0 && (
          <Button kind="plain" label={I18n.translate(modeLabel)} onPress={() => setIsEditMode(!isEditMode)} />
        )
      }
      ground="page"
      isPadded
      load={load}
      isEmpty={entries.length === 0}
      footer={
        isEditMode && (
          <Checkbox
            label={I18n.translate('mybag_save_for_later_button_select_all')}
            isChecked={selection.isAll}
            onChange={selection.setAll}
          />
        )
      }
      button={
        isEditMode && {
          label: I18n.translate('mybag_save_for_later_button_delete'),
          disabled: selection.chosen.length === 0,
          onPress: () => removeAll(selection.chosen),
        }
      }
    >
      <Card isList style={styles.card}>
        {entries.map((entry) => (
          <DeliveryProductModule
            key={lineKey(entry)}
            {...actions}
            item={entry}
            isSaveForLater
            isEditMode={isEditMode}
            isSelected={selection.keys.has(lineKey(entry))}
            onClickEvent={selection.toggle}
          />
        ))}
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({ card: { overflow: 'hidden' } });
