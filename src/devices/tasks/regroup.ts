import type { Effect } from 'effect';
import sortBy from 'lodash/sortBy';
import { attempt } from '@/core/runtime/attempt';
import { stdlib } from '@/core/stdlib/stdlib';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../model/Device';
import { Process } from './Process';

/** A device that joins a group, or leaves it. */
export interface Regrouping {
  device: Device;
  group: Group;
  type: 'creation' | 'deletion';
}

interface RegroupingStep {
  uiContext: Regrouping;
  task: Effect.Effect<void, unknown>;
}

/** Each device is asked once. Who doesn't confirm is asked again by the next `regroup`. */
export const ONE_ROUND = 0;

/** Tells the devices everything that the groups have noted of them and that they haven't confirmed yet. */
export const regroup = (
  devices: readonly Device[],
  groups: readonly Group[],
  retries?: number,
): Process<Regrouping> => new Process(regroupingSteps(devices, groups), retries);

/**
 * Who leaves comes first, and nobody waits for those that are silent. A node that was silent is asked for nothing else in
 * its first round: a box without power costs no more time than a lamp.
 */
export function regroupingSteps(devices: readonly Device[], groups: readonly Group[]): RegroupingStep[] {
  const silent = new Set<MeshDbNode>();
  const changes = devices.flatMap((device) =>
    groups.flatMap((group): Regrouping[] => {
      const type = group.members.changeOf(device);
      return type ? [{ device, group, type }] : [];
    }),
  );
  const inOrder = sortBy(
    changes,
    ({ device }) => device.node.isSilent,
    ({ type }) => type === 'creation',
  );
  let left = inOrder.length;
  return inOrder.map((uiContext) => {
    const { device, group } = uiContext;
    let isFirstRound = true;
    const tell = async () => {
      const isHopeless = isFirstRound && silent.has(device.node);
      isFirstRound = false;
      if (isHopeless) throw new Error('The node was silent a moment ago');
      await failForDemonstration(group);
      await group.members.tellDevice(device).catch((error) => {
        if (isSilence(error)) silent.add(device.node);
        throw error;
      });
      left -= 1;
      // Nothing is called done that the app wouldn't know of if it ended now.
      if (left === 0) await group.save();
    };
    return { uiContext, task: attempt(tell) };
  });
}

/** A node that refuses one group can still take the others. */
function isSilence(error: unknown): boolean {
  const { _tag, cause } = error as { _tag?: string; cause?: unknown };
  return (
    _tag === 'MeshMissingResponseError' || _tag === 'MeshSendTimeoutError' || (!!cause && isSilence(cause))
  );
}

async function failForDemonstration({ ctx }: Group): Promise<void> {
  const { e2eDemoStuckGroupCreation, e2eDemoFailGroupCreation } = ctx.env.featureFlags;
  if (e2eDemoStuckGroupCreation) await stdlib.promise.timeout(1000);
  if (e2eDemoStuckGroupCreation || e2eDemoFailGroupCreation) throw new Error('It was asked to fail');
}
