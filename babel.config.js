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

const expo = options => ['babel-preset-expo', { 'react-compiler': false, ...options }];

module.exports = api => {
  api.cache(true);
  return {
    presets: [expo()],
    env: {
      development: { plugins: [acceptScreens] },
      // Jest can't run `import()`; the bundler needs it to cut the app into pages.
      test: {
        // Node.js knows classes, `async` and the like as well as the phone's engine does: nothing to rewrite.
        presets: [expo({ native: { unstable_transformProfile: 'hermes-stable' } })],
        plugins: ['@babel/plugin-transform-dynamic-import'],
      },
    },
  };
};
