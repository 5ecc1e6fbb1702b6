import type { userWsDTO } from '@/records/member';
import { createReducer, failure } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface DeleteAccountQuestion {
  questionId?: string;
  /** `value` is the question. */
  detail?: { value?: string };
  /** An answer of the type FREE_TEXT asks for a text. */
  answerList?: { answerId?: string; type?: string; detail?: { value?: string } }[];
}

export interface ProfileState {
  loading: boolean;
  error: unknown;
  /** What the last change of the profile answered. */
  data?: unknown;
  userWsDTO?: userWsDTO;
  profileImage?: { image?: string };
  updateProfile: unknown;
  deleteAccountQuestion: DeleteAccountQuestion | null;
  /** The member's hashed id for the chat service. */
  hashedId: string;
}

export const initialState: ProfileState = {
  loading: false,
  error: null,
  updateProfile: null,
  deleteAccountQuestion: null,
  hashedId: '',
};

export const reducer = createReducer(initialState, {
  ...requestHandlers<ProfileState>({
    [ActionTypes.POST_PROFILE_IMAGE_UPDATE]: (answer) => ({ profileImage: answer?.data }),
    [ActionTypes.GET_PROFILE_IMAGE]: (answer) => ({ profileImage: answer?.data }),
    [ActionTypes.PATCH_USERS_USER_ID]: 'data',
    [ActionTypes.GET_USERS_USER_ID]: 'userWsDTO',
    [ActionTypes.UPDATE_USER_PROFILE]: 'updateProfile',
  }),
  // A deletion has no success action that would lower `loading`.
  [ActionTypes.DELETE_USERS_USER_ID_FAILURE]: failure,
  [ActionTypes.GET_ACCOUNT_DELETE_QUESTIONER_SUCCESS]: (state, { payload }) => ({
    ...state,
    deleteAccountQuestion: payload?.data,
  }),
  [ActionTypes.SET_OMNI_CHAT_HASHED_ID]: (state, { data }) => ({ ...state, hashedId: data }),
});
