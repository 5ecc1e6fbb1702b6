import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { ProductWsDTO } from '@/records/product';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/pictures/images';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { tryOnHairColour, tryOnMakeUp } from './try-on';

const Entry = ({ textKey, onPress }: { textKey: string; onPress: () => void }) => (
  <Block isJoined>
    <Button kind="secondary" icon={Images.icon_camera()} label={I18n.translate(textKey)} onPress={onPress} />
  </Block>
);

export const TryThisShadeModule = ({ page }: BlockProps) => (
  <Entry textKey="pdp_label_trythisshade" onPress={() => tryOnMakeUp(page.variant)} />
);

export const TryThisColourModule = ({ page }: BlockProps) => (
  <Entry textKey="pdp_label_trythiscolour" onPress={() => tryOnHairColour(page.variant)} />
);

/** The small form, with the market's own icon. */
export function TryItOnButtonModule({ pdpData }: { pdpData: ProductWsDTO }) {
  const uri = MessageCatalogue.getMessage('PDP_TRY_IT_ON_BUTTON_ICON');
  return (
    <Button
      kind="secondary"
      isSmall
      icon={uri ? { uri } : undefined}
      label={I18n.translate('try_it_on_button')}
      onPress={() => tryOnMakeUp(pdpData)}
    />
  );
}
