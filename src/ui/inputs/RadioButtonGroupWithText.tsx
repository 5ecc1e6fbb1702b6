import { Fragment, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { Divider } from '../layout/Divider';
import { Colors } from '../tokens/design-tokens';
import { AmountRow, ChoiceRow, type RadioRow, SelectionRow, type VersionLook, VersionRow } from './RadioRows';

interface CommonProps<Row> extends VersionLook {
  ref?: Ref<RadioGroupHandle<Row>>;
  /** Read when the group is created, and again when `refreshCount` changes. */
  dataList?: Row[];
  refreshCount?: number;
  /** The chosen row, where the rows don't contain it. */
  selectedIndex?: number;
  /** A row that opens a further page was pressed. */
  goToSelectionAction?(radioID: number, row: Row): void;
  /** Gives choice rows an edit button. */
  editButtonAction?(row: Row): void;
  /** Called with the text of the field in a row of the type "eGiftAmount". */
  eGiftCardInputAmount?(text: string): void;
  /** The settings page: choices are switches. */
  settingStyle?: boolean;
  /** Lists of offers: rows that open further pages are highlighted. */
  promotionOfferStyle?: boolean;
  /** Several rows can be chosen. */
  multiSelect?: boolean;
  /** Pressing a chosen row deselects it. */
  allowCancel?: boolean;
  scrollEnabled?: boolean;
  needSeparator?: boolean;
  flatlistStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  backgroundStyle?: StyleProp<ViewStyle>;
  ListFooterComponent?: ReactNode;
  onContentSizeChange?(width: number, height: number): void;
}

interface SortingProps<Row> extends CommonProps<Row> {
  typeValue: 'sorting';
  /** A sort was chosen. Called with all rows in their new state. */
  clickAction?(rows: Row[]): void;
}

interface ChoiceProps<Row> extends CommonProps<Row> {
  typeValue?: 'selectLatestCatalog' | 'delivery' | '';
  /** A choice was pressed. The caller decides whether it is selected. */
  clickAction?(radioID: number, row: Row | null): void;
}

/** No screen uses these yet. */
export interface RadioGroupHandle<Row> {
  /** Chooses a row, as the shopper would, and returns all rows in their new state. */
  _setSelected(radioID: number): Row[];
  _checkSelected(radioID: number): boolean;
}

const numbered = <Row extends RadioRow>(rows: Row[] = []): Row[] => rows.map((row, radioID) => ({ ...row, radioID }));

/** The group's own copy of the rows, and the function that chooses one of them. */
function useRows<Row extends RadioRow>({ dataList, refreshCount, allowCancel }: CommonProps<Row>) {
  const [rows, setRows] = useState<Row[]>(() =>
    numbered(dataList).map((row) => ({ ...row, selected: row.selected ?? false })),
  );
  const [shownCount, setShownCount] = useState(refreshCount);
  if (shownCount !== refreshCount) {
    setShownCount(refreshCount);
    setRows(numbered(dataList));
  }
  const select = (radioID: number): Row[] => {
    const next = rows.map((row, index) => ({
      ...row,
      selected: index === radioID && !(allowCancel && row.selected),
    }));
    setRows(next);
    return next;
  };
  return [rows, select] as const;
}

/** A list of labelled choices, switches or links to further pages. It works on its own copy of the rows. */
export function RadioButtonGroupWithText<Row extends RadioRow>(props: SortingProps<Row> | ChoiceProps<Row>) {
  const { typeValue, selectedIndex, settingStyle, multiSelect, goToSelectionAction, editButtonAction } = props;
  const { isVersionFontBold, isVersionFontColor = Colors.warmGrey, isVersionFontHide } = props;
  const [rows, select] = useRows(props);
  useImperativeHandle(props.ref, () => ({
    _setSelected: select,
    _checkSelected: (radioID) => rows[radioID]?.selected ?? false,
  }));

  const choose = (row: Row, radioID: number) => {
    if (props.typeValue === 'sorting') {
      const sorted = select(radioID);
      props.clickAction?.(sorted);
    } else props.clickAction?.(radioID, row.selected === undefined ? null : row);
  };
  const renderRow = (row: Row, radioID: number) => {
    if (row.type === 'version')
      return <VersionRow {...{ row, isVersionFontBold, isVersionFontColor, isVersionFontHide }} />;
    if (row.type === 'eGiftAmount') return <AmountRow row={row} onChange={props.eGiftCardInputAmount} />;
    if (row.rowType) {
      const open = () => goToSelectionAction?.(radioID, row);
      return <SelectionRow row={row} isStrong={props.promotionOfferStyle} onPress={open} />;
    }
    const ticked = typeValue === 'sorting' || typeValue === 'selectLatestCatalog';
    return (
      <ChoiceRow
        row={row}
        isChosen={row.selected || selectedIndex === radioID}
        look={settingStyle ? 'switch' : ticked ? 'tick' : 'mark'}
        isOneOfSeveral={multiSelect}
        onPress={() => choose(row, radioID)}
        onEdit={editButtonAction && (() => editButtonAction(row))}
      />
    );
  };

  const separator = props.needSeparator ? <Divider kind="inset" /> : null;
  const isChoice = !settingStyle && !multiSelect && rows.some(({ rowType }) => !rowType);
  return (
    <View style={props.backgroundStyle} role={isChoice ? 'radiogroup' : undefined}>
      <ScrollView
        style={props.flatlistStyle}
        contentContainerStyle={props.contentContainerStyle}
        scrollEnabled={props.scrollEnabled}
        onContentSizeChange={props.onContentSizeChange}
      >
        {rows.map((row, radioID) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is identified by its position
          <Fragment key={radioID}>
            {radioID > 0 && separator}
            {renderRow(row, radioID)}
          </Fragment>
        ))}
        {props.ListFooterComponent ?? (settingStyle ? null : separator)}
      </ScrollView>
    </View>
  );
}
