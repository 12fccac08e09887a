import en from './en';
import type { KeyTree } from './TextKey';

type Node = { readonly [name: string]: string | Node };

function keysOf(node: Node, path = ''): Node {
  return Object.fromEntries(
    Object.entries(node).map(([name, value]) => {
      if (typeof value === 'string') return [name, path + name];
      return [name, keysOf(value, path === '' ? `${name}:` : `${path}${name}.`)];
    }),
  );
}

/** The app's vocabulary: `tk.common.save` is the key of the text that the translate function shows there. */
export const tk = keysOf(en) as KeyTree<typeof en>;
