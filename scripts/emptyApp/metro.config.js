const { getDefaultConfig } = require('expo/metro-config');
const shop = require('../../metro.config.js');

const config = getDefaultConfig(__dirname);
config.transformer.getTransformOptions = shop.transformer.getTransformOptions;

module.exports = config;
