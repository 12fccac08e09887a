const isOwnCode = (file = '') => file.startsWith(`${__dirname}/src/`);
const isEffect = (file = '') => file.includes('/node_modules/effect/');

/**
 * The bundler lets a module run when it is first used, unless all of it is imported under one name. `effect` is
 * used in that way alone, and half of it would run at each start for the sake of functions that nobody calls.
 */
const expoPreset = (lazyImports) => ['babel-preset-expo', { lazyImports }];

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [
      {
        test: isOwnCode,
        presets: [expoPreset((name) => name.startsWith('effect/'))],
        plugins: [
          './tools/babel/class-fields.js',
          './tools/babel/effect-modules.js',
          './tools/babel/index-modules.js',
        ],
      },
      { test: isEffect, presets: [expoPreset(() => true)] },
    ],
  };
};
