/*
 * Holds the state of the feedback form and sends it to the issue tracker. The setters change the
 * observable fields; `submitStory` gathers the device details, reads the fields and hands them to
 * `uploadStory`, which builds the request and throws on failure. `submitStory` turns the outcome
 * into `feedbackState`, which also serves as the lock against a second upload. Token, network
 * access and logger come from the environment given to the constructor.
 */
import { actionBound, makeObservable, observable } from 'mobx';
import { type DeviceDetails, deviceDetails, formatDeviceDetails } from './deviceDetails';
import type { FeedbackEnvironment } from './FeedbackEnvironment';
import { MEMBERS, type Member } from './members';
import { StoryType, storyName, storyTypeLabel } from './StoryType';

export const FeedbackState = {
  undetermined: 'undetermined',
  uploading: 'uploading',
  success: 'success',
  fail: 'fail',
} as const;
export type FeedbackState = (typeof FeedbackState)[keyof typeof FeedbackState];

/** Files what testers write as a story of the development team's issue tracker. */
export class FeedbackStore {
  static readonly storyTypeLabel = storyTypeLabel;

  feedbackState: FeedbackState = FeedbackState.undetermined;
  title = '';
  description = '';
  storyType: StoryType = StoryType.feature;
  /**
   * Undefined until someone is chosen, and kept after a success, like the story type.
   */
  requesterId?: string;

  constructor(readonly ctx: { env: FeedbackEnvironment }) {
    // `actionBound` lets the setters be passed on as bare callbacks. It also makes them the way to
    // write after an `await`, where code no longer runs inside an action.
    makeObservable(this, {
      feedbackState: observable,
      title: observable,
      description: observable,
      storyType: observable,
      requesterId: observable,
      setState: actionBound,
      setTitle: actionBound,
      setDescription: actionBound,
      setStoryType: actionBound,
      setStoryRequester: actionBound,
    });
  }

  get members(): readonly Member[] {
    // Only a missing list gives way to the samples: an empty one is kept, and a story then has no
    // owners.
    return this.ctx.env.shortcut.members ?? MEMBERS;
  }

  setState(feedbackState: FeedbackState): void {
    this.logger.debug(`setting feedback state: ${feedbackState}`);
    this.feedbackState = feedbackState;
  }

  setTitle(title: string): void {
    this.title = title;
  }

  setDescription(description: string): void {
    this.description = description;
  }

  setStoryType(storyType: StoryType): void {
    this.logger.info(`story type state: ${this.storyType}`);
    this.storyType = storyType;
  }

  setStoryRequester(requesterId: string): void {
    this.requesterId = requesterId;
  }

  /** Ends in `feedbackState`; a second call during an upload does nothing. */
  async submitStory(context: string): Promise<void> {
    this.logger.debug('submitting story');
    if (this.feedbackState === FeedbackState.uploading) return;
    // Has to happen before the first `await`, or a second press could slip past the check above.
    this.setState(FeedbackState.uploading);
    try {
      const deviceInfo = this.formatDeviceInfo(await this.gatherDeviceInfo());
      // Read after the wait, so the story carries what the fields hold once the device details are
      // there.
      const { title, description, storyType, requesterId } = this;
      await this.uploadStory(context, title, description, deviceInfo, storyType, requesterId);
      this.setTitle('');
      this.setDescription('');
      this.setState(FeedbackState.success);
    } catch (failure) {
      // The failure ends here: callers learn of it from the state alone, and the texts stay for
      // another try.
      this.logger.debug(`could not create story: ${messageOf(failure)}`);
      this.setState(FeedbackState.fail);
    }
  }

  async uploadStory(
    context = '',
    title = '',
    description = '',
    deviceInfo = '',
    storyType: StoryType = StoryType.feature,
    requesterId?: string,
  ): Promise<void> {
    this.logger.debug('upload story', title, description, deviceInfo, storyType);
    const { token, projectId, epicId } = this.ctx.env.shortcut;
    try {
      // Thrown inside the `try`, so a missing token is logged and passed on just like a failed
      // request.
      if (!token) throw new Error('this build has no token for the issue tracker');
      const { status, body } = await this.ctx.env.post({
        path: '/api/v3/stories',
        headers: { 'Content-Type': 'application/json', 'Shortcut-Token': token },
        body: JSON.stringify({
          name: storyName(storyType, context, title),
          description: `${description}\n${deviceInfo}`,
          project_id: projectId,
          epic_id: epicId,
          requested_by_id: requesterId,
          story_type: storyType,
          owner_ids: this.members.slice(2, 4).map(({ id }) => id),
        }),
      });
      // `post` can resolve with a refusal, such as status 401, so the status has to be turned into
      // a failure here.
      if (status < 200 || status > 299) throw new Error(`the issue tracker answered with status ${status}`);
      // Parsing is part of the check: an answer of 200 with the body `<html>` throws here and
      // counts as a failure.
      this.logger.debug(`story successfully created! story name: ${title}`, JSON.parse(body));
    } catch (failure) {
      this.logger.error(messageOf(failure));
      // Thrown again after logging, because `submitStory` would otherwise clear the texts and
      // report a success.
      throw failure;
    }
  }

  gatherDeviceInfo = async (): Promise<DeviceDetails> => deviceDetails();

  formatDeviceInfo = formatDeviceDetails;

  private get logger() {
    return this.ctx.env.logger;
  }
}

/**
 * Anything can be thrown or rejected with, so a value that is no `Error` is turned into text.
 */
const messageOf = (failure: unknown): string =>
  failure instanceof Error ? failure.message : String(failure);
