/*
 * Connects the feedback store with the plain form: the store's values go down as props, and the
 * form's events come back as calls of its setters and of `submitStory`. The preview is built with
 * the same `storyName` that the store uses for the upload, so the two agree as long as both get
 * the same `context`.
 */
import type { ViewProps } from 'react-native';
import { useFeedbackStore } from '../stores/FeedbackStoreContext';
import { observerFC } from '../utilities/observerFC';
import { FeedbackState } from './FeedbackStore';
import { FeedbackView } from './FeedbackView';
import { storyName } from './StoryType';

export interface FeedbackProps extends Omit<ViewProps, 'children'> {
  /** Where the feedback comes from. */
  context: string;
}

/** A form in which testers write to the developers. It needs a `FeedbackStoreContext` above it. */
export const Feedback = observerFC<FeedbackProps>('Feedback', ({ context, ...viewProps }) => {
  // The setters can be handed on bare, since the store binds them to itself.
  const store = useFeedbackStore();
  if (!store) throw new Error('Feedback must be used within a FeedbackStoreContext that has a feedbackStore');
  return (
    <FeedbackView
      storyType={store.storyType}
      requesterId={store.requesterId}
      members={store.members}
      title={store.title}
      description={store.description}
      isUploading={store.feedbackState === FeedbackState.uploading}
      storyName={storyName(store.storyType, context, store.title)}
      onSelectStoryType={store.setStoryType}
      onSelectRequester={store.setStoryRequester}
      onChangeTitle={store.setTitle}
      onChangeDescription={store.setDescription}
      onPressSubmit={() => void store.submitStory(context)}
      {...viewProps}
    />
  );
});
