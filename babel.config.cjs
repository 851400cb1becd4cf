module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: {
      production: { plugins: ['./scripts/kitImports.cjs'] },
      test: { plugins: ['./scripts/importAsRequire.cjs'] },
    },
  };
};
