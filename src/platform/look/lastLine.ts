import { Platform, StyleSheet } from 'react-native';

// React Native can make a text a hair lower than its lines, and an iPhone then leaves out the last one. The height that
// it measures is rounded up to whole pixels: so small a difference changes none.
if (Platform.OS === 'ios')
  StyleSheet.setStyleAttributePreprocessor('lineHeight', (height) => height && height - 0.01);
