export { AccountExpirePointBarModule } from './info/AccountExpirePointBarModule';
export { loadPoints, pointBalance } from './member-card/points';
export { tillNumber } from './member-card/till-number';
export { MemberCardPopUps } from './member-card-pop-ups';
