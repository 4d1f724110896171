import { concepts } from '../data/concepts';
import { type Text, textOf } from '../data/countries';

/** Makers whose goods the shops sell beside their own. */
const makers = [
  'Marlune|مارلون',
  'Tessoro Lane|تيسورو لين',
  'Norvik & Fay|نورفيك آند فاي',
  'Casa Belmira|كازا بلميرا',
  'Ombrelia|أومبريليا',
  'Kitewell|كايتويل',
].map(textOf);

/** The brands on the labels of a shop, its own first. */
export const brandsOf = (concept: string): readonly Text[] => {
  const own = concepts[concept].name;
  const at = Object.keys(concepts).indexOf(concept) % makers.length;
  return [own, makers[at], makers[(at + 2) % makers.length], makers[(at + 3) % makers.length]];
};
