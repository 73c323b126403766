module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest loads modules by `require` alone.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
