/*
 * Maps the product's properties, building most of the table from a list of names and writing out
 * those whose keys follow no common pattern. A plain name is lower-cased to find its key, so
 * colorVariantCodeImage is read from "colorvariantcodeimage". The badge names come from
 * badgeAttributes, which keeps the table in step with what badgeRecord asks for.
 */
import { model, texts } from '#/utils/model';
import { fieldsNamed } from './fieldsNamed';
import { badgeAttributes, badgeRecord } from './railRecord';

/** Their keys are their names in lower case. */
const plainNames = [
  ...([
    'brand',
    'categories',
    'code',
    'colorVariantCodeImage',
    'concept',
    'employeePrice',
    'wasPrice',
  ] as const),
  ...(['approvalStatus', 'colors', 'conceptDelivery', 'descripton', 'inStock', 'mailPrice', 'name'] as const),
  ...(['showMoreColor', 'sizeNumeric', 'sizeVariantsCodeSizeStock'] as const),
  ...badgeAttributes.flatMap((attribute) => [`badge${attribute}1`, `badge${attribute}2`] as const),
];

/** What the rails service knows of a product: every value is a list of texts. */
export class RecommendationProperties extends model('RecommendationProperties', {
  ...fieldsNamed(plainNames, (name) => texts(name.toLowerCase())),
  conceptEn: texts('concept_en'),
  conceptAr: texts('concept_ar'),
  descriptionEn: texts('description_en'),
  descriptionAr: texts('description_ar'),
  dynamicCategories0: texts('dyn_categories_0'),
  dynamicCategories1: texts('dyn_categories_1'),
  dynamicCategories2: texts('dyn_categories_2'),
  dynamicCategories3: texts('dyn_categories_3'),
  galleryImages: texts('gallaryimages'),
  nameEn: texts('name_en'),
  nameAr: texts('name_ar'),
  relativeUrl: texts('relative_url'),
  urlEn: texts('url_en'),
  urlAr: texts('url_ar'),
}) {
  get badge1() {
    return this.badge(1);
  }
  get badge2() {
    return this.badge(2);
  }
  /** Without a code there is none. */
  private badge(n: 1 | 2) {
    // Only an empty code list means no badge. A badge with a code but no title still counts, with
    // a default text for each attribute that is absent.
    if (this[`badgeCode${n}`].length === 0) return null;
    return badgeRecord((attribute) => this[`badge${attribute}${n}`][0] ?? '');
  }
}
