/** Lets a screen take a change in place: with its parameters beside it, fast refresh would load the whole app anew. */
const acceptScreens = ({ template }) => ({
  visitor: {
    ExportDefaultDeclaration(path) {
      const declared = path.parent.body.flatMap(({ declaration }) => declaration?.declarations ?? []);
      if (declared.some(({ id }) => id.name === 'params'))
        path.insertAfter(template.statement.ast('module.hot?.accept();'));
    },
  },
});

module.exports = api => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', { 'react-compiler': false }]],
    env: {
      development: { plugins: [acceptScreens] },
      // Jest can't run `import()`; the bundler needs it to cut the app into pages.
      test: { plugins: ['@babel/plugin-transform-dynamic-import'] },
    },
  };
};
