/*
 * Declares the requests about doctors, prescriptions and their carts, and two setters. The
 * requests are no triplets, so there are no success or failure actions for a reducer. The slice
 * takes only the `sessionId` from the payload of the availability request, and what the two
 * setters carry.
 */
import type { StoreRecord } from '@/records/store';
import { createActions } from '../create-actions';
import type { Callbacks } from '../request-types';

/**
 * One payload, then the callbacks. A request that names no result type gives `unknown`, which a
 * caller must narrow before use.
 */
type Request<Payload, Result = unknown> = [payload: Payload, ...Callbacks<Result, unknown>];
type InCart = { baseSiteId: string; cartId?: string };
type InLanguage = { baseSiteId: string; curr: string; lang: string };

type Requests = {
  /**
   * The session may be null or left out, but the prescription and the reason are required.
   */
  cancelDoctorOrder: Request<{ SessionId?: string | null; PrescriptionCode: string; CancelReason: string }>;
  /** The `StatusCode` 1 says that no doctor is free. */
  getDoctorAvailability: Request<
    { storeId: string; hashedId: string; sessionId: string },
    { RedirectURL?: string; StatusCode?: string | number }
  >;
  /** The `PrescriptionStatus` 2 says that it is valid. */
  getDoctorPrescriptionDetail: Request<{ prescriptionCode: string }, { PrescriptionStatus?: string | number }>;
  /**
   * The whole result may be missing, not just the URL in it.
   */
  getDoctorPrescriptionUrl: Request<{ prescriptionCode: string }, { PrescriptionURL?: string } | undefined>;
  /**
   * An order in the list may lack the code, so a search for a prescription must allow for that.
   */
  getHybrisAllOrders: Request<{ baseSiteId: string }, { eprescriptionCode?: string }[]>;
  /**
   * The status codes belong to the single cart modifications, and each level above them may be
   * missing.
   */
  setHybrisPrescriptionCart: Request<
    InCart & { ePrescriptionCode: string; orderEntries: { product: { code: string }; quantity: number }[] },
    { data?: { cartModifications?: { statusCode?: string }[] } }
  >;
  removeHybrisPrescriptionCart: Request<InCart>;
  restoreHybrisSaveForLater: Request<InCart & { name: string }>;
  getHybrisRefreshPickUpStore: Request<InCart & InLanguage>;
  getHybrisStoreDetail: Request<InLanguage & { name?: string }, StoreRecord>;
  createCmsSchedulePush: Request<{ cartId?: string }>;
  deleteCmsSchedulePush: Request<{ baseSiteId?: string; cartId?: string }>;
  /**
   * `timeSpan` is the moment of expiry in seconds since the epoch, not a duration. The slice
   * writes both fields, so a call without `prescriptionCode` clears the one kept before.
   */
  setAppCartCountDown: [payload: { timeSpan: number; prescriptionCode?: string }];
  /**
   * The empty text takes back the choice of a store.
   */
  setAppSelectedPharmacyStore: [payload: { selectedPharmacyStore: StoreRecord | '' }];
};

/**
 * The same order as in the `Request` tuple; the two setters take no callbacks and so do not use
 * it.
 */
const request = ['payload', 'onSuccess', 'onFailure'] as const;

/** The requests answer through their callbacks alone. */
export const { ActionTypes, Actions: Vaz2uzActions } = createActions({
  cancelDoctorOrder: request,
  getDoctorAvailability: request,
  getDoctorPrescriptionDetail: request,
  getDoctorPrescriptionUrl: request,
  getHybrisAllOrders: request,
  setHybrisPrescriptionCart: request,
  removeHybrisPrescriptionCart: request,
  restoreHybrisSaveForLater: request,
  getHybrisRefreshPickUpStore: request,
  getHybrisStoreDetail: request,
  createCmsSchedulePush: request,
  deleteCmsSchedulePush: request,
  setAppCartCountDown: ['payload'],
  setAppSelectedPharmacyStore: ['payload'],
}).typed<Requests>();
