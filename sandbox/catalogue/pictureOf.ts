import type { Text } from '../data/countries';

/** Each model has a drawing of its name: "Dinner Set, 12 Pieces" is "dinner-set". */
export const pictureOf = ({ en }: Text): string => en.split(',')[0].toLowerCase().replaceAll(' ', '-');
