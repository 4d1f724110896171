/** The packaged text faces by language. Arabic has no medium face; its regular one has a name per platform. */
export const fontFaces = {
  en: { normal: 'Lato-Regular', medium: 'Lato-Medium', bold: 'Lato-Bold' },
  ar: {
    normal: { ios: 'NotoKufiArabic', android: 'NotoKufiArabic-Regular' },
    bold: 'NotoKufiArabic-Bold',
  },
} as const;
