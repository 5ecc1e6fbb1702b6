import { Component } from 'react';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { ChoicePage } from '../ChoicePage';

type Props = ScreenProps<'Select_Regions'>;

/** The markets that a new shopper can choose from. */
export default class SelectRegions extends Component<Props, { chosenId?: string }> {
  override state: { chosenId?: string } = {};

  choose = async (chosenId: string): Promise<void> => {
    const { regions, onSelected, hideBackButton } = this.props.route.params;
    const site = regions.find(({ uid }) => uid === chosenId);
    if (!site || this.state.chosenId) return;
    this.setState({ chosenId });
    await onSelected(site);
    if (!hideBackButton) NavigationService.goBack();
  };

  override render() {
    const { regions, selectedIndex = -1, hideBackButton } = this.props.route.params;
    return (
      <ChoicePage
        title={I18n.translate('splash_selectRegion_title')}
        showBack={!hideBackButton}
        rows={regions.map(({ uid, name }) => ({ id: uid, display: name }))}
        chosenId={this.state.chosenId ?? regions[selectedIndex]?.uid}
        onChoose={this.choose}
      />
    );
  }
}
