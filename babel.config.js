const isOwnCode = (file = '') => file.startsWith(`${__dirname}/src/`);
const isEffect = (file = '') => file.includes('/node_modules/effect/');

/**
 * The bundler lets a module run when it is first used, unless all of it is imported under one name. `effect` is
 * used in that way alone, and half of it would run at each start for the sake of functions that nobody calls.
 */
const expoPreset = (lazyImports) => ['babel-preset-expo', { lazyImports }];

module.exports = (api) => {
  // The development server keeps what it has made of a module, and would not see that a name has moved.
  const followsIndexes = api.caller((caller) => Boolean(caller?.isDev));
  return {
    presets: ['babel-preset-expo'],
    overrides: [
      {
        test: isOwnCode,
        presets: [expoPreset((name) => name.startsWith('effect/'))],
        plugins: [
          './tools/babel/class-fields.js',
          './tools/babel/effect-modules.js',
          ...(followsIndexes ? [] : ['./tools/babel/index-modules.js']),
        ],
      },
      { test: isEffect, presets: [expoPreset(() => true)] },
    ],
  };
};
