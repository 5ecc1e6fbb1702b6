import type { userWsDTO } from '@/records/member';

export { chooseSubject } from './camera/camera-access';
export { makeUpRoute } from './make-up/make-up-route';

/** Loaded on demand: product pages import this file too. */
export async function deleteLooksOf(member: userWsDTO | null): Promise<void> {
  const looks = await import('./looks/saved-looks');
  await looks.deleteLooksOf(member);
}
