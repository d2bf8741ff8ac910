module.exports = api => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', { 'react-compiler': false }]],
    // Jest can't run `import()`; the bundler needs it to cut the app into pages.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
