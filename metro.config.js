const { resolve } = require('node:path');

const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The bundle holds the build's settings, so what was made with others must not be taken from the cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp);

// A browser runs a module when something in it is first used. Most of what start-up names is used much later.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform === 'web' },
});

// Most of the app stands in a script that its screens share. The welcome page does without it, and goes first.
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...graph) => {
  const bundle = await serialize(...graph);
  const scripts = bundle.artifacts?.filter(({ type }) => type === 'js') ?? [];
  const shared = scripts.find(({ originFilename }) => originFilename.endsWith('__common.js'))?.filename;
  for (const { metadata } of scripts)
    metadata.requires = metadata.requires?.filter((name) => name !== shared);
  return bundle;
};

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
