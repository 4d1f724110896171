import { type Text, textOf } from '../data/countries';
import { descriptions } from './descriptions';
import type { Found } from './findProduct';
import { onItsOwn } from './onItsOwn';
import { prints } from './prints';
import { random } from './random';

const labels: Readonly<Record<string, string>> = {
  age: 'Age|العمر',
  assembly: 'Assembly|التركيب',
  bulb: 'Bulb|اللمبة',
  capacity: 'Capacity|السعة',
  color: 'Colour|اللون',
  contents: 'Contents|المحتويات',
  fastening: 'Fastening|الإغلاق',
  features: 'Features|المزايا',
  filling: 'Filling|الحشوة',
  finish: 'Finish|اللمسة النهائية',
  fit: 'Fit|القصة',
  heel: 'Heel|الكعب',
  height: 'Height|الارتفاع',
  ingredient: 'Key ingredient|المكوّن الرئيسي',
  lasts: 'Burn time|مدة الاحتراق',
  length: 'Length|الطول',
  lining: 'Lining|البطانة',
  load: 'Maximum load|أقصى حمولة',
  material: 'Material|الخامة',
  neck: 'Neck|الياقة',
  notes: 'Notes|النفحات',
  origin: 'Made in|بلد الصنع',
  packaging: 'Packaging|التغليف',
  pattern: 'Pattern|النقشة',
  pockets: 'Pockets|الجيوب',
  power: 'Power|الطاقة',
  protection: 'Sun protection|الحماية من الشمس',
  scent: 'Scent|الرائحة',
  serves: 'Serves|يكفي',
  size: 'Size|المقاس',
  skills: 'Develops|ينمّي',
  sole: 'Sole|النعل',
  style: 'Style|الطراز',
  suits: 'Suitable for|الاستخدام',
  thickness: 'Thickness|السماكة',
  type: 'Type|النوع',
  waist: 'Waist|الخصر',
  warranty: 'Warranty|الضمان',
  wear: 'Lasts|الثبات',
  weave: 'Weave|النسيج',
  weight: 'Weight|الوزن',
};

/** How to look after goods, by their makes. */
const advice: readonly (readonly [makes: RegExp, text: string])[] = [
  [
    /^(cloth|shirting|twill|linen|jersey|denim|towelling|plush)$/,
    'Machine wash at 30°C with similar colours.|يُنصح بالغسل في الغسالة على 30 درجة مع ألوان مشابهة.',
  ],
  [/^(flowing|knit|swim)$/, 'Wash by hand and dry in the shade.|يُنصح بالغسل اليدوي والتجفيف في الظل.'],
  [/^(outer|silk)$/, 'Dry clean only.|تنظيف جاف فقط.'],
  [
    /^(upholstery|woven)$/,
    'Vacuum gently and blot spills at once.|يُنصح بالكنس برفق وتجفيف السوائل فور انسكابها.',
  ],
  [/^(finish|lashes|care)$/, 'Use within 12 months of opening.|يُستخدم خلال 12 شهرًا من الفتح.'],
  [/^scent$/, 'Store away from heat and direct sun.|يُحفظ بعيدًا عن الحرارة وأشعة الشمس.'],
  [/^plated$/, 'Keep away from water and perfume.|يُنصح بتجنب الماء والعطور.'],
  [
    /^(cookware|crystal|flask|baby|bristle)$/,
    'Wash in warm, soapy water.|يُنصح بالغسل بالماء الدافئ والصابون.',
  ],
  [/^(paper|stationery|household)$/, 'Store in a dry place.|يُحفظ في مكان جاف.'],
];
const usualAdvice = 'Clean with a soft, damp cloth.|يكفي للتنظيف قطعة قماش ناعمة ورطبة.';

const origins = ['Türkiye|تركيا', 'India|الهند', 'Portugal|البرتغال', 'Egypt|مصر', 'Vietnam|فيتنام'];

/** Not every make names a material. */
const makeLabels: Readonly<Record<string, string>> = { scent: 'scent', care: 'ingredient', finish: 'finish' };
const madeOf = /^من /;

/** The prose of a product's page and its table of attributes. */
export function detailsOf({ product, variant }: Pick<Found, 'product' | 'variant'>) {
  const { kind, model, material, print, maker } = product;
  const [prose, ...facts] = descriptions[kind.code].split('; ');
  const story = textOf(prose);
  const care = textOf(advice.find(([makes]) => makes.test(kind.make))?.[1] ?? usualAdvice);
  const attribute = (code: string, value: Text) => ({ code, name: textOf(labels[code]), value });
  const benefits = facts.map((fact) => {
    const [code, ...words] = fact.split(' ');
    return attribute(code, textOf(words.join(' ')));
  });
  return {
    summary: story,
    benefits,
    description: { en: `${story.en} ${care.en}`, ar: `${story.ar} ${care.ar}` },
    attributes: [
      attribute('type', model),
      attribute(
        madeOf.test(material.ar) ? 'material' : (makeLabels[kind.make] ?? 'style'),
        onItsOwn(material),
      ),
      attribute('color', variant.color.name),
      ...(print ? [attribute('pattern', onItsOwn(prints[print]))] : []),
      ...benefits,
      attribute('origin', textOf(random(maker.en + kind.code).pick(origins))),
    ],
  };
}
