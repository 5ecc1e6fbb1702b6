import { createActions } from '../create-actions';

export const { ActionTypes, Actions: BottomSheetActions } = createActions({
  setBottomSheet: ['payload'],
});
