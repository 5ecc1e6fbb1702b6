import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { Rows } from '../../layout/row-order';
import { AtomeInstallationModule } from './AtomeInstallationModule';
import { BankInstalments } from './BankInstalments';
import { atomeDescription } from './catalogue-note';
import { HowToEnjoyModule } from './HowToEnjoyModule';
import { PaymentTipsInfoModule } from './PaymentTipsInfoModule';

export const paymentRows: Rows = {
  paymentTips: { Block: PaymentTipsInfoModule },
  instalments: { Block: AtomeInstallationModule, when: () => Boolean(atomeDescription()) },
  bankInstalments: {
    Block: BankInstalments,
    when: ({ extras }) => Boolean(extras.vopBanner),
    isLoading: ({ extras }) => extras.vopBanner === undefined && Boolean(BuConfigFlags.isEnableVOP()),
  },
  howToEnjoy: { Block: HowToEnjoyModule, when: () => Boolean(BuConfigFlags.isEnableVOP()) },
};
