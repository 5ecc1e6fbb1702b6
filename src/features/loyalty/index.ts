export { MissionCard } from './missions/MissionCard';
export { isRunning } from './missions/mission-rules';
export { openPointHistory } from './points/open-history';
