/** Cloth, ornaments and kitchen things. */
export const homeware: Readonly<Record<string, string>> = {
  // Cloth
  cushion:
    '*m M0 5Q22 5 38 0Q32 38 38 76Q22 71 0 71; *u M38 76Q22 71 0 71L0 66Q24 66 31 60z; *s.6 M36 2 26 12M36 74 26 64',
  'tasselled-cushion':
    '*c M44 2 54 -4 55 5zM44 50 54 56 55 47z; *m M0 4Q26 4 46 0Q41 26 46 52Q26 48 0 48; *c2 M0 16 10 26 0 36M18 6 18 46M26 6 26 46',
  'round-cushion':
    'm e 0 0 38 36; *s.7 M0 -35Q5 -16 0 0Q5 16 0 35M0 0Q16 -8 26 -25M0 0Q20 4 37 0M0 0Q10 16 26 25; s e 0 0 5 5',
  'area-rug':
    '*c1.2 M44 4 50 4M44 12 50 12M44 20 50 20M44 28 50 28M44 36 50 36M44 44 50 44M44 52 50 52M44 60 50 60; m r -45 0 90 64 1; c1.4 M-39 6H39V58H-39z; *c M0 14 24 32 0 50; *s M0 22 13 32 0 42; *c e 31 14 2.4 2.4; *c e 31 50 2.4 2.4',
  'round-rug':
    'm e 0 0 46 36; c e 0 0 38 29.5; m e 0 0 34 26.5; h e 0 0 24 18.5; c e 0 0 15 11.5; s e 0 0 9 7',
  'hallway-runner':
    '*m M0 0 14 0 27 96 0 96; *c M0 6 7 15 0 24; *c M0 29 10 42 0 55; *c M0 60 14 75 0 90; *c1 M11 2 23 94M0 96 0 101M8 96 8 101M16 96 16.5 101M24 96 25 101',
  window: 'l r -30 6 60 62 0; w2 M-30 6H30V68H-30zM0 6V68M-30 36H30; k2 M-46 2H46; *k e 46 2 2.6 2.6',
  'tie-back-curtain-pair':
    '+window; *m M4 0 41 0 41 94 26 94Q28 72 32 58Q8 40 4 0z; *u M14 0Q18 36 35 58Q22 34 19 0zM29 0 37 56 34 0zM35 60 31 94 35 94z; *o r 30 56 12 3.4 1.5',
  'blackout-curtain-pair': '+window; *m r 7 0 35 94 1; *u r 12 0 4 94 0; *u r 23 0 4 94 0; *u r 34 0 4 94 0',
  folded: 'm r -38 0 76 17 8; u M-30 8H38Q38 17 30 17H-30Q-35 12 -30 8z; s.7 M-30 8H37',
  'duvet-cover-set':
    't r -38 -6 76 30 3; w r -36 4 72 30 2; *m r 3 3 30 18 5; m r -40 26 80 60 5; h r -40 24 80 13 4; *u M40 40 34 86 40 82z',
  'bed-sheet-set': '+folded 0 34; +folded 0 17; +folded; w r -7 -.5 14 52 0; +label 0 15 .9',
  'pillowcase-pair': '+pillow 8 0; +pillow -8 22',
  pillow: '*m M0 2Q24 2 40 0Q45 22 40 44Q24 42 0 42; *w.9 M0 7 35 6Q38 22 35 38L0 37',
  'soft-throw':
    't3 M-42 4H42; s r -26 2 58 70 3; m r -32 0 58 62 4; *u M14 2 12 62 18 62z; c1.2 M-29 62V70M-22 62V70M-15 62V70M-8 62V70M-1 62V70M6 62V70M13 62V70M20 62V70',
  'bath-towel': 'n3 M-40 5H40; s r -25 4 54 84 3; m r -29 0 54 78 4; h r -29 58 54 5 0; h r -29 66 54 2 0',
  'towel-set': '+folded 0 32; +folded 0 17 .88; +folded 0 4 .74; h r 14 32.5 5 16 0; h r 12 17.5 4 14 0',
  'towel-roll': 'm e 0 0 18 17; d.9 M0 0Q5 -2 4 3Q0 9 -6 3Q-9 -7 1 -9Q12 -8 11 3Q8 14 -6 14',
  'guest-towel-set': '+towel-roll -18 29; +towel-roll 18 29; +towel-roll; t r -42 44 84 5 2',
  'baby-blanket': 'm r -38 0 76 70 6; w2 M-33 5H33V65H-33z; h M38 36V6Q38 0 32 0H2z; +bear-face -10 44 .42',
  'swaddle-set': '+folded 0 17; +folded; w r -4 -.5 8 35 0; +knot 0 -1 1.4',

  // Ornaments
  'round-vase':
    'v1 M0 30Q-2 10 -14 0M0 30Q4 12 14 4; g e -14 1 6 3.4; g e 14 4 6 3.4; g e -8 13 5 3; *m M0 26 9 26 8 34Q34 42 32 62Q30 80 14 84L0 84; i M-24 60Q-24 46 -12 41Q-20 50 -24 60z',
  'tall-vase':
    '*m M0 0 9 0Q5 22 12 40Q24 70 13 98L0 98; *s.6 M3 30Q8 70 5 96M8 38Q17 70 10 96; d e 0 .6 8.6 1.6',
  'two-handled-vase':
    '*s4 M10 12Q34 6 24 40; *m M0 0 15 0Q8 12 11 22Q32 34 26 56Q22 72 12 82L15 88 0 88; *c1.6 M0 46 26 44M0 53 26 51',
  frame: 'm r -36 0 72 92 1; w r -32 4 64 84 0',
  'golden-sunset-picture':
    '+frame; p r -26 10 52 72 0; y e 0 52 15 15; b r -26 54 52 28 0; y1.4 M-12 59H12M-8 65H8M-4 71H4',
  'mountain-morning-picture':
    '+frame; c r -26 10 52 72 0; r e 12 28 7 7; g M-26 62 -10 38 10 66 26 50V82H-26z; v M-26 74 4 56 26 72V82H-26z',
  'snowy-peak-picture':
    '+frame; l r -26 10 52 72 0; *b M0 28 26 72 26 82 0 82; w M0 28 10 45 4 42 0 48 -5 42 -10 45z',
  'bridge-at-night-picture':
    '+frame; k r -26 10 52 72 0; c e 13 24 5 5; b r -26 68 52 14 0; *o1.2 M0 62 26 62M14 38 14 70M26 54 14 40Q8 57 0 57',
  'city-at-dusk-picture':
    '+frame; p r -26 10 52 72 0; c e -13 28 6 6; k M-26 82V58H-17V48H-8V62H-3V36L1 20 5 36V56H11V44H20V60H26V82z',
  'forest-lake-picture':
    '+frame; c r -26 10 52 72 0; l r -26 60 52 22 0; *v M16 24 25 60 7 60z; g M0 36 9 60H-9z; *u M7 60 25 60 16 78z',
  'desert-dunes-picture':
    '+frame; c r -26 10 52 72 0; r e -9 32 8 8; o M-26 58Q0 38 26 56V82H-26z; t M-26 76Q4 54 26 66V82H-26z',
  'quiet-beach-picture':
    '+frame; l r -26 10 52 72 0; b r -26 48 52 16 0; c M-26 60Q0 66 26 58V82H-26z; k.8 M6 74 2 46; r M-12 52Q0 34 16 47z',
  'mantel-clock':
    '*m M0 0Q24 0 28 26Q32 44 48 46L48 54 0 54; s r -50 52 100 5 2; o e 0 27 21 21; w e 0 27 19 19; +hands 0 27 1.1',
  'bedside-clock':
    '*o2.6 M18 66 26 78M0 10 0 2; *o M10 8Q24 -6 35 16z; m e 0 42 32 32; w e 0 42 26 26; +hands 0 42 1.5',
  'wall-clock': 'm e 0 0 42 42; w e 0 0 37 37; +hands 0 0 2.2; r.7 M0 0 -6 26',
  flowerpot: '*m M0 68 18 68 14 100 0 100; s r -19.5 66 39 7 2; i M-14 76 -11 96H-9L-11 76z',
  leaf: 'g M0 0Q-13 -14 0 -30Q13 -14 0 0z; v.6 M0 0V-24',
  'potted-ficus':
    't1.8 M0 68V20; +leaf 0 26; +leaf 0 38 1 55; +leaf 0 42 1 -55; +leaf 0 56 1.05 70; +leaf 0 60 1 -72; +flowerpot',
  'green-cactus':
    'g9 M-6 52Q-20 52 -20 32M6 42Q20 42 20 24; g r -9 10 18 60 9; *v.6 M3 16 3 66; p e 2 9 4 3; +flowerpot',
  'snake-plant':
    '*v M4 68Q10 36 22 18Q22 48 13 68z; *g M0 68Q0 30 10 4Q16 40 8 68z; v M-5 68Q-8 30 0 -4Q8 30 5 68z; y.6 M0 4V64; +flowerpot',
  tulip: 'v1.4 M0 0V-42; r M-7 -56 -3 -51 0 -58 3 -51 7 -56Q10 -40 0 -40T-7 -56z',
  'potted-tulips':
    '+tulip -3 68 .92 -18; +tulip 3 68 .92 18; +tulip 0 68 1.05; +leaf -6 68 .9 -35; +leaf 6 68 .9 35; +flowerpot',
  frond: 'v.9 M0 0V-60; *g M0 -22 13 -38 0 -28zM0 -31 13 -48 0 -37zM0 -40 11 -57 0 -46zM0 -49 6 -66 0 -56z',
  'parlour-palm':
    '+frond 0 68 .85 -42; +frond 0 68 .85 42; +frond 0 68 1 -16; +frond 0 68 1.05 14; +flowerpot',
  'storage-basket':
    '*s3.4 M20 8Q28 -10 35 8; *m M0 6 38 6 32 58 0 58; *s.8 M0 18 36 18M0 31 35 31M0 44 33 44M7 6 6 58M21 6 18 58; s r -40 3 80 7 3.5',
  'laundry-basket':
    's e 0 2 6 4; *m M0 10 29 10 24 92 0 92; *s.8 M0 26 28 26M0 42 27 42M0 58 26 58M0 74 25 74M6 10 5 92M18 10 15 92; h r -31 4 62 9 4; d r -8 17 16 5 2.5',
  'picnic-basket':
    '*s3.4 M26 36Q26 -4 0 -4; *m M0 32 44 32 36 72 0 72; *s.8 M0 46 41 46M0 59 38 59M9 32 8 72M27 32 23 72; s r -46 29 92 7 3; r M-30 29H2L-14 52z',

  // Kitchen
  lid: 'k r -6 -14 12 6 3; *m M0 -9Q28 -9 35 0L0 0; s r -37 -1 74 4 2',
  casserole: '*s r 32 8 15 6 3; *m M0 2 35 2 34 28Q33 38 22 38L0 38; i r -30 8 2.6 20 1; +lid',
  'stock-pot': '*n2.6 M34 12 44 12 44 20 34 20; m r -35 2 70 60 7; i r -30 10 2.6 42 1; +lid',
  'sauce-pot': 't r 30 6 48 7 3.5; m r -35 2 70 40 9; i r -30 9 2.6 24 1; +lid',
  'frying-pan':
    't7 M26 -20 56 -46; m e 0 4 38 32; k e 0 1 34 27; w M-16 0Q-16 -14 0 -12Q18 -12 15 3Q10 16 -4 13Q-16 12 -16 0z; y e 0 0 6 5.4',
  wok: 't6 M40 2 72 -8; n2.4 M-40 2Q-54 -4 -50 8L-40 10; *m M0 2 44 2Q36 36 0 36; k e 0 2 43 8',
  plate: 'm e 0 0 36 36; h e 0 0 25 25; i M-31 -4Q-28 -26 -6 -31Q-24 -22 -31 -4z',
  'dinner-set': '+plate -10 0; +plate 24 14 .62; +serving-bowl -14 18 .52',
  'plate-set': '+plate -21 0; +plate -7 0; +plate 7 0; +plate 21 0',
  'serving-bowl':
    's r -14 34 28 6 2; *m M0 2 44 2Q42 36 0 37; h e 0 2 44 8; c e 0 2.6 40 6; i M-36 14Q-30 28 -16 31Q-28 24 -36 14z',
  'bowl-set': '+serving-bowl 0 30; +serving-bowl 0 12 .8; +serving-bowl 0 -2 .6',
  mug: 'm6 M22 14Q44 12 42 30Q40 46 22 44; m r -26 2 52 58 9; h e 0 4 26 5; t e 0 4.6 22 3.4; i r -21 14 3 36 1.5',
  'cup-and-saucer':
    's e 0 42 44 8; h e 0 40 44 7; m4 M26 10Q44 8 40 20Q36 30 20 30; *m M0 4 30 4Q30 40 0 41; h e 0 4 30 6; t e 0 4.6 26 4',
  teapot:
    'm5 M26 22Q52 16 48 36Q44 52 26 52; m M-26 54Q-42 50 -44 30L-52 18H-42Q-36 34 -26 32z; o e 0 4 4 4; m e 0 39 33 28; s M-17 15Q0 1 17 15z; s r -16 63 32 5 2; i M-25 38Q-24 24 -12 19Q-20 28 -25 38z',
  'dallah-coffee-pot':
    'o3 M14 32Q44 24 34 52L22 74; o M-12 50Q-30 44 -30 30Q-36 24 -46 30Q-38 14 -24 22Q-20 32 -12 32z; *o M0 -6 3 6 2 12Q12 16 14 28L0 28; *m M0 28 15 28Q8 48 14 58Q28 76 22 92L0 92; o r -13 52 26 4 1; o r -24 90 48 4 2',
  tumbler: '*a M0 0 19 0 16 48 0 48; *m M0 40 16.5 40 16 48 0 48; h e 0 0 19 3; i M-14 7 -12 37H-9L-10 7z',
  'tumbler-pair': '+tumbler 19 -6; +tumbler -19 2',
  goblet:
    '*a M0 0 15 0Q22 38 0 42; m2.6 M0 42V70; m e 0 71 13 3; h e 0 0 15 2.4; i M-12 8Q-14 26 -7 34Q-11 22 -9 8z',
  'goblet-pair': '+goblet 19 -4; +goblet -19 2',
  'water-jug':
    'm4 M20 14Q46 14 40 38Q36 54 24 56; a M-28 0H20Q16 20 24 44Q30 80 14 82H-14Q-30 80 -24 44Q-16 18 -28 0z; y e 4 56 9 9; i M-17 40Q-23 62 -15 74Q-19 58 -14 40z',
  'soft-broom':
    't3.4 M0 0V72; s r -24 70 48 9 3; *m M0 79 23 79 28 100 0 100; *d.6 M4 80 5 100M12 80 14 100M19 80 22 100',
  'cleaning-bucket':
    '*n1.8 M31 26Q30 -8 0 -8; *w e 10 20 10 8; *m M0 24 32 24 25 80 0 80; s r -34 21 68 7 3; i M-25 34 -20 72H-17L-21 34z',
  sponge: 'm r -32 6 64 20 4; v r -32 0 64 8 3; *s e 14 16 2 1.6; s e -2 20 1.6 1.2',
  'kitchen-sponges': '+sponge 4 27; +sponge -4 0; *w e 24 -10 4 4',
};
