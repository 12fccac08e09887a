const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The development server starts index.dev.ts; exported and installed builds start index.ts.
const { rewriteRequestUrl = (url) => url } = config.server;
config.server.rewriteRequestUrl = (url) =>
  rewriteRequestUrl(url).replace(/\/index(\.ts)?\.bundle/, '/index.dev$1.bundle');

module.exports = config;
