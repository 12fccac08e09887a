/*
 * Checks that inGroup swaps the group of a target and keeps the other fields only if the former
 * target was a group too.
 */
import { expect, test } from 'vitest';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import { inGroup } from './inGroup';

const motion = { type: 'presetScene', sceneNumber: 3 } as const;

// Each row holds a label, the former target, whether the new group is a room, and the expected
// target.
test.each<[string, ModuleTarget | null, boolean, ModuleTarget]>([
  ['nothing', null, false, { type: 'group', groupId: 'new' }],
  ['nothing, as a room', null, true, { type: 'group', groupId: 'new', isRoom: true }],
  ['a scene', { type: 'scene', sceneId: 'old' }, false, { type: 'group', groupId: 'new' }],
  [
    'a room with a motion action',
    { type: 'group', groupId: 'old', isRoom: true, motion },
    false,
    { type: 'group', groupId: 'new', motion },
  ],
  [
    'a wheel for colours',
    { type: 'group', groupId: 'old', priority: 'color' },
    true,
    { type: 'group', groupId: 'new', isRoom: true, priority: 'color' },
  ],
])(
  'another group takes the place of %s, and nothing but the behaviour stays',
  (_, former, isRoom, target) => {
    // An isRoom of false would fail here, so the key has to be absent for plain groups.
    expect(inGroup(former, 'new', isRoom)).toEqual(target);
  },
);
