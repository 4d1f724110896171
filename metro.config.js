const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used: a start pays for the first screen only.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// The fonts' and pictures' licences are shipped as a text file.
config.resolver.assetExts.push('txt');

// Of a wrong "#/" Metro names neither file nor line, of a wrong path both.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context,
    name.startsWith('#/') ? join(__dirname, 'src', name.slice(2)) : name,
    platform,
  );

module.exports = config;
