import { pressBell, pressHeart } from '@/flows/heart-and-bell';
import type { PageStore } from './page-store';

/** The heart and notify-me. Each applies to the variant that was shown at the press, also after a sign-in. */
export class MemberActions {
  private readonly store: PageStore;

  constructor(store: PageStore) {
    this.store = store;
  }

  pressHeart = (): void => {
    const moment = this.store.moment();
    if (!moment) return;
    pressHeart({
      code: moment.page.variantCode,
      signIn: { screenName: 'ProductDetailPage' },
      report: (isWished) => this.store.emit({ type: isWished ? 'wished' : 'unwished' }, moment),
    });
  };

  pressNotifyMe = (): void => {
    const moment = this.store.moment();
    if (!moment) return;
    const { productCode, variantCode } = moment.page;
    this.store.setControls({ sheet: undefined });
    pressBell({
      code: variantCode,
      signIn: { pdp_productCode: productCode, pdp_variantCode: variantCode },
      report: (isWanted) => isWanted && this.store.emit({ type: 'notifyMeAdded' }, moment),
    });
  };
}
