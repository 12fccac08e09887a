/**
 * Class fields as the language has them: one without a value is undefined from the start, and `declare`
 * marks those that a base class fills. The preset's TypeScript step drops the first and refuses the second.
 */
const classFields = ({ types }) => ({
  visitor: {
    Class(path) {
      for (const member of path.get('body.body')) {
        if (!member.isClassProperty() || member.node.abstract) continue;
        if (member.node.declare) member.remove();
        else member.node.value ??= types.unaryExpression('void', types.numericLiteral(0));
      }
    },
  },
});

/** Lets `import { Effect } from 'effect'` load that one module of the library, not all of them (1.2 MB). */
const effectModules = ({ types }) => {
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
};

const isOwnCode = (file = '') => file.startsWith(`${__dirname}/src/`);

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [{ test: isOwnCode, plugins: [classFields, effectModules] }],
  };
};
