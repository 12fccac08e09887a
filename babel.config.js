const isOwnCode = (file = '') => file.startsWith(`${__dirname}/src/`);

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [
      { test: isOwnCode, plugins: ['./tools/babel/class-fields.js', './tools/babel/effect-modules.js'] },
    ],
  };
};
