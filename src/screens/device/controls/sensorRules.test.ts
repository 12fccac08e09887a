/*
 * Spells out the table in sensorRules as short sentences, one for each pair of kind and held
 * target. The part before the colon is the way to another choice, the part after it lists what is
 * offered there.
 */
import { expect, test } from 'vitest';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import { type SensorKind, sensorRules } from './sensorRules';

const self: ModuleTarget = { type: 'self' };
const group: ModuleTarget = { type: 'group', groupId: '1' };
const scene: ModuleTarget = { type: 'scene', sceneId: '1' };

test.each<[SensorKind, ModuleTarget | null, string]>([
  ['furnitureSensor', null, 'connect, unless migrating'],
  ['furnitureSensor', group, 'guarded: reset'],
  ['jungSensor', null, 'connect'],
  ['jungSensor', self, 'plain'],
  ['jungSensor', group, 'plain'],
  ['jungSensor', scene, 'plain'],
  ['sensor', null, 'connect: scenes'],
  ['sensor', self, 'plain'],
  ['sensor', group, 'guarded: scenes, reset'],
  ['sensor', scene, 'open: scenes, reset'],
  ['steinelSensor', null, 'connect, offline too'],
  ['steinelSensor', group, 'guarded: reset'],
  ['lightingPadSensor', null, 'connect'],
  ['lightingPadSensor', self, 'guarded'],
  ['lightingPadSensor', group, 'guarded: self'],
])('a "%s" that acts on %j offers "%s"', (kind, target, expected) => {
  const { rows, change, connect } = sensorRules[kind];
  const row = target && rows[target.type];
  // A plain row can't be pressed, so its offers count as none and change is not called. Without a
  // target the offers come from connect.
  const offers = row === 'plain' ? {} : target ? change({ held: target }) : connect;
  const words = [
    offers.showSceneSelection && 'scenes',
    offers.showReset && 'reset',
    offers.showSelf && 'self',
  ].filter(Boolean);
  // For "sensor" with a group, row is "guarded" and change offers scenes and reset, which gives
  // "guarded: scenes, reset". With null the words of connect are joined instead, as in "connect,
  // unless migrating".
  const way =
    row ??
    ['connect', connect.isGuarded && 'unless migrating', connect.worksOffline && 'offline too']
      .filter(Boolean)
      .join(', ');
  expect([way, words.join(', ')].filter(Boolean).join(': ')).toBe(expected);
});
