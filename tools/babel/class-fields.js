/**
 * Class fields as the language has them: one without a value is undefined from the start, and `declare`
 * marks those that a base class fills. The preset's TypeScript step drops the first and refuses the second.
 */
module.exports = ({ types }) => ({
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
