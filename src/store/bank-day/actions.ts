import type { CRMAccountBalance } from '@/records/bank-offers';
import type { BankDayPromotion } from '@/records/cart';
import { createActions, triplet } from '../create-actions';
import type { Answered, Done, Failed, FailedRaw, NoPayload } from '../request-types';

type BankDayRequests = {
  getBankDayPromotion: [
    payload?: NoPayload,
    onSuccess?: Answered<{ bankDayPromotions?: BankDayPromotion[] }>,
    onFailure?: FailedRaw,
  ];
  applyBankDayPromotion: [payload: { bankDayUid: string; onSuccess?: Done; onFail?: Failed }];
  removeBankDayPromotion: [payload: { bankDayUid: string; onSuccess?: Done; onFail?: Done }];
  getCRMAccountBalance: [
    payload: { crmAccountInfoType: 'BANKPROMO_QX_HSBVP' | 'STAFF_DISCOUNT_BALANCE' },
    onSuccess?: Answered<CRMAccountBalance>,
    onFailure?: FailedRaw,
  ];
  setHSBCVOPToggle: [isOn: boolean];
};

export const { ActionTypes, Actions: BankDayActions } = createActions({
  ...triplet('removeBankDayPromotion', ['payload'], ['payload']),
  ...triplet('applyBankDayPromotion', ['payload'], ['payload']),
  ...triplet('getBankDayPromotion', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getCRMAccountBalance', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  setHSBCVOPToggle: ['param'],
}).typed<BankDayRequests>();
