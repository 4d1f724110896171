/** Make-up, care and scent. */
export const beauty: Readonly<Record<string, string>> = {
  label: 'w r -12 0 24 22 1.5; g M0 9Q-5 5 0 2Q5 5 0 9z; k.8 M-7 13H7; n.6 M-5 17H5',
  pump: 'n r -6 14 12 9 1.5; n r -2 5 4 10 0; k M-6 1H16L18 6H-6z',
  flame: 'k.8 M0 0V-4; y M0 -16Q7 -6 0 -3Q-7 -6 0 -16z; w e 0 -6 1 2',

  // Make-up
  lipstick:
    '#c0343f; m M-20 40V16Q-20 12 -16 9L-5 1Q-2 0 -2 4V40z; i r -18 16 2.4 22 1; o r -22 36 22 20 1; k r -24 54 26 36 2; k r 8 44 26 46 2; o r 8 84 26 3 0; i r -21 57 2.4 30 1; i r 11 48 2.4 32 1',
  'liquid-lip-colour':
    'm r -22 32 20 60 5; i r -19 38 2.6 46 1; o r -18 25 12 8 1; o r 6 0 17 36 2; w r 13 36 3 36 0; m M12 70H17Q20 84 13 90Q10 80 12 70z',
  'upright-pencil':
    'c M-4 16 0 2 4 16z; m M-1.7 7 0 0 1.7 7z; m r -4 16 8 74 1; i r -2.6 18 1.6 68 0; o r -4 78 8 4 0',
  'lip-pencil': '+upright-pencil 10 0 1 24; m3.4 M4 84Q14 62 18 76T32 66',
  'eyeshadow-palette':
    'k r -42 0 84 34 3; n r -37 4 74 26 1; i M-20 30 -4 4H8L-8 30z; k r -42 35 84 42 3; m r -37 40 17 15 2; h r -18 40 17 15 2; c r 1 40 17 15 2; s r 20 40 17 15 2; o r -37 57 17 15 2; d r -18 57 17 15 2; m r 1 57 17 15 2; t r 20 57 17 15 2',
  'blush-compact':
    'o e 0 26 30 28; n e 0 26 25 23; i M-16 40 4 5 12 7 -9 46z; o e 0 68 34 19; o e 0 64 34 18; m e 0 63 28 14; i M-20 63Q0 52 20 63Q0 56 -20 63z',
  'volume-mascara':
    'm r -22 34 18 60 6; i r -19 40 2.4 46 1; o r -19 28 12 7 1; m r 6 58 16 36 5; k1.6 M14 58V2; k1 M10 6H18M9 10H19M8.5 14H19.5M8.5 18H19.5M9 22H19M10 26H18',
  eyeliner:
    'k M-12 20 -9 0 -6 20z; o r -13 18 8 10 1; m r -14.5 27 11 66 3; i r -12.6 32 2 54 1; m r 4 58 11 35 3; o r 4 58 11 3 0',
  'nail-colour':
    'k M-7 0H7L10 40H-10z; n r -9 39 18 5 1; w r -22 43 44 44 8; m r -19 46 38 35 6; i r -15 50 3.4 26 1.7',
  'gel-effect-nail-colour':
    'o r -8 2 16 42 3; m e 0 64 25 23; i M-18 62Q-17 50 -7 47Q-14 54 -18 62z; w r -9 60 18 10 1',
  'quick-dry-nail-colour':
    'w r -9 0 18 36 5; *m M0 35 10 35 21 82Q21 88 15 88L0 88; i M-8 42 -15 80H-12L-6 42z',
  'make-up-brush-set': '+brush -20 6 .94 -6; +brush 0 0; +brush 18 18 .82 6',
  brush:
    'm M-5 28Q-14 4 0 0Q14 4 5 28z; i M-8 10Q0 -2 8 10Q0 6 -8 10z; o r -5 27 10 16 1; k M-5 43H5L3 96Q0 99 -3 96z',
  'kabuki-brush':
    '*m M0 0Q34 2 28 22L14 50 0 50; *s.5 M4 48 7 8M10 48 20 12; o r -15 48 30 10 1; k r -16 57 32 20 4',
  'paddle-brush':
    'm r -6 50 12 48 6; m r -21 0 42 58 14; k r -16 5 32 46 10; *w1.6 M4 14 4 14.1M11 14 11 14.1M4 23 4 23.1M11 23 11 23.1M4 32 4 32.1M11 32 11 32.1M4 41 4 41.1M11 41 11 41.1',
  'wide-tooth-comb':
    '*m4 M4 14 4 42M13 14 13 42M22 14 22 42M31 14 31 41M40 14 40 38; *m M0 0Q42 0 42 12L42 18 0 18',
  'vanity-mirror': '*m2.4 M33 32Q32 66 0 66L0 86; m e 0 88 20 4; +looking-glass 0 32 .7',
  'hand-mirror': 'm r -5 52 10 46 5; +looking-glass 0 28 .68',

  // Care
  'body-lotion': '+pump; m r -17 22 34 72 8; i r -14 30 2.4 54 1; +label 0 48',
  'hand-wash':
    '+pump 0 10; *m M0 32 8 32Q25 36 25 52L25 84Q25 90 19 90L0 90; i r -21 50 2.4 32 1; +label 0 56',
  'bath-milk':
    't r -7 0 14 12 2; *m M0 11 7 11 7 24Q20 32 20 46L20 88Q20 94 14 94L0 94; i r -17 46 2.4 40 1; +label 0 54',
  'hand-cream': '*m M0 4 21 4 13 74 0 74; s r -21.5 0 43 6 1; w r -12 73 24 16 3; +label 0 24 .95',
  'day-cream': 'm r -32 18 64 40 10; o r -30 0 60 18 3; i r -27 24 3 26 1.5; +label 0 26 1.1',
  'face-serum': 'k r -5 0 10 24 5; o r -9 22 18 14 1.5; m r -18 35 36 56 8; i r -15 42 2.4 40 1; +label 0 54',
  'bar-soap':
    's r -40 14 80 40 14; m r -40 6 80 40 14; c r -15 5.5 30 49 1; +label 0 18 .95; *w e 30 -4 5 5; w e 21 -12 3 3',
  'soap-trio':
    's r -34 44 68 20 6; h r -31 24 66 20 6; m r -35 4 66 20 6; t1.4 M0 4V64M0 4Q-16 -10 -14 2Q-8 6 0 4Q16 -10 14 2Q8 6 0 4',

  // Scent
  'eau-de-parfum':
    'o r -11 0 22 18 2; n r -7 18 14 6 0; w r -31 23 62 62 7; m r -27 28 54 49 4; i M-27 60 -4 28H6L-27 72z; +label 0 42',
  'body-mist': 'w r -11 0 22 22 4; o r -7 9 14 14 1; m r -14 22 28 76 5; i r -11 28 2.4 62 1; +label 0 52 .8',
  'eau-de-toilette':
    'o e 0 10 10 10; o r -6 18 12 9 1; w e 0 56 33 31; m e 0 56 29 27; i M-23 54Q-22 38 -8 34Q-18 42 -23 54z; +label 0 46 .95',
  'reed-diffuser':
    '*t1.3 M1 56 8 0M2 56 20 4; t1.3 M0 56V-3; o r -8 48 16 10 1; m r -22 57 44 42 9; i r -18 64 2.6 28 1; +label 0 67',
  'room-spray':
    'k M-10 4H16V11H8L14 26 10 27 3 14H-10z; o r -8 14 12 11 1; *m M0 25 8 25Q21 30 21 44L21 88Q21 94 15 94L0 94; i r -17 44 2.4 40 1; +label 0 54',
  'incense-burner':
    'n1.2 M0 22Q-9 12 0 4T0 -14; k e 0 26 11 5; *m M0 30 14 30 27 20 18 52 0 52; *m M0 60 9 60 22 90 0 90; o r -12 51 24 10 2; o r -24 88 48 5 1; *o M0 35 6 42 0 49',
  'fragrance-oil':
    'k r -10 8 20 20 2; *m M0 27 9 27Q20 32 20 42L20 80Q20 86 14 86L0 86; i r -17 42 2.4 36 1; +label 0 50',
  'roll-on-oil': 'n e -12 16 6 6; w r -20 17 16 10 2; m r -23 26 22 66 4; +label -12 48 .7; o r 6 62 22 30 3',
  attar:
    '*o M0 -4Q12 14 4 26L0 26; o r -7 25 14 8 1; *m M0 32 7 32 26 58 14 86 0 86; *i M0 34 12 58 0 84; *o1.2 M0 58 26 58; o r -17 85 34 5 2',
  'pillar-candles':
    'm r -30 20 28 64 3; +flame -16 20; h r 2 44 28 40 3; +flame 16 44; i r -27 25 2.4 52 1; o r -38 83 76 4 2',
  'three-wick-candle':
    'm r -38 20 76 44 9; c e 0 22 36 6; +flame -17 23; +flame 0 21; +flame 17 23; +label 0 35',
  'candle-in-a-jar':
    'm r -25 18 50 58 7; c e 0 20 23 5; +flame 0 21 1.2; i r -21 30 2.6 38 1; +label 0 38 1.15',
  taper:
    'm M-2.4 16H2.4L3.6 68H-3.6z; +flame 0 16 .85; o r -5 66 10 7 1; o r -1.6 72 3.2 18 0; o e 0 91 11 3',
  'taper-candles': '+taper -14 0; +taper 14 14 .85',
};
