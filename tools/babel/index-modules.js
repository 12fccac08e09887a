const { placeOf } = require('./indexedNames');

/**
 * Whoever imports the index of the design system gets all of it, and a first page would come with every list,
 * sheet and slider. So each name is taken from its own module.
 */
module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers, importKind } = path.node;
      if (source.value !== '@/design-system' || importKind === 'type') return;
      path.replaceWithMultiple(
        specifiers
          .filter((specifier) => specifier.importKind !== 'type')
          .map(({ imported, local }) => {
            const place = placeOf(imported?.name);
            if (!place) throw path.buildCodeFrameError(`${source.value} has no value named ${local.name}`);
            return types.importDeclaration(
              [types.importSpecifier(local, types.identifier(place.name))],
              types.stringLiteral(`@/${place.module}`),
            );
          }),
      );
    },
  },
});
