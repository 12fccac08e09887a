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

const isOwnCode = (file = '') => file.startsWith(`${__dirname}/src/`);

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [{ test: isOwnCode, plugins: [classFields] }],
  };
};
