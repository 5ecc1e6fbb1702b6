import { useRef } from 'react';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { underOverlay } from '@/store/under-overlay';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { CustomText } from '@/ui/text/CustomText';
import { pendingQuantities } from '../lines/pending-quantities';
import type { BlockProps } from '../scene/types';
import { addToStandardBag } from './add-to-standard';

/** Offers to move the express bag's content into the standard bag. Guests have one bag only. */
export function ExpressToStandardBagModule({ bag }: BlockProps) {
  const standardCode = useAppSelector((state) => CartSelectors.getStandardCartResponse(state).code);
  const isAdding = useRef(false);
  if (!bag.isExpressMode || !MemberSession.isLogin() || !standardCode) return null;

  const addAll = async () => {
    if (isAdding.current) return;
    isAdding.current = true;
    try {
      await underOverlay(async () => {
        await pendingQuantities.flush();
        await addToStandardBag();
      });
      NavigationService.push('ExpressToStandardBag');
    } catch (error) {
      showFailure(error);
    } finally {
      isAdding.current = false;
    }
  };

  return (
    <Card>
      <CustomText variant="body">{I18n.translate('express_to_standard_bag_button_title')}</CustomText>
      <Button kind="secondary" label={I18n.translate('express_to_standard_bag_button_text')} onPress={addAll} />
    </Card>
  );
}
