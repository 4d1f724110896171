import { useEffect, useState } from 'react';
import { I18nextProvider } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { ToastHost } from '#/components/alerts/ToastHost';
import { type StoryGroup, StoryHeading } from '#/components/stories/StoryGroup';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { layoutDirection } from '#/platform/look/direction';
import { loadFonts } from '#/platform/look/loadFonts';
import type { StoryRequest } from '#/platform/settings/storyRequest';
import { DialogHost } from '#/platform/views/dialog';
import { GestureRoot } from '#/platform/views/GestureRoot';
import { ThemeContextProvider } from '#/theme/ThemeContextProvider';
import { logger } from '#/utils/logger';
import { CatalogueAddOns } from './CatalogueAddOns';
import { CatalogueLink } from './CatalogueLink';
import { StoryContainer } from './StoryContainer';
import { stories } from './stories';

interface Props {
  readonly request: StoryRequest;
  readonly store: Store;
}

/** A storefront's own settings with the asked theme: what a story is drawn with. */
function prepare({ theme }: StoryRequest): void {
  const { country } = ConfigHelper.getDefaultLocale();
  const settings = ConfigHelper.getFallbackData(country, ConfigHelper.getConcept());
  logger.setDebugMode(true);
  ConfigHelper.setCountryCode(country);
  ConfigHelper.setLanguage(I18nService.isRTL ? 'ar' : 'en');
  ConfigHelper.config = theme ? { ...settings, theme: { ...settings.theme, themeName: theme } } : settings;
}

/** The shared components, one group at a time, with sample data. */
export function ComponentCatalogueRoot({ request, store }: Props) {
  const [backgroundColor, setBackground] = useState('white');
  const [isPrepared, setPrepared] = useState(false);
  useEffect(() => {
    prepare(request);
    loadFonts().then(() => setPrepared(true));
  }, [request]);

  if (!isPrepared) return null;
  const group = Object.hasOwn(stories, request.story) ? stories[request.story] : undefined;
  return (
    <I18nextProvider i18n={I18nService.instance}>
      <Provider store={store}>
        <ThemeContextProvider>
          <GestureRoot style={styles.page}>
            <SafeAreaProvider>
              <View style={styles.page} dir={layoutDirection()}>
                <ScrollView contentContainerStyle={[styles.content, { backgroundColor }]}>
                  {group ? <Group group={group} /> : <List />}
                  <CatalogueAddOns story={request.story} onBackground={setBackground} />
                </ScrollView>
                <ToastHost />
                <DialogHost />
              </View>
            </SafeAreaProvider>
          </GestureRoot>
        </ThemeContextProvider>
      </Provider>
    </I18nextProvider>
  );
}

const Group = ({ group }: { group: StoryGroup }) =>
  Object.entries(group.stories).map(([name, story]) => (
    <View key={name} style={styles.content} aria-label={`story ${name}`}>
      <StoryContainer story={story} />
    </View>
  ));

const List = () => (
  <View style={styles.list}>
    <StoryHeading text="Components" />
    {Object.entries(stories).map(([name, { title }]) => (
      <CatalogueLink key={name} text={title} story={name} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { flexGrow: 1 },
  list: { paddingHorizontal: 20 },
});
