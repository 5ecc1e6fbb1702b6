import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

export interface MissionState {
  /** How many missions the member's campaign has. */
  missionsSize: number;
}

export const initialState: MissionState = { missionsSize: 0 };

export const reducer = createReducer(initialState, {
  [ActionTypes.SET_MISSION_SIZE]: (state, { params }) => ({ ...state, missionsSize: params || 0 }),
});
