export { Feedback } from './Feedback';
export type { FeedbackEnvironment } from './FeedbackEnvironment';
export { FeedbackState, FeedbackStore } from './FeedbackStore';
export { MEMBERS } from './members';
export { StoryType } from './StoryType';
