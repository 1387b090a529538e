export { ChatScreen } from './ChatScreen';
export { chats } from './device';
