import type { Product } from '../catalogue/Product';
import { type Text, textOf } from '../data/countries';

/** Facet → what a model's name holds → the facet's value. */
const traits: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  fit: {
    'Slim|Pencil': 'Slim|ضيقة',
    'Oversized|Wide-Leg|A-Line|Kimono': 'Relaxed|واسعة',
    'Straight|Chino|Everyday Abaya|Polo|Crew-Neck': 'Regular|عادية',
  },
  sleevelength: {
    'Sleeveless|Strappy': 'Sleeveless|بلا أكمام',
    'Long-Sleeve|Jumper|Cardigan|Hoodie|Abaya|Jacket|Coat|Blazer': 'Long sleeve|كم طويل',
    'Short-Sleeve|Puff-Sleeve|T-Shirt|Polo': 'Short sleeve|كم قصير',
  },
  style: {
    'Blazer|Pencil|Embroidered|Structured|Briefcase': 'Formal|رسمي',
    'Running|Hoodie|Trainer|Backpack': 'Sporty|رياضي',
    'T-Shirt|Jeans|Cargo|Everyday|Sandals|Maxi|Wrap': 'Casual|كاجوال',
  },
  shape: { Round: 'Round|دائري', Square: 'Square|مربع', Oval: 'Oval|بيضاوي', Arch: 'Arched|مقوس' },
};

/** What a product's model says of its cut, by facet. */
export const traitsOf = ({ model }: Product): [facet: string, value: Text][] =>
  Object.entries(traits).flatMap(([facet, values]) => {
    const [, value] = Object.entries(values).find(([names]) => new RegExp(names).test(model.en)) ?? [];
    return value ? [[facet, textOf(value)] as [string, Text]] : [];
  });
