// iPhones show documents in a web page: the library for them is Android's alone.
const onlyAndroid = { platforms: { ios: null } };

module.exports = {
  dependencies: { 'react-native-pdf': onlyAndroid, 'react-native-blob-util': onlyAndroid },
};
