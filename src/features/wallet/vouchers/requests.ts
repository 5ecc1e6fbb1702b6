/*
 * Wraps the wallet's store actions as promises, so that callers can await a list or a merged code.
 */
import { ask } from '@/store/ask';
import { EWalletActions } from '@/store/e-wallet/actions';
import type { CodeRequest } from './voucher-rules';

/**
 * Restricts both lists below to records with this status.
 */
const ready = { voucherStatus: 'READY' };

export const loadCoupons = () => ask((done, failed) => EWalletActions.getEdenredCouponsOfAUser(ready, done, failed));

export const loadVouchers = () =>
  ask((done, failed) => EWalletActions.getListOfEdenredVoucherOfAUser(ready, done, failed));

export const requestMergedCode = (jsonRequest: CodeRequest) =>
  ask((done, failed) => EWalletActions.getEdenredVoucherBarcodeOfAUser({ jsonRequest }, done, failed));
