import { existsSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { transformFileSync } from '@babel/core';

const root = resolve(import.meta.dirname, '../..');

/** The module's code as a phone gets it: functions marked for the UI thread carry a `__workletHash`. */
export const transformForPhone = (file: string, plugins: string[] = []): string =>
  transformFileSync(file, {
    configFile: false,
    babelrc: false,
    presets: [['@babel/preset-typescript', { allExtensions: true, isTSX: file.endsWith('x') }]],
    plugins: [
      '@babel/plugin-syntax-jsx',
      './tools/babel/index-modules.js',
      'react-native-worklets/plugin',
      ...plugins,
    ],
  })!.code!;

/** The file of src that an import names, or nothing for a package. */
export function resolveModule(source: string, importer: string): string | undefined {
  if (!/^(\.|@\/)/.test(source)) return undefined;
  const path = source.startsWith('@/')
    ? resolve(root, 'src', source.slice(2))
    : resolve(dirname(importer), source);
  return ['.ts', '.tsx', '/index.ts'].map((end) => path + end).find((file) => existsSync(file));
}

/** What a module exports once it has been transformed. `packages` stand in for those that it loads. */
export function loadTransformed(file: string, packages: Record<string, unknown>): Record<string, unknown> {
  const exports = {};
  const load = (source: string) => {
    const module = resolveModule(source, file);
    return module ? loadTransformed(module, packages) : packages[source];
  };
  const code = transformForPhone(file, ['@babel/plugin-transform-modules-commonjs']);
  new Function('exports', 'require', 'global', code)(exports, load, globalThis);
  return exports;
}
