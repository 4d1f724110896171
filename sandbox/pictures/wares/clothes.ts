/** Garments lie flat, the neck at the top; most are a body with sleeves and a neckline. */
export const clothes: Readonly<Record<string, string>> = {
  // Parts
  'short-sleeves': '*m M21 7Q28 9 31 15L40 32 27 39 19 26z; *s.6 M38.6 29.5 26 36',
  'long-sleeves':
    '*m M21 7Q29 10 31 20L41 70 31 72 20 30z; *u M22 28 32 70 34 70z; *s M40.4 67 41.4 74 32 76 30.4 69z',
  'puff-sleeves':
    '*m M19 6Q33 3 37 17Q39 28 33 32L24 34 18 24z; *s M33 31 34 34 24 37 23 34z; *u M24 9Q32 18 30 31Q29 18 24 9z',
  'wide-sleeves': '*m M20 7Q29 10 33 20L50 56 29 66 19 30z; *u M22 28 35 63 39 61z',
  torso: '*m M0 5 9 2 22 7Q21 20 22 30L23 76Q12 78 0 78; *u M22 26Q17 52 19 76.6L23 76z',
  'long-torso':
    '*m M0 5 9 2 22 7Q20 30 21 44L30 118Q15 121 0 121; *u M19 50 21 119.5 26 119z; *u M9 60 9 120.5 13 120z',
  'abaya-sleeves': '*m M20 7Q29 10 32 20L48 78 28 84 19 30z; *u M22 28 33 82.5 37 81z',
  'abaya-body':
    '*m M0 5 9 2 22 7Q20 30 21 44L32 146Q16 149 0 149; *u M18 50 22 147.5 27 147z; *u M9 60 10 148.5 14 148z',
  bodice: '*m M0 5 8 2 17 6Q15 16 17 22Q15 30 12 39L0 39; *s.5 M8 38Q8 30 10 25',
  'crew-neck': '*d M0 3.5Q5 3.5 9 2Q8 11 0 11; *s2 M9 2.6Q8 11 0 11',
  'v-neck': '*d M0 3.5Q5 3.5 9 2L0 19; *s1.6 M9 2.6 0 19',
  collar: '*d M0 0 8 0 0 12; *h M8 -1 12 4 7 16 0 10Q7 5 8 -1z',
  lapels: '*d M0 1 8 1 0 38; *s M8 0 15 11 11 14 16 17 0 42Q5 18 8 0z',
  'three-buttons': 'w e 0 0 .9 .9; w e 0 9 .9 .9; w e 0 18 .9 .9',
  placket: 'h r -2 10 4 68 0; +three-buttons 0 18; +three-buttons 0 45',
  'chest-pocket': 'm M0 0H11V10L5.5 13 0 10z; s r 0 0 11 3 .4',
  knot: '*s M0 0Q9 -7 9 0Q9 5 0 0z; s2.2 M0 0Q-2 9 -6 17M0 0Q4 8 4 20; s e 0 0 2 2',
  hood: '*s M0 -10Q15 -10 16 3Q14 13 0 17; *d M0 -4Q9 -4 9 3Q7 10 0 14; *w.9 M4 15 5 32',
  'ribbed-hem': 's r -22.5 73 45 6 1.5',
  waistband: 's r -12.6 35 25.2 4 .8',
  'flared-skirt': '*m M0 38 12 38Q21 58 30 96Q15 101 0 100; *u M8 42 19 98.6 24 97.6z; *u M2 46 4 100 9 100z',
  'long-skirt': '*m M0 38 12 38Q19 62 26 124Q13 128 0 127; *u M8 42 17 126 21 125z; *u M2 46 4 127 8 127z',
  'short-skirt': '*m M0 38 12 38Q20 54 29 76Q15 82 0 81; *u M8 42 18 79.5 23 78z; *u M2 48 4 81 9 81z',
  'wrapped-skirt':
    '*m M0 38 12 38Q21 56 23 94Q12 97 0 96; m M12 38Q12 76 -24 90Q-21 56 -12 38z; u M12 40Q12 76 -23.5 90L-23.3 93Q16 80 12 40z',
  fly: 's r -19 0 38 5 1; *d.5 M18.5 16Q10 15 9 5; d.5 M0 5V27M4 5V18Q4 23 0 24; *m r 11 -.4 1.8 6 .4; o e 0 2.6 1.2 1.2',
  drawstring: 's r -19 0 38 6 2; *w.9 M0 3Q7 -1 6 4Q4 6 0 3Q3 10 3 17; *d.5 M19.5 20 14 6',
  'straight-legs': '*m M0 2 19 2Q23 20 22 40L21 100 5 100 0 30; *u M0 30 5 100 8 100z',
  'short-legs': '*m M0 2 19 2Q24 20 27 48L4 52 0 32; *u M0 32 4 52 8 51.3z; *s.6 M26.6 45 3.6 49',
  'slim-legs': '*m M0 2 19 2Q23 18 21 38L17 100 7 100 0 30; *u M0 30 7 100 9 100z',
  wash: '*i M9 26Q13 44 12 70Q15 44 9 26z; *o.4 M18 17.5Q9 16 7.6 5',
  'baby-body':
    '*m M0 5 9 2 21 7Q19 24 22 48Q10 52 7 66L0 66; *s1.6 M21.6 48Q10 52 7 65.6; *w e 4 63 .9 .9; w e 0 63 .9 .9',

  // Dresses and skirts
  'midi-dress': '+short-sleeves 0 .5 .76; +flared-skirt; +bodice; +crew-neck 0 .2 .88; +waistband',
  'maxi-dress': '+long-skirt; +bodice; +v-neck 0 .2 .88; o r -12.4 36.5 24.8 2 .6',
  'wrap-dress':
    '+long-sleeves 0 .5 .76; +wrapped-skirt; +bodice; +v-neck 0 .2 .88; s1.2 M0 17 -11 36; +waistband; +knot 9 37 .8',
  'tiered-dress':
    '*m M0 74 23 74 33 98Q16 104 0 103; *u M12 78 16 102 20 101zM2 78 3 103 7 103z; *m M0 54 16 54 26 77Q13 82 0 81; *u M9 58 13 80 17 79z; *m M0 38 12 38 20 58Q10 62 0 61; +puff-sleeves 0 1.5 .66; +bodice; +crew-neck 0 .2 .88',
  'strappy-dress':
    '*s1.1 M9 17 10 0; *m M0 22Q6 20 9 14Q15 20 14 27L12 42Q20 62 19 104Q10 107 0 106; *u M10 46 11 106 15 105z; *s.6 M14 28Q6 32 0 27; i M-6 40Q-12 70 -9 104Q-8 70 -6 40z',
  'a-line-dress':
    '*m M0 5 8 2 15 4Q13 16 17 22L16 32 30 82Q15 87 0 86; *u M11 34 19 85 24 84z; +crew-neck 0 .2 .88; *w M0 10Q7 9 8 2L11 3Q13 15 5 15Q1 15 0 10z',
  'shirt-dress':
    '+long-sleeves 0 .5 .76; *m M0 38 12 38Q19 56 21 96Q10 100 0 99; +bodice; h r -1.6 10 3.2 89 0; +three-buttons 0 15; +three-buttons 0 50; +three-buttons 0 77; +collar 0 1 .85; t r -12.6 36 25.2 3.4 .6; o r -2.4 35.3 4.8 4.8 1',
  'puff-sleeve-dress': '+puff-sleeves 0 0 .84; +short-skirt; +bodice; *d M0 3.5 8 2 8 15 0 15; +waistband',
  'pencil-skirt': '*m M0 38 12 38Q19 50 17 66L14 92 0 92; *s.5 M7 39 8 49; d.7 M6 92 6 76; +waistband',
  'pleated-skirt': '+flared-skirt; *s.5 M0 39 0 100M3 39 7 100M6 39 14 99.5M9 39 22 98; +waistband',
  'a-line-skirt': '+short-skirt; +waistband; o e 0 45 1 1; o e 0 54 1 1; o e 0 63 1 1; o e 0 72 1 1',
  'maxi-skirt': '+long-skirt; *s.7 M0 101Q12 101 23 98; +waistband; +knot 0 37 .6',
  'wrap-skirt': '+wrapped-skirt; +waistband; +knot 9 37 .8',
  'open-abaya': '+abaya-sleeves; +abaya-body; *c M0 4 7 3 5 40 8 149 0 149; *s2.4 M8 3 6 40 9 147.6',
  'embroidered-abaya':
    '+abaya-sleeves; +abaya-body; +v-neck; *o1 M11 3.5 3 22 3 148M46.6 75 28 80.6; *o.5 M45.6 71.4 27.4 77M5.5 24 5.5 148; +gold-leaves 0 30; +gold-leaves 0 60; +gold-leaves 0 90; +gold-leaves 0 118',
  'gold-leaves': '*o M7 6Q8 0 13 -1Q12 5 7 6zM7 16Q8 10 13 9Q12 15 7 16zM7 26Q8 20 13 19Q12 25 7 26z',
  'everyday-abaya': '+long-sleeves; +abaya-body; +crew-neck; d.6 M0 11V149; +three-buttons 0 16 .7',
  'kimono-abaya':
    '*m M18 6Q40 18 54 52Q40 84 24 92z; *u M22 20 34 80 38 75z; *h2.6 M53 52Q48 63 42 72; +abaya-body; +v-neck; *h3 M9 3 1.6 22 1.6 147.5',
  'belted-abaya':
    '+long-sleeves; +abaya-body; +v-neck; d.6 M0 19Q-8 40 -6 149; h r -21 43 42 4.5 1; +knot 6 45 1.2',

  // Tops
  'v-neck-blouse':
    '+long-sleeves 0 0 .92; *m M0 5 9 2 20 6Q18 30 19 42L23 68Q12 75 0 75; *u M15 36 15 72 19 70z; +v-neck; +three-buttons 0 24 .8',
  'peplum-blouse':
    '+short-sleeves 0 .5 .76; *m M0 38 12 38 24 54Q12 60 0 59; *u M8 40 14 58 18 57zM2 41 3 59 7 59z; +bodice; +crew-neck 0 .2 .88; +waistband',
  'puff-sleeve-blouse':
    '+puff-sleeves; *m M0 5 9 2 20 6Q18 30 19 42L21 66Q10 69 0 69; *u M5 16 7 68 10 68z; +crew-neck; +knot 0 12 .7',
  'sleeveless-top':
    '*m M0 5 9 2 15 4Q14 20 20 26L19 42 23 68Q12 72 0 72; *u M14 32 15 70.5 19 69.5z; *d M0 3.5 9 2Q10 18 0 18',
  'slim-fit-shirt': '+long-sleeves; +torso; +placket; +collar',
  'short-sleeve-shirt': '+short-sleeves; +torso; +placket; +chest-pocket 7 22; +collar',
  'two-pocket-shirt':
    '+long-sleeves; +torso; +placket; +chest-pocket 6 22; +chest-pocket -17 22; *s.7 M22 13 3 19; +collar',
  'grandad-shirt':
    '+long-sleeves; +torso; h r -2.4 9 4.8 28 1; *d M0 0 8 0 0 10; *w M8 -1 9.5 3Q7 10 0 11L0 7Q6 6 8 -1z; +three-buttons 0 15',
  'crew-neck-t-shirt': '+short-sleeves; +torso; +crew-neck',
  'v-neck-t-shirt': '+short-sleeves; +torso; +v-neck; +chest-pocket 7 24 .9',
  'oversized-t-shirt':
    '*m M26 9Q34 13 37 20L46 42 29 48z; *m M0 5 9 2 28 10 29 78 0 79; *u M28 30 24 78 29 78z; +crew-neck; c e 0 36 11 11; y e 0 35 5 5; b M-10.4 39Q-5 34 0 39T10.4 39A11 11 0 0 1 -10.4 39z',
  'long-sleeve-t-shirt': '+long-sleeves; +torso; +crew-neck',
  'polo-neck': 'h r -2.2 10 4.4 18 1; +three-buttons 0 14 .6; +collar',
  'polo-shirt': '+short-sleeves; +torso; +polo-neck; o e 13 24 1.6 1.6',
  'long-sleeve-polo-shirt': '+long-sleeves; +torso; +ribbed-hem; +polo-neck',
  'tipped-polo-shirt':
    '+short-sleeves; +torso; c r -21.6 31 43.2 8 0; r r -21.7 39 43.4 2.4 0; +polo-neck; *w1 M38.6 29.5 26 36M11 4 7 14',
  'crew-neck-jumper':
    '+long-sleeves; +torso; *s1 M8 18Q12 24 8 30Q4 36 8 42Q12 48 8 54Q4 60 8 66M8 18Q4 24 8 30Q12 36 8 42Q4 48 8 54Q12 60 8 66; +ribbed-hem; +crew-neck',
  'roll-neck-jumper':
    '+long-sleeves; +torso; *s.5 M3 10 3 73M9 9 9 73M15 8 15 73; +ribbed-hem; s r -10 -7 20 14 4',
  cardigan:
    '+long-sleeves; +torso; +ribbed-hem; *c M0 3.5 9 2 0 34; *s3 M9 3 0 35 0 77.6; +three-buttons 0 41 1.5; *s r 8 54 11 12 1',
  'pullover-hoodie': '+long-sleeves; +torso; +ribbed-hem; *s M0 50 11 50 17 62 15 70 0 70; +hood',
  'zip-hoodie':
    '+long-sleeves; +torso; +ribbed-hem; *s M3 50 11 50 17 62 15 70 3 70z; n1.6 M0 16V78.4; +hood',
  'bomber-jacket':
    '+long-sleeves; *m M0 5 9 2 22 7Q26 40 22 66L0 66; k r -21 64 42 7 2; *d M0 0 8 0 0 12; *k M8 -1 12 3Q9 12 0 14Q7 6 8 -1z; o1.2 M0 14V70.5; *d1.2 M12 44 17 56',
  'belted-coat':
    '+long-sleeves; +long-torso 0 0 .94; d.6 M0 40V113; +lapels; s r -20 47 40 5 1; +knot 4 49; *d1 M13 64 18 76',
  'utility-jacket':
    '+long-sleeves; +torso; s r -2.5 10 5 68 0; +chest-pocket 6 22; +chest-pocket -17 22; +chest-pocket 6 52 1.25; +chest-pocket -19.7 52 1.25; +three-buttons 0 22 1.4; +collar 0 -1 1.2',
  'single-breasted-blazer':
    '+long-sleeves; +torso; +lapels; *w M0 6 7 2 0 37; d.7 M0 42V62L-6 77.6M0 62 6 77.6; k e 1.6 47 1.2 1.2; k e 1.6 57 1.2 1.2; *s r 9 56 11 3 .5; w M11 25 14 21 18 24z',
  'double-breasted-blazer':
    '+long-sleeves; +torso; +lapels; d.7 M0 42 -9 50V77.6; *o e 6 51 1.3 1.3; *o e 6 62 1.3 1.3; *o e 9 39 1.3 1.3; *s r 11 62 10 3 .5',
  'running-vest': '*m M0 5 9 2 15 3Q14 24 21 30L22 76 0 78; *d M0 3.5 9 2Q10 20 0 20; *w2 M19 34 20 74',
  'training-top':
    '+short-sleeves; +torso; *k M9 2 22 7Q28 9 31 15L22 28z; *w1.4 M20 34 21 74; +crew-neck; n1.2 M0 11V28',

  // Trousers
  'straight-jeans': '+straight-legs; +wash; +fly',
  'wide-leg-jeans': '*m M0 2 19 2Q24 24 31 100L3 100 0 30; *u M0 30 3 100 8 100z; +wash; +fly',
  'slim-jeans': '+slim-legs; +wash; +fly; *h1.2 M9 58 15 58M9 61 14 61',
  'turn-up-jeans': '*m M0 2 19 2Q26 26 21 88L6 88 0 32; *h r 5 84 17 8 1; +wash; +fly',
  'chino-trousers': '+slim-legs; *s.5 M11 20 12 100; +fly; t r -19 1 38 3 0; o r -2.6 .2 5.2 4.6 1',
  'cargo-trousers': '+straight-legs; +chest-pocket 12 38 1.1; +chest-pocket -24 38 1.1; +fly',
  'drawstring-trousers': '*m M0 2 19 2Q27 34 18 95L7 95 0 32; *s r 7 94 11 6 1.5; +drawstring',
  'drawstring-shorts': '+short-legs; *w1.6 M20.5 16 25 46; +drawstring',
  'chino-shorts': '+short-legs; *h M26.4 43 27.4 49 4 53 3 47z; +fly',
  'cargo-shorts':
    '*m M0 2 19 2Q24 24 27 60L4 63 0 32; +chest-pocket 15 32 1.2; +chest-pocket -28 32 1.2; +fly',

  // Night, water and babies
  'dressing-gown':
    '+long-sleeves; +long-torso 0 0 .94; s.7 M0 40Q-8 60 -8 113; *d M0 1 8 1 0 38; *w M8 0Q20 14 0 44Q6 18 8 0z; s r -20 44 40 4 1; +knot 0 46; *s r 11 62 11 13 1',
  'kimono-robe':
    '+wide-sleeves; *m M0 5 9 2 22 7Q20 30 20 44L26 92 0 94; *d M0 3.5 9 2 0 28; w3 M-9 3 0 28M9 3 -6 44 -8 92; *w3 M48.6 55.6 29.6 64.6; s r -20 42 40 5 1; +knot 0 44',
  'pyjama-set': '+straight-legs 22 22 .86; +short-sleeve-shirt -14 0 .86',
  'button-through-nightshirt': '+long-sleeves; +long-torso 0 0 .92; +placket; +chest-pocket 6 22; +collar',
  swimsuit:
    '*m M0 22Q9 21 9 0L13 0Q13 18 19 24Q13 44 19 58Q7 64 4 78L0 78; i M-12 28Q-7 44 -12 57Q-10 44 -12 28z; *w1.4 M17 28Q12 44 17 57',
  'belted-swimsuit':
    '*m M0 32 8 0 12 0 19 24Q13 44 19 58Q7 64 4 78L0 78; s r -16 41 32 5 1; o1.4 M-3 40H3V47H-3z',
  'short-sleeve-bodysuit': '+short-sleeves 0 1 .85; +baby-body; +crew-neck',
  'wrap-bodysuit': '+long-sleeves 0 2 .72; +baby-body; +v-neck; s1.4 M0 19 -19 40; +knot -15 36 .5',
  'sleeveless-bodysuit': '+baby-body; +crew-neck; *s1.6 M20.6 7.5Q18 16 20 24; +bear-face 0 32 .36',
  'footed-sleepsuit':
    '+long-sleeves 0 2 .74; *m M0 5 9 2 20 7Q19 30 22 52L19 86Q29 88 27 94L9 94 0 58; h r -1.6 10 3.2 46 0; +three-buttons 0 17 1.6; +crew-neck',
  'snap-front-romper':
    '+short-sleeves 0 1 .85; *m M0 5 9 2 20 7Q19 30 25 64L6 69 0 58; *s2.4 M24 64 7 68; +three-buttons 0 16; s M-8 40H8Q8 51 0 51T-8 40z; +crew-neck',
  sock: 'm M0 0H20V42Q20 48 10 56L-12 72Q-22 76 -25 68Q-26 62 -19 57L0 40z; s r -.5 0 21 7 1; s M20 38Q21 48 11 55Q7 42 20 38zM-12 72Q-22 76 -25 68Q-26 62 -19 57Q-12 62 -12 72z',
  'low-sock':
    'm M0 26H20V42Q20 48 10 56L-12 72Q-22 76 -25 68Q-26 62 -19 57L0 40z; w r -.5 24 21 5 1; s M20 38Q21 48 11 55Q7 42 20 38z',
  'sports-sock': '+sock; w r 0 12 20 3 0; w r 0 18 20 3 0',
  'ankle-socks': '+low-sock -14 -8; +low-sock; +low-sock 14 8',
  'crew-socks': '+sock -18 -6; +sock -9 -3; +sock; +sock 9 3; +sock 18 6',
  'sports-socks': '+sports-sock -22 0; +sports-sock; +sports-sock 22 0',
  'feeding-bib':
    '*m M0 26Q12 25 11 13Q10 7 1 7L1 0Q24 0 25 26L28 54Q27 74 0 74; *s M0 56 28 54Q27 74 0 74; w e 4 3.6 1.3 1.3; +bear-face 0 41 .36',
  'bandana-bib':
    '*s M0 0Q24 0 28 14L22 18Q18 7 0 7; *m M0 22Q18 22 27 11Q34 30 0 60; *u M26 19Q16 33 0 33L0 36Q18 35 26 19z',
};
