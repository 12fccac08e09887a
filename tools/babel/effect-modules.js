/**
 * The index of `effect` loads all of its 260 modules, and the bundler keeps what it finds. So each name is
 * taken from its own module: `import { Effect } from 'effect'` loads `effect/Effect`.
 */
module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers, importKind } = path.node;
      if (source.value !== 'effect' || importKind === 'type') return;
      const loaded = specifiers.filter((specifier) => specifier.importKind !== 'type');
      path.replaceWithMultiple(
        loaded.map(({ imported, local }) => {
          const isModule = /^[A-Z]/.test(imported.name);
          return types.importDeclaration(
            [isModule ? types.importNamespaceSpecifier(local) : types.importSpecifier(local, imported)],
            types.stringLiteral(`effect/${isModule ? imported.name : 'Function'}`),
          );
        }),
      );
    },
  },
});
