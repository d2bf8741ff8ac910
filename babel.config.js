/** Enables fast refresh for screens that also export their `params`. Otherwise each change would reload the whole app. */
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
      // Jest can't run `import()`, which the bundler needs for code splitting.
      test: {
        // Node.js supports the same syntax as the phone's engine, such as classes and `async`.
        presets: [expo({ native: { unstable_transformProfile: 'hermes-stable' } })],
        plugins: ['@babel/plugin-transform-dynamic-import'],
      },
    },
  };
};
