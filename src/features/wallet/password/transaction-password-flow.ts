import { showFailure } from '@/flows/show-failure';
import { notePageInFront, underOverlay } from '@/store/under-overlay';
import { askOnPage } from './ask-on-page';
import { askOnSheet } from './ask-on-sheet';
import { proveByBiometrics } from './biometric-proof';
import { hasPassword } from './requests';
import { successSteps } from './success-steps';
import { OperationTypes, type Proof, type TransactionPasswordRequest } from './types';

/** What can be decided without the member typing: a proof, or what to ask for. */
async function check(request: TransactionPasswordRequest): Promise<Proof | 'setUp' | 'enter'> {
  if (!(await hasPassword())) return 'setUp';
  if (request.skipEnterPW && (request.onSuccess || successSteps[request.type])) return {};
  if (request.isEnableBiometric === false) return 'enter';
  return (await proveByBiometrics()) ?? 'enter';
}

let isChecking = false;

/** Resolves with undefined when the member cancels, or when there is nothing left to do. */
async function obtainProof(request: TransactionPasswordRequest): Promise<Proof | undefined> {
  if (isChecking) return undefined;
  isChecking = true;
  const hasLeft = notePageInFront();
  const found = await underOverlay(() => check(request)).finally(() => {
    isChecking = false;
  });
  // In a browser the member can go back meanwhile, and must not be asked on another page.
  if (hasLeft()) return undefined;
  if (typeof found === 'object') return found;

  const { type, isFullScreen, onSuccess } = request;
  let password: string | undefined;
  if (found === 'setUp') {
    password = await askOnPage('TolvarypayPasscodeSetupPage', type);
    // A password that was just created needs no change.
    if (type === OperationTypes.TYPE_RESET_TRANSACTIONPASSWORD && !onSuccess) return undefined;
  } else {
    password = await (isFullScreen ? askOnPage('TolvarypayPasswordBindingPage', type) : askOnSheet());
  }
  return password === undefined ? undefined : { password };
}

/** The only access to everything that the transaction password protects. */
export const TransactionPasswordFlow = {
  ...OperationTypes,

  /** Has a member without a password create one, verifies any other by biometrics or password, and then continues. */
  async transactionPassword(request: TransactionPasswordRequest): Promise<void> {
    const proof = await obtainProof(request).catch(showFailure);
    if (!proof) return request.onCancel?.();
    if (request.onSuccess) return request.onSuccess(proof);
    try {
      await successSteps[request.type]?.(proof, request);
    } catch (error) {
      showFailure(error);
    }
  },
};
