export { AccountBridge } from './AccountBridge';
