export { AccountExpirePointBarModule } from './info/AccountExpirePointBarModule';
export { MemberCardPopUps } from './member-card-pop-ups';
