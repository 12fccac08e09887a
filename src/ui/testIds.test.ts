/*
 * Checks that the fixed identifiers in the tree are unique, and how names given at run time are
 * worked into identifiers.
 */
import { expect, test } from 'vitest';
import { testIds } from './testIds';

type Tree = { readonly [name: string]: string | Tree | ((...args: never[]) => string) };

const idsOf = (tree: Tree): string[] =>
  Object.values(tree).flatMap((node) => {
    // A function has no identifier until it is called, so the uniqueness test covers plain strings
    // alone.
    if (typeof node === 'function') return [];
    return typeof node === 'string' ? [node] : idsOf(node);
  });

test('no two views have the same identifier', () => {
  const ids = idsOf(testIds);
  // Keeps repeats after the first: a, b, a leaves [a], so a failure shows which identifier is
  // taken twice.
  expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([]);
});

test('names become parts of identifiers', () => {
  // Here spaces turn into underscores, while the network identifier below keeps them.
  expect(testIds.group.groupByName('Living room by night')).toBe('group.byName.Living_room_by_night');
  expect(testIds.network.network('Living room')).toBe('network.network.Living room');
});
