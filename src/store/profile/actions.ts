/*
 * Declares the requests around a member's profile, its picture and the deletion of the account,
 * and builds their action types and creators. A row of `createActions` names the fields of an
 * action, and the tuple of the same name in `Requests` types them by position. The services answer
 * through the callbacks, while the profile slice stores results from the success actions.
 */
import type { userWsDTO } from '@/records/member';
import { createActions, triplet } from '../create-actions';
import type { Answered, Done, Failed, FailedRaw, Replied } from '../request-types';

/** Gets the refusal as the backend sent it, and nothing when it did not answer. */
type Refused = (refusal?: { status: number; data?: { errors?: { msgCode?: string }[] } }) => void;

type Requests = {
  /** Calls nobody back when the member's card is reported lost. */
  getUsersUserId: [userId: string, fields: string, onSuccess?: Answered<userWsDTO>, onFail?: Failed, timeout?: number];
  /** The one callback gets the reply, or what was thrown. */
  getUserProfile: [data: { userId: string; fields: string }, onComplete: (outcome: { data?: userWsDTO }) => void];
  /**
   * The slice files this answer under `data`, not `userWsDTO`, so the profile that screens read
   * changes when `getUsersUserId` answers.
   */
  patchUsersUserId: [userId: string, user: object, onSuccess?: Answered<userWsDTO>, onFail?: Refused];
  updateUserProfile: [data: { userId: string; fields: string; formId: string }, onSuccess?: Done, onFail?: Done];
  getProfileImage: [onSuccess?: Answered<{ data?: { image?: string } } | undefined>, onFail?: FailedRaw];
  /** `image` is Base64. */
  postProfileImageUpdate: [image: string, fileExtension: string, onSuccess?: Done, onFail?: Refused];
  /**
   * The callbacks sit inside the payload here and in `postAccountDelete`, so the row has one
   * field, and `ResultOf` finds the result type through the payload's `onSuccess`.
   */
  getAccountDeleteQuestioner: [payload?: { onSuccess?: Replied; onFail?: Done }];
  postAccountDelete: [
    payload: {
      questionId?: string;
      answerId?: string;
      freeTextContent?: string | null;
      onSuccess?: Replied;
      onFail?: Failed;
    },
  ];
  deleteUsersUserId: [onSuccess?: Replied, onFail?: Failed];
};

/**
 * The order of names in a row must match the tuple in `Requests`, or a value lands under another
 * field's name.
 */
export const { ActionTypes, Actions: ProfileActions } = createActions({
  ...triplet('postProfileImageUpdate', ['image', 'fileExtension', 'onSuccess', 'onFail']),
  ...triplet('getProfileImage', ['onSuccess', 'onFail']),
  ...triplet('patchUsersUserId', ['userId', 'user', 'onSuccess', 'onFail']),
  ...triplet('getUsersUserId', ['userId', 'fields', 'onSuccess', 'onFail', 'timeout']),
  ...triplet('deleteUsersUserId', ['onSuccess', 'onFail']),
  ...triplet('updateUserProfile', ['data', 'onSuccess', 'onFail']),
  getUserProfile: ['data', 'onComplete'],
  ...triplet('getUserCustomerGroups', null),
  getAccountDeleteQuestioner: ['payload'],
  getAccountDeleteQuestionerSuccess: ['payload'],
  postAccountDelete: ['payload'],
  setOmniChatHashedId: ['data'],
}).typed<Requests>();
