/*
 * Sorts schedule targets into scenes and groups, using the two sides of a Result as two equal
 * cases, not as success and error. The generic function hands on the whole target with its
 * narrowed type; the other builds on it and leaves just the number or id.
 */
import { Result } from 'effect';
import type { GroupId } from '../formats/schedule';
import type { SceneNumber } from '../formats/scheduleRegister';

interface SceneTarget {
  sceneNumber: SceneNumber;
}
interface GroupTarget {
  groupId: GroupId;
}

/** A scene's target as the success, a group's as the failure side. */
export const getTargetGenericEither = <Target extends SceneTarget | GroupTarget>(
  target: Target,
): Result.Result<Extract<Target, SceneTarget>, Extract<Target, GroupTarget>> =>
  'sceneNumber' in target
    ? Result.succeed(target as Extract<Target, SceneTarget>)
    : Result.fail(target as Extract<Target, GroupTarget>);

export const getTargetEither = (target: SceneTarget | GroupTarget): Result.Result<SceneNumber, GroupId> =>
  Result.mapBoth(getTargetGenericEither(target), {
    onSuccess: ({ sceneNumber }) => sceneNumber,
    onFailure: ({ groupId }) => groupId,
  });
