/** A Babel plugin: `import()` as a phone's bundle answers it, at once and with the module on its promise. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(call) {
      if (call.node.callee.type !== 'Import') return;
      call.replaceWith(
        template.expression
          .ast`((_result) => Object.assign(Promise.resolve(_result), { _result }))(require(${call.node.arguments[0]}))`,
      );
    },
  },
});
