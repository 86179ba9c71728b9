const { resolve } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Another program can be built from the same sources: SOLVANO_ENTRY is the module that takes the app's place.
const entry = process.env.SOLVANO_ENTRY;
if (entry) {
  const appEntry = resolve(__dirname, 'index.ts');
  config.resolver.resolveRequest = (context, name, platform) => {
    const found = context.resolveRequest(context, name, platform);
    return found.filePath === appEntry ? { ...found, filePath: resolve(__dirname, entry) } : found;
  };
}

module.exports = config;
