import type { Member } from './members';

export interface FoundationResult {
  id: string;
  /** Undefined for a guest's, until a member claims it. */
  owner?: string;
  date: Date;
  /** The codes of the variants. */
  shades: Partial<Record<'lighter' | 'best' | 'darker', string>>;
}

/** Mei has found her shades before. */
export const createFoundationResults = (members: Member[], now: Date): FoundationResult[] => [
  {
    id: 'result-1',
    owner: members.find(({ email }) => email === 'mei@example.com')?.uid,
    date: new Date(now.getTime() - 12 * 86_400_000),
    shades: { lighter: '401101', best: '401102', darker: '401103' },
  },
];
