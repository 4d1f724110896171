export type Brand =
  'orvella' | 'nimbra' | 'dastrel' | 'quillon' | 'elphin' | 'brasko' | 'tamsik' | 'vorn' | 'karvel';
