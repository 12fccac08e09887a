import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';

const latest = new WeakMap<MeshDbNode, Promise<void>>();

/**
 * One piece of work after another. What is under way when a link drops goes on for a while: it must not meet, or
 * undo, what the next attempt does. The work handles its own failures.
 */
export function workOnNode(node: MeshDbNode, work: () => Promise<void>): void {
  latest.set(node, (latest.get(node) ?? Promise.resolve()).then(work));
}
