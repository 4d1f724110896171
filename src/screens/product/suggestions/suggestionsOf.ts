import { AlgoliaConstants } from '#/events/AlgoliaConstants';
import { I18nService } from '#/i18n/I18nService';
import { isolated } from '#/i18n/isolated';

const { t } = I18nService;
const Link = AlgoliaConstants;

export interface Suggestion {
  readonly title: string;
  readonly link: string;
  readonly eventName: string;
}

export interface SuggestionFacts {
  readonly category?: { readonly name: string; readonly url: string };
  readonly colour: string;
  readonly size: string;
  /** Only where the shop offers a search by brand. */
  readonly brand?: string;
  readonly language: string;
  readonly isRTL: boolean;
}

/** /women/clothing/dresses/c/women-clothing-dresses lies in "clothing", /c/women-clothing. Throws on a garbled link. */
function parentOf(url: string): Suggestion | undefined {
  const [path = '', code = ''] = url.split(Link.CATEGORY_PATH);
  const title = decodeURIComponent(path.split(Link.CATEGORY_SEPARATOR).at(-2) ?? '');
  const parentCode = code.split(Link.CATEGORY_NAME_SEPARATOR).slice(0, -1).join(Link.CATEGORY_NAME_SEPARATOR);
  if (!title || !parentCode) return undefined;
  return {
    title,
    link: Link.CATEGORY_PATH + decodeURIComponent(parentCode),
    eventName: 'Current Category -1 Click',
  };
}

/** The related searches in their order; nothing when the category's link cannot be read. */
export function suggestionsOf({
  category,
  colour,
  size,
  brand,
  language,
  isRTL,
}: SuggestionFacts): Suggestion[] | undefined {
  const { name = '', url = '' } = category ?? {};
  let parent: Suggestion | undefined;
  try {
    parent = parentOf(url);
  } catch {
    return undefined;
  }
  if (!name || !url) return parent ? [parent] : [];

  const ofSize = `${t('discovery:size_suggestion')} ${isolated(size)}`;
  const inLanguage = (value: string) => language + Link.QUERY_ASSIGNMENT + encodeURIComponent(value);
  return [
    parent,
    { title: name, link: url, eventName: 'Current Category Click' },
    colour !== '' &&
      !url.toLowerCase().includes(Link.CATEGORY_MAKEUP) && {
        title: t('discovery:category_by_colour', { category: name, colour }),
        link: url + Link.QUERY_COLOR + inLanguage(colour),
        eventName: 'Current Category + Colour Click',
      },
    size !== '' && {
      title: isRTL ? `${name} ${ofSize}` : `${ofSize} ${name}`,
      link: url + Link.QUERY_SIZE + encodeURIComponent(size),
      eventName: 'Current Category + Size Click',
    },
    !!brand && {
      title: t('discovery:category_from_brand', { category: name, brandname: brand }),
      link: url + Link.QUERY_MANUFACTURER + inLanguage(brand),
      eventName: 'Current Category + Brand Click',
    },
  ].flatMap((chip) => chip || []);
}
