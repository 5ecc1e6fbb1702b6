import { ask } from '@/store/ask';
import { ProfileActions } from '@/store/profile/actions';

export const reloadProfile = () =>
  ask((done, failed) => ProfileActions.getUsersUserId('current', 'ASIA_DEFAULT', done, failed));
