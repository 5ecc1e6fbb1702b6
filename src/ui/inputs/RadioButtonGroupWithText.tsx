import { Component, Fragment, type ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { Divider } from '../layout/Divider';
import { Colors } from '../tokens/design-tokens';
import { AmountRow, ChoiceRow, type RadioRow, SelectionRow, type VersionLook, VersionRow } from './RadioRows';

interface CommonProps<Row> extends VersionLook {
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

interface State<Row> {
  dataList: Row[];
  refreshCount?: number;
}

/** A list of labelled choices, switches or links to further pages. It works on its own copy of the rows. */
export class RadioButtonGroupWithText<Row extends RadioRow> extends Component<
  SortingProps<Row> | ChoiceProps<Row>,
  State<Row>
> {
  override state: State<Row> = {
    dataList: (this.props.dataList ?? []).map((row, radioID) => ({ ...row, radioID, selected: row.selected ?? false })),
    refreshCount: this.props.refreshCount,
  };

  static getDerivedStateFromProps<Row extends RadioRow>(
    { refreshCount, dataList = [] }: CommonProps<Row>,
    state: State<Row>,
  ): State<Row> | null {
    if (refreshCount === state.refreshCount) return null;
    return { refreshCount, dataList: dataList.map((row, radioID) => ({ ...row, radioID })) };
  }

  /** Chooses a row, as the shopper would, and returns all rows in their new state. */
  _setSelected(radioID: number): Row[] {
    const dataList = this.state.dataList.map((row, index) => {
      if (index !== radioID) return { ...row, selected: false };
      return { ...row, selected: this.props.allowCancel ? !row.selected : true };
    });
    this.setState({ dataList });
    return dataList;
  }

  _checkSelected(radioID: number): boolean {
    return this.state.dataList[radioID]?.selected ?? false;
  }

  choose(row: Row, radioID: number): void {
    const { props } = this;
    if (props.typeValue === 'sorting') {
      const rows = this._setSelected(radioID);
      props.clickAction?.(rows);
    } else {
      props.clickAction?.(radioID, row.selected === undefined ? null : row);
    }
  }

  renderRow(row: Row, radioID: number): ReactNode {
    const { typeValue, selectedIndex, settingStyle, goToSelectionAction, editButtonAction } = this.props;
    const { isVersionFontBold, isVersionFontColor = Colors.warmGrey, isVersionFontHide } = this.props;
    if (row.type === 'version')
      return <VersionRow {...{ row, isVersionFontBold, isVersionFontColor, isVersionFontHide }} />;
    if (row.type === 'eGiftAmount') return <AmountRow row={row} onChange={this.props.eGiftCardInputAmount} />;
    if (row.rowType) {
      const isStrong = this.props.promotionOfferStyle;
      return <SelectionRow row={row} isStrong={isStrong} onPress={() => goToSelectionAction?.(radioID, row)} />;
    }
    const ticked = typeValue === 'sorting' || typeValue === 'selectLatestCatalog';
    return (
      <ChoiceRow
        row={row}
        isChosen={row.selected || selectedIndex === radioID}
        look={settingStyle ? 'switch' : ticked ? 'tick' : 'mark'}
        isOneOfSeveral={this.props.multiSelect}
        onPress={() => this.choose(row, radioID)}
        onEdit={editButtonAction && (() => editButtonAction(row))}
      />
    );
  }

  override render() {
    const { props } = this;
    const { dataList } = this.state;
    const separator = props.needSeparator ? <Divider kind="inset" /> : null;
    const isChoice = !props.settingStyle && !props.multiSelect && dataList.some(({ rowType }) => !rowType);
    return (
      <View style={props.backgroundStyle} role={isChoice ? 'radiogroup' : undefined}>
        <ScrollView
          style={props.flatlistStyle}
          contentContainerStyle={props.contentContainerStyle}
          scrollEnabled={props.scrollEnabled}
          onContentSizeChange={props.onContentSizeChange}
        >
          {dataList.map((row, radioID) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is identified by its position
            <Fragment key={radioID}>
              {radioID > 0 && separator}
              {this.renderRow(row, radioID)}
            </Fragment>
          ))}
          {props.ListFooterComponent ?? (props.settingStyle ? null : separator)}
        </ScrollView>
      </View>
    );
  }
}
