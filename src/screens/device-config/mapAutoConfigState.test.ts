import { expect, test } from 'vitest';
import type { AutoConfigState } from '@/pipelines/configuration/AutoConfigAndBindingTask';
import { mapAutoConfigState } from './mapAutoConfigState';

test('the steps of a new configuration follow one another, and none comes twice', () => {
  const course = [
    undefined,
    { type: 'idle' },
    { type: 'configuration', taskState: { type: 'idle' } },
    { type: 'configuration', taskState: { type: 'binding' } },
    { type: 'complete', reason: 'configuration' },
    { type: 'provisioning', taskState: { type: 'idle' } },
    { type: 'binding' },
    { type: 'complete', reason: 'success' },
  ] as (AutoConfigState | undefined)[];
  expect(course.map(mapAutoConfigState)).toEqual([0, 0, 1, 1, 2, 2, 3, 3]);
});
