import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

/** The member whom a linked phone signs in. */
export interface LinkOwner {
  uid: string;
  name?: string;
}

/** Kept across restarts. Device tokens and their owners are plain here and encrypted in storage. */
export interface BiometricState {
  /** The device can recognise its owner. */
  supportBiometric: boolean;
  /** By market id: the member signs in that way. */
  shouldUseBiometric: Record<string, boolean>;
  /** By market id, from linking the device; empty once it is unlinked. */
  deviceToken: Record<string, string | null>;
  /** By market id. Links of earlier versions have none. */
  linkOwner: Record<string, LinkOwner | null | undefined>;
}

export const initialState: BiometricState = {
  supportBiometric: false,
  shouldUseBiometric: { tvymy: false, tvyph: false, tvyhk: false },
  deviceToken: { tvymy: null, tvyph: null, tvyhk: null },
  linkOwner: {},
};

export const reducer = createReducer(initialState, {
  [ActionTypes.SET_SUPPORT_BIOMETRIC]: (state, { supportBiometric }) => ({ ...state, supportBiometric }),
  [ActionTypes.SET_SHOULD_USE_BIOMETRIC]: (state, { baseSiteId, shouldUseBiometric }) => ({
    ...state,
    shouldUseBiometric: { ...state.shouldUseBiometric, [baseSiteId]: shouldUseBiometric },
  }),
  [ActionTypes.SET_DEVICE_TOKEN]: (state, { baseSiteId, deviceToken, linkOwner }) => ({
    ...state,
    deviceToken: { ...state.deviceToken, [baseSiteId]: deviceToken },
    linkOwner: { ...state.linkOwner, [baseSiteId]: linkOwner },
  }),
});
