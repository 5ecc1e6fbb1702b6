export interface ChatRoomConfig {
  title?: string;
  icon?: string;
  color?: string;
  departmentKey?: string;
  dataHash?: string;
  dataBotHash?: string;
  chatroomRegion?: string;
  chatroomEnv?: string;
}
