/**
 * Where the leading and the trailing half of a banner lead. The shop's own pages name the picture's left half first
 * in both languages, and in Arabic that one trails; the headless service minds the language itself.
 */
export function bannerLinks(links: readonly string[], isArabic: boolean, isHeadless = false) {
  const [first = '', second = ''] = links;
  const isSplit = links.length > 1;
  const isSwapped = isSplit && isArabic && !isHeadless;
  return {
    type: isSplit ? ('split' as const) : ('default' as const),
    leading: isSwapped ? second : first,
    trailing: isSwapped ? first : second,
  };
}
