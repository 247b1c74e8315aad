/** Jest knows no `import()`: there it becomes a `require` behind a promise. Metro makes bundles of their own from it. */
const importsAsRequires = ({ types, template }) => {
  const required = template.expression("Promise.resolve().then(() => require(PATH))");
  return {
    visitor: {
      CallExpression(path) {
        if (types.isImport(path.node.callee)) path.replaceWith(required({ PATH: path.node.arguments[0] }));
      },
    },
  };
};

module.exports = (api) => {
  const forTests = api.env("test");
  return { presets: ["babel-preset-expo"], plugins: forTests ? [importsAsRequires] : [] };
};
