export { ShareRecapScreen } from './ShareRecapScreen';
export { WrappedStory } from './WrappedStory';
