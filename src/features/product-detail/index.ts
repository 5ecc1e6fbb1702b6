export { SocialProofMessageModule } from './blocks/social/SocialProofMessageModule';
