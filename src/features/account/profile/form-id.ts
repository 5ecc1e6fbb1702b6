import type { userWsDTO } from '@/records/member';

/**
 * The setting is one form's id, or a list such as "member:formA;elite:formB", of which the last matching entry is used.
 */
export function profileFormId(setting: string, groups: userWsDTO['userGroups']): string {
  const entries = setting.split(';').map((entry) => entry.split(':'));
  const fitting = entries.findLast(([group, id]) => id !== undefined && groups?.some(({ uid }) => uid === group));
  return fitting?.[1] ?? setting;
}
