import { StyleSheet, Text } from 'react-native';
import { platformOS } from '#/platform/device/platformOS';
import { layoutDirection } from '#/platform/look/direction';
import { textStart } from '#/platform/look/mirror';
import { storyRequest } from '#/platform/settings/storyRequest';

interface Props {
  text: string;
  story: string;
  lang?: string;
  platform?: string;
}

/** Leads to a page of the catalogue. What it does not name stays as it is. */
export function CatalogueLink({
  text,
  story,
  lang = layoutDirection() === 'rtl' ? 'ar' : 'en',
  platform = platformOS(),
}: Props) {
  const theme = storyRequest()?.theme;
  const query = new URLSearchParams({ story, lang, platform, ...(theme && { theme }) });
  return (
    <Text style={styles.link} {...{ href: `/?${query}` }}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { ...textStart, paddingVertical: 12, color: 'royalblue' } });
