/** The packaged faces by the names under which texts ask for them. */
export const fontFiles = {
  'Lato-Regular': require('./Lato-Regular.ttf'),
  'Lato-Medium': require('./Lato-Medium.ttf'),
  'Lato-Bold': require('./Lato-Bold.ttf'),
  'NotoKufiArabic-Regular': require('./NotoKufiArabic-Regular.ttf'),
  'NotoKufiArabic-Bold': require('./NotoKufiArabic-Bold.ttf'),
  NotoKufiArabic: require('./NotoKufiArabic-Regular.ttf'),
  // Asked for by HTML texts.
  Lato: require('./Lato-Regular.ttf'),
  torvane: require('./torvane.ttf'),
};
