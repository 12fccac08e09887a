import type { ModuleTarget } from '@/mesh/formats/moduleTarget';

/** A module does to another group what it did to the former one. */
export function inGroup(former: ModuleTarget | null, groupId: string, isRoom = false): ModuleTarget {
  const chosen = { type: 'group', groupId, ...(isRoom && { isRoom }) } as const;
  if (former?.type !== 'group') return chosen;
  const { isRoom: _, ...behaviour } = former;
  return { ...behaviour, ...chosen };
}
