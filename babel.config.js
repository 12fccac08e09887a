const { join, sep } = require('node:path');

const isOwnCode = (file = '') => file.startsWith(join(__dirname, 'src', sep));
const isEffect = (file = '') => file.includes(join(sep, 'node_modules', 'effect', sep));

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
