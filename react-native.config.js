// iPhones show documents in a web page: the library for them is Android's alone.
const onlyAndroid = { platforms: { ios: null } };
// The wallet is the iPhone's; on Android its library would bring a payment service along.
const onlyIOS = { platforms: { android: null } };

module.exports = {
  dependencies: {
    'react-native-pdf': onlyAndroid,
    'react-native-blob-util': onlyAndroid,
    'react-native-wallet-manager': onlyIOS,
  },
};
