const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used: a start pays for the first screen only.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// The fonts' and pictures' licences are shipped as a text file.
config.resolver.assetExts.push('txt');

module.exports = config;
