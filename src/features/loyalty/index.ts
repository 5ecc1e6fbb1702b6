export { MissionCard } from './missions/MissionCard';
