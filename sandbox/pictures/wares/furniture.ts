/** Furniture is seen from the front. */
export const furniture: Readonly<Record<string, string>> = {
  // Parts
  seat: 'm r -15 4 30 26 5; h r -15 27 30 10 3.5',
  'sofa-arm': 'm r -5 16 10 30 4.5; t M-2 46H3L1.6 54H-.6z',
  'looking-glass': 'm e 0 0 42 42; l e 0 0 38 38; i M-30 14 8 -34 20 -30 -24 26z',
  books: 'r r 0 -15 4 15 .5; c r 4.4 -13 4 13 .5; b r 8.8 -16 4 16 .5; o r 13.2 -12 3.4 12 .5',
  bedclothes: '*w r 3 26 29 13 5; *w M0 37 38 37 46 56 0 56; *c M0 44 41 44 46 56 46 62 0 62',
  drawer: 'h r -28 0 56 17 1; *o e 14 8.5 1.6 1.6',

  // Seats
  'two-seater-sofa': 's r -33 9 66 37 4; +seat -15; +seat 15; +sofa-arm -35; +sofa-arm 35',
  'three-seater-sofa':
    's r -48 9 96 37 4; +seat -30; +seat; +seat 30; +sofa-arm -50; +sofa-arm 50; c M-42 14 -28 12 -26 27 -41 28z',
  'corner-sofa':
    's r -48 9 96 37 4; +seat -30; +seat; +seat 30; +sofa-arm -50; +sofa-arm 50; t M16 58H20L19 65H17zM49 58H53L52 65H50z; s r 13 44 43 15 3; h M15 27H45L56 42Q57 49 52 49H16Q12 49 13 42z',
  'buttoned-sofa':
    '*t e 38 49 3 4; m r -42 6 84 34 7; *d e 6 14 .9 .9; *d e 18 14 .9 .9; *d e 30 14 .9 .9; *d e 12 22 .9 .9; *d e 24 22 .9 .9; d e 0 22 .9 .9; s r -42 36 84 11 2; *h r 0 29 36 9 3; *m r 35 18 11 29 3; *m e 43 18 8 7; *s e 43 18 3.4 3',
  armchair: 's r -18 9 36 37 4; +seat; +sofa-arm -20; +sofa-arm 20',
  'wing-chair':
    '*t M16 68 21 68 23 84 21 84z; *s M16 8Q30 6 28 22L24 44 16 44z; *m M0 0Q20 0 20 10L19 54 0 54; *d e 7 16 .9 .9; *d e 7 30 .9 .9; s r -24 58 48 11 3; h r -19 50 38 11 4; *m r 18 40 11 28 5',
  'tub-chair':
    '*o1.8 M20 48 26 70M10 48 8 64; *s M0 0Q34 0 34 24L30 44 0 44; *u M8 2 8 36 9 36 9 2zM19 4 18 36 19 36 20 4z; h e 0 38 26 8; *m M0 44Q22 44 26 34L28 12Q36 16 34 30Q32 54 0 54',
  'chair-legs': '*s3 M13 56 14 84; *m3.6 M19 56 22 94; s2 M-20 76H20; *m M0 48 17 48 23 56 23 60 0 60',
  'dining-chair':
    '*m3.6 M16 2 15 50; m r -18 2 36 11 3; m r -16 21 32 6 1; +chair-legs; *c M0 46 16 46 21 55 0 55',
  'spindle-chair': '*m1.6 M0 2 0 50M8 4 5 50M15 9 10 50; *m3.4 M0 1Q26 1 15 50; +chair-legs',
  'bar-stool': '*k2.2 M12 14 22 94M5 14 7 86M0 62 18 62; *m M0 0 20 0Q24 12 16 16L0 16; h e 0 1 20 4',

  // Tables and beds
  'dining-table':
    '*s r 30 6 4 38 1; *m M39 6 45 6 46 52 42 52z; s r -43 5 86 6 0; m r -52 0 104 6 2; +round-vase 0 -20 .24',
  'side-table': '*m3.4 M14 8 26 70; s3.4 M0 8V62; s e 0 7 32 8; h e 0 4 32 8',
  'console-table':
    '*m r 38 4 4 62 1; s r -38 50 76 3 0; m r -44 0 88 16 1.5; *h r 2 4 36 9 1; *o e 20 8.5 1.3 1.3; +books -30 50',
  'coffee-table':
    '*m4 M30 10 38 36; *s3 M16 10 18 30; s e 0 8 52 10; h e 0 5 52 10; b r -16 -1 26 4 1; c r -13 -4.4 21 3.4 1',
  'upholstered-bed':
    '*t r 39 66 4 8 1; *m M0 -4Q38 -4 40 14L40 50 0 50; *s.7 M0 -3 0 36M13 -2 13 30M26 1 26 30; +bedclothes; m r -47 57 94 11 3',
  'storage-bed':
    'm r -40 6 80 44 3; *d e 10 16 1 1; *d e 28 16 1 1; +bedclothes; m r -47 57 94 18 2; *h r 3 61 39 11 1; *o r 18 65 9 2 1',
  'platform-bed': 'm r -50 18 100 26 3; +bedclothes; k r -40 62 80 6 0; m r -54 58 108 6 2',
  'baby-cot':
    'w r -42 40 84 12 3; p r -42 45 84 7 0; *m2 M0 12 0 54M10 12 10 54M20 12 20 54M30 12 30 54; m r -44 9 88 5 2; m r -44 52 88 6 1; *m r 40 2 6 70 3',
  'rocking-cradle':
    '*m3.4 M22 50 28 68M0 73Q26 73 42 62; w M-38 26Q-38 -6 -4 -6L-10 26z; *m M0 24 40 24Q38 54 22 54L0 54; *s1 M6 30 6 50M17 30 16 50M28 30 25 48; w r -42 21 84 7 3.5',

  // Storage
  'two-door-wardrobe':
    '*s r 22 92 5 7 1; m r -30 0 60 94 2; *h r 1 4 25 66 1; *o r 3.4 34 1.4 12 .7; +drawer 0 74 .93',
  'chest-of-drawers':
    '*s M23 62 28 62 28 74 26 74z; m r -32 2 64 62 2; s r -34 0 68 4 1; +drawer 0 6; +drawer 0 25; +drawer 0 44',
  sideboard:
    '*s M36 38 41 38 44 52 42 52z; m r -50 0 100 40 2; *h r 17 4 29 32 1; *s.5 M23 6 23 34M29 6 29 34M35 6 35 34M41 6 41 34; +drawer 0 4 .54; +drawer 0 15.4 .54; +drawer 0 26.8 .54',
  bookcase:
    'm r -29 0 58 96 1.5; d r -25 4 50 86 0; m r -26 24 52 3 0; m r -26 46 52 3 0; m r -26 68 52 3 0; +books -23 24; +books 5 46; +books -23 68; +books -5 68; w e 14 18 6 6; c r -21 76 19 14 1; c r 2 76 19 14 1',
  'ladder-shelf':
    '*m3.4 M16 0 28 98; m r -20 22 40 3.4 1; m r -24 50 48 3.4 1; m r -28 78 56 3.4 1; +books -12 22; +snake-plant 6 27 .23; +books -20 78; c r 2 66 18 12 1',

  // Light and mirrors
  'table-lamp':
    'o r -2 34 4 14 0; *m M0 44 6 44Q26 66 12 88L0 88; i M-8 54Q-16 68 -10 80Q-13 68 -8 54z; *c M0 0 17 0 28 37 0 37',
  'floor-lamp': '*t2 M1 26 16 100; t2 M0 26V94; *m M0 0 14 0 18 27 0 27; y e 0 27 17 1.6',
  'pendant-light':
    'k1 M0 0V34; k r -8 -2 16 4 1; y e 0 72 9 9; o r -5 30 10 10 2; *m M0 38Q36 40 38 70L0 70; i M-30 64Q-26 46 -10 43Q-22 50 -30 64z',
  'round-mirror': '*t2.4 M0 -62 34 -22; o e 0 -62 3 3; +looking-glass',
  'scalloped-mirror':
    '*m e 0 -40 12 12; *m e 20 -35 12 12; *m e 35 -20 12 12; *m e 40 0 12 12; *m e 35 20 12 12; *m e 20 35 12 12; m e 0 40 12 12; +looking-glass 0 0 .94',
  'arched-mirror':
    '*m M0 0Q30 1 30 32L30 92 0 92; *l M0 3Q27 4 27 32L27 89 0 89; i M-27 60 12 6 20 12 -27 76z; *m1.2 M0 2 0 90M0 34 28 34',
  'standing-mirror':
    '*m2.6 M21 40 23 100M17 100 29 100; m r -18 0 36 92 4; l r -15 3 30 86 2; i M-15 50 15 10V24L-15 64z',
};
