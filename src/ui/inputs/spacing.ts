/*
 * Builds padding and margin styles once, when the module loads, as tables read first by size and
 * then by side.
 */
import { StyleSheet } from 'react-native';

const sizes = { thin: 4, normal: 8, double: 16, grid: 32, doublegrid: 64 } as const;

type Kind = 'padding' | 'margin';

/**
 * The property name is put together from kind and side: 'padding' with 16 gives left as {
 * paddingLeft: 16 } and all as { padding: 16 }.
 */
const sides = (kind: Kind, size: number) =>
  StyleSheet.create({
    left: { [`${kind}Left`]: size },
    right: { [`${kind}Right`]: size },
    top: { [`${kind}Top`]: size },
    bottom: { [`${kind}Bottom`]: size },
    vertical: { [`${kind}Vertical`]: size },
    horizontal: { [`${kind}Horizontal`]: size },
    all: { [kind]: size },
  });

const table = (kind: Kind) => ({
  thin: sides(kind, sizes.thin),
  normal: sides(kind, sizes.normal),
  double: sides(kind, sizes.double),
  grid: sides(kind, sizes.grid),
  doublegrid: sides(kind, sizes.doublegrid),
});

/** Styles such as `padding.double.right`. */
export const padding = table('padding');
export const margin = table('margin');
