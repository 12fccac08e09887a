/**
 * Bundles the bare page from its own folder with the project's node_modules, and loads imports at
 * their first use.
 */
const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const project = resolve(__dirname, '../../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(project, 'node_modules')];
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
