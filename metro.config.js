const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** Another program can be built from the same sources: SOLVANO_ENTRY names the module that it starts with. */
const entry = process.env.SOLVANO_ENTRY;
if (entry) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './index' || name === './index.ts' ? entry : name, platform);
}

module.exports = config;
