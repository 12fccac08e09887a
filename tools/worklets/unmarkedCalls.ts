import { relative } from 'node:path';
import { type NodePath, parseSync, traverse, types } from '@babel/core';
import { resolveModule, transformForPhone } from './transformedModule';

const modules = new Map<string, types.File>();

function transformed(file: string): types.File {
  const known = modules.get(file);
  if (known) return known;
  const module = parseSync(transformForPhone(file), {
    configFile: false,
    babelrc: false,
    plugins: ['@babel/plugin-syntax-jsx'],
  })!;
  modules.set(file, module);
  return module;
}

const isMarked = (path: NodePath): boolean => path.toString().includes('__workletHash');

/** Whether the function that `file` exports under `name` may run on the UI thread. */
function exportsWorklet(file: string, name: string): boolean {
  let marked = false;
  traverse(transformed(file), {
    Program(program) {
      const own = program.scope.getBinding(name);
      marked = own !== undefined && isMarked(own.path);
      program.stop();
    },
  });
  return marked;
}

/** Whether a value comes out of a call to a library, as `Easing.bezierFn(...)` does. React only hands back. */
function isMadeByLibrary(path: NodePath, file: string): boolean {
  const init = types.isVariableDeclarator(path.node) ? path.node.init : undefined;
  if (!types.isCallExpression(init)) return false;
  const maker = types.isMemberExpression(init.callee) ? init.callee.object : init.callee;
  const origin = types.isIdentifier(maker) ? path.scope.getBinding(maker.name)?.path.parent : undefined;
  if (!types.isImportDeclaration(origin)) return false;
  return origin.source.value !== 'react' && !resolveModule(origin.source.value, file);
}

/** Whether a worklet is a handler among options with `runOnJS: true`. */
const staysOnScriptThread = ({ parentPath }: NodePath): boolean =>
  types.isObjectExpression(parentPath?.parent) &&
  parentPath.parent.properties.some(
    (option) =>
      types.isObjectProperty(option) &&
      types.isIdentifier(option.key, { name: 'runOnJS' }) &&
      types.isBooleanLiteral(option.value, { value: true }),
  );

function mayRunOnUIThread(name: string, path: NodePath, file: string): boolean {
  const binding = path.scope.getBinding(name);
  // Global functions exist on both threads, and a parameter is its caller's matter.
  if (!binding || binding.kind === 'param') return true;
  const specifier = binding.path.node;
  if (!types.isImportSpecifier(specifier))
    return isMarked(binding.path) || isMadeByLibrary(binding.path, file);
  const { source } = binding.path.parent as types.ImportDeclaration;
  const module = resolveModule(source.value, file);
  return !module || exportsWorklet(module, (specifier.imported as types.Identifier).name);
}

/**
 * The functions that a file calls on the UI thread although they aren't marked for it. A browser has one
 * thread and runs them all the same; a phone crashes.
 */
export function unmarkedCalls(file: string): string[] {
  const found = new Set<string>();
  traverse(transformed(file), {
    AssignmentExpression({ node, scope, parentPath }) {
      const { left, right } = node;
      if (!types.isMemberExpression(left) || !types.isIdentifier(left.property, { name: '__closure' }))
        return;
      const worklet = scope.getBinding((left.object as types.Identifier).name)!.path;
      const captured = new Set(
        (right as types.ArrayExpression).elements.map((it) => (it as types.Identifier).name),
      );
      // The worklet is built by a function of its own, which is given what it captures from outside.
      const factory = parentPath.getFunctionParent()!.parentPath!;
      if (staysOnScriptThread(factory)) return;
      worklet.traverse({
        CallExpression({ node: { callee } }) {
          if (!types.isIdentifier(callee) || !captured.has(callee.name)) return;
          if (!mayRunOnUIThread(callee.name, factory, file)) {
            found.add(`${relative('', file)}: ${callee.name}`);
          }
        },
      });
    },
  });
  return [...found];
}
