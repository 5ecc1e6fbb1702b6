import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';

/** Loads the cart's photos into the store, where the bag reads them too. */
export const loadPhotos = () =>
  ask((getCartPrescriptionSuccess, getCartPrescriptionFailure) =>
    CartActions.getCartPrescription({ getCartPrescriptionSuccess, getCartPrescriptionFailure }),
  );

export const uploadPhoto = (file: { uri: string; type: string }) =>
  ask((postCartPrescriptionSuccess, postCartPrescriptionFailure) =>
    CartActions.postCartPrescription({ fullData: [file], postCartPrescriptionSuccess, postCartPrescriptionFailure }),
  );

export const deletePhoto = (attachments: { code?: string }) =>
  ask((deleteCartPrescriptionSuccess, deleteCartPrescriptionFailure) =>
    CartActions.deleteCartPrescription({ attachments, deleteCartPrescriptionSuccess, deleteCartPrescriptionFailure }),
  );
