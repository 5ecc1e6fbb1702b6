import { I18n } from '@/config/language/i18n';
import type { ParamsOf, ScreenProps } from '@/navigation/routes';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';
import { CardPointsScreen } from '../card-points/CardPointsScreen';
import { CitiPayFlowHelper } from '../card-points/citi-pay-flow-helper';

function describe({ result, info }: ParamsOf<'CitiPaySuccessful'>): string {
  const { redeemedPoint, transactionAmount, maskedCardNumber } = result ?? {};
  if (redeemedPoint == null || transactionAmount == null || !maskedCardNumber) return '';
  return I18n.translate('check_out_citi_will_deduct', {
    R1: redeemedPoint,
    R2: `${info?.currencyCode ?? ''}$${transactionAmount}`,
    R3: maskedCardNumber,
  });
}

export default function CitiPaySuccessful({ route }: ScreenProps<'CitiPaySuccessful'>) {
  const finish = () => CitiPayFlowHelper.goHomeThroughWaitingRoom('CitiPaySuccessful');
  return (
    <CardPointsScreen
      back="none"
      isPadded={false}
      button={{ label: I18n.translate('check_out_citi_finish'), onPress: finish }}
    >
      <EmptyState
        picture={PageImages.share_success()}
        title={I18n.translate('check_out_citi_success_redemption')}
        text={describe(route.params)}
      />
    </CardPointsScreen>
  );
}
