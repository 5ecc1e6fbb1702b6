import { View } from 'react-native';
import { ChoiceRow } from '@/ui/inputs/RadioRows';
import { Divider } from '@/ui/layout/Divider';
import { Screen } from '@/ui/layout/Screen';
import type { Load } from '@/ui/states/page-load';

interface Props {
  title: string;
  load?: Load;
  rows: { id: string; display?: string; message?: string }[];
  chosenId?: string;
  onChoose: (id: string) => void;
  showBack?: boolean;
  /** Without it, pressing a row already makes the choice. */
  button?: { label: string; onPress: () => void };
}

/** A page on which the shopper picks one of a few markets or languages. */
export function ChoicePage({ title, load, rows, chosenId, onChoose, showBack = true, button }: Props) {
  return (
    <Screen
      title={title}
      load={load}
      back={showBack ? 'arrow' : 'none'}
      button={button && { ...button, disabled: chosenId === undefined }}
    >
      <View role="radiogroup" aria-label={title}>
        {rows.map((row) => (
          <View key={row.id}>
            <ChoiceRow row={row} look="mark" isChosen={row.id === chosenId} onPress={() => onChoose(row.id)} />
            <Divider kind="inset" />
          </View>
        ))}
      </View>
    </Screen>
  );
}
