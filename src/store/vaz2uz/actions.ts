import { createActions } from '../create-actions';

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
});
