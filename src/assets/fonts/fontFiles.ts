/** The packaged faces by the names under which texts ask for them. */
export const fontFiles = {
  'Vane-Regular': require('./Vane-Regular.ttf'),
  'Vane-Medium': require('./Vane-Medium.ttf'),
  'Vane-Bold': require('./Vane-Bold.ttf'),
  'NotoKufiArabic-Regular': require('./NotoKufiArabic-Regular.ttf'),
  'NotoKufiArabic-Bold': require('./NotoKufiArabic-Bold.ttf'),
  NotoKufiArabic: require('./NotoKufiArabic-Regular.ttf'),
  // Asked for by HTML texts.
  Vane: require('./Vane-Regular.ttf'),
  torvane: require('./torvane.ttf'),
};
