export { GroupFeedBridge } from '@/groups/GroupFeedBridge';
export { CreateGroupScreen } from './edit/CreateGroupScreen';
export { EditGroupScreen } from './edit/EditGroupScreen';
export { FriendsScreen } from './FriendsScreen';
export { GroupScreen } from './group/GroupScreen';
export { JoinScreen } from './join/JoinScreen';
export { LeaderboardInfoScreen } from './leaderboard/LeaderboardInfoScreen';
export { PrivacyScreen } from './profile/PrivacyScreen';
