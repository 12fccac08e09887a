import { readFileSync } from 'node:fs';
import { relative } from 'node:path';
import { parseSync, traverse, types } from '@babel/core';

/**
 * The shared values that a file reads on the script's thread right after it has set them. Phones set them on the UI
 * thread, a moment later: there the former value comes back, in a browser the new one.
 */
export function staleReads(file: string): string[] {
  const module = parseSync(readFileSync(file, 'utf8'), {
    configFile: false,
    babelrc: false,
    filename: file,
    presets: [['@babel/preset-typescript', { allExtensions: true, isTSX: file.endsWith('x') }]],
    plugins: ['@babel/plugin-syntax-jsx'],
  })!;
  const found: string[] = [];
  traverse(module, {
    Function(path) {
      const { body } = path.node;
      if (types.isBlockStatement(body) && body.directives.some(({ value }) => value.value === 'worklet')) {
        path.skip();
        return;
      }
      const set = new Set<string>();
      path.traverse({
        Function: (inner) => inner.skip(),
        // On the way out, so that what a value is set to counts as read before.
        CallExpression: {
          exit({ node: { callee, arguments: given } }) {
            if (!types.isMemberExpression(callee) || !types.isIdentifier(callee.object)) return;
            const { name } = callee.object;
            if (types.isIdentifier(callee.property, { name: 'set' }) && given.length === 1) set.add(name);
            if (types.isIdentifier(callee.property, { name: 'get' }) && given.length === 0 && set.has(name))
              found.push(`${relative('', file)}:${callee.loc!.start.line} ${name}`);
          },
        },
      });
    },
  });
  return found;
}
