/*
 * Checks that a scene's number comes out on the success side and a group's id on the failure side,
 * each without the object around it.
 */
import { Result } from 'effect';
import { expect, test } from 'vitest';
import { GroupId } from '../formats/schedule';
import { SceneNumber } from '../formats/scheduleRegister';
import { getTargetEither } from './scheduleTarget';

test('a target is a scene by its number, else a group', () => {
  const groupId = GroupId.make('91255088-4AB9-40E9-BBCB-21D6C8E7BFCE');
  const sceneNumber = SceneNumber.make(6);
  expect(getTargetEither({ groupId })).toEqual(Result.fail(groupId));
  expect(getTargetEither({ sceneNumber })).toEqual(Result.succeed(sceneNumber));
});
