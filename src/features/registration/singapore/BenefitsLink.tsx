import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';

/** Opens the page of the member benefits, where the market has one. */
export function BenefitsLink() {
  const page = useAppSelector((state) => state.app.staticContentList?.find(({ key }) => key === 'memberBenefit'));
  if (page?.valueType !== 'URL' || !page.value) return null;
  const { value: url } = page;
  const title = page.title || I18n.translate('myAccount_control_button_memberBenefits');
  return (
    <Button
      kind="plain"
      isSmall
      label={I18n.translate('sg_signup_landing_bottom_link1')}
      onPress={() => NavigationService.push('Webview', { url, title })}
    />
  );
}
