import type { Member } from './members';

/** Points that expire together. */
export interface PointLot {
  points: number;
  expires: number;
}

const day = 86_400_000;
const sum = (lots: PointLot[]) => lots.reduce((all, { points }) => all + points, 0);

/** A member's points, the next to expire first. Expired ones are removed here. */
export function pointLotsOf(member: Member, now: Date): PointLot[] {
  const lots = [...(member.pointLots ?? [])];
  // The initial points were earned over time: a fifth of them expires soon.
  const undated = member.points - sum(lots);
  if (undated > 0) {
    const soon = Math.round(undated * 0.2);
    lots.push({ points: soon, expires: now.getTime() + 40 * day });
    lots.push({ points: undated - soon, expires: now.getTime() + 400 * day });
  }
  member.pointLots = lots
    .filter(({ points, expires }) => points > 0 && expires > now.getTime())
    .sort((a, b) => a.expires - b.expires);
  member.points = sum(member.pointLots);
  return member.pointLots;
}

export const pointsOf = (member: Member | undefined, now: Date) => (member ? sum(pointLotsOf(member, now)) : 0);

/**
 * Points are spent from the batch that expires first; earned ones are valid for two years. Returns how many were spent:
 * a cancelled order takes back what it had earned only as far as the member still has points.
 */
export function bookPoints(member: Member, now: Date, { earned, spent }: { earned: number; spent: number }): number {
  const lots = pointLotsOf(member, now);
  lots.push({ points: earned, expires: now.getTime() + 730 * day });
  let due = spent;
  for (const lot of lots) {
    const taken = Math.min(lot.points, due);
    lot.points -= taken;
    due -= taken;
  }
  member.points = sum(lots);
  return spent - due;
}
