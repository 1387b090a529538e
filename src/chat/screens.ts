export { chats } from './device';
