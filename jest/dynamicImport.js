/** Node runs `import()` only in modules of its own kind, and Jest makes others. */
module.exports = ({ types: t }) => ({
  visitor: {
    CallExpression(path) {
      if (!t.isImport(path.node.callee)) return;
      const load = t.callExpression(t.identifier('require'), path.node.arguments);
      const start = t.callExpression(
        t.memberExpression(t.identifier('Promise'), t.identifier('resolve')),
        [],
      );
      path.replaceWith(
        t.callExpression(t.memberExpression(start, t.identifier('then')), [
          t.arrowFunctionExpression([], load),
        ]),
      );
    },
  },
});
