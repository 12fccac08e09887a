module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], plugins: [effectModules] };
};

/** Lets `import { Effect } from 'effect'` load that one module of the library, not all of them (1.2 MB). */
function effectModules({ types }) {
  const importOf = (specifier) => {
    const { local, imported } = specifier;
    const isModule = /^[A-Z]/.test(imported.name);
    return isModule
      ? types.importDeclaration(
          [types.importNamespaceSpecifier(local)],
          types.stringLiteral(`effect/${imported.name}`),
        )
      : types.importDeclaration([specifier], types.stringLiteral('effect/Function'));
  };
  return {
    visitor: {
      ImportDeclaration(path) {
        const { source, importKind, specifiers } = path.node;
        if (source.value !== 'effect' || importKind === 'type') return;
        path.replaceWithMultiple(
          specifiers.filter((specifier) => specifier.importKind !== 'type').map(importOf),
        );
      },
    },
  };
}
