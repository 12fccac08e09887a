export { Feedback } from './Feedback';
export type { FeedbackEnvironment, TrackerRequest } from './FeedbackEnvironment';
export { FeedbackState, FeedbackStore } from './FeedbackStore';
export { MEMBERS } from './members';
export { StoryType } from './StoryType';
