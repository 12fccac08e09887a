import { Data } from 'effect';

interface SceneStepFailure {
  deviceId: string;
  sceneNumber: number;
  cause: unknown;
}

/** A device didn't store a scene. */
export class SceneStoreError extends Data.TaggedError('SceneStoreError')<SceneStepFailure> {}
/** A device still has a scene that was to be deleted. */
export class SceneDeleteError extends Data.TaggedError('DeleteSceneError')<SceneStepFailure> {}
