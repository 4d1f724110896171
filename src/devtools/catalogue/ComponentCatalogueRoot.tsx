import { useEffect, useState } from 'react';
import { I18nextProvider } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { ToastHost } from '#/components/alerts/ToastHost';
import type { StoryGroup } from '#/components/stories/StoryGroup';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { layoutDirection } from '#/platform/look/direction';
import { loadFonts } from '#/platform/look/loadFonts';
import type { StoryRequest } from '#/platform/settings/storyRequest';
import { DialogHost } from '#/platform/views/dialog';
import { GestureRoot } from '#/platform/views/GestureRoot';
import { ThemeContextProvider } from '#/theme/ThemeContextProvider';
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
  ConfigHelper.setCountryCode(country);
  ConfigHelper.setLanguage(I18nService.isRTL ? 'ar' : 'en');
  ConfigHelper.config = theme ? { ...settings, theme: { ...settings.theme, themeName: theme } } : settings;
}

/** The shared components, one group at a time, with sample data. */
export function ComponentCatalogueRoot({ request, store }: Props) {
  const [group, setGroup] = useState<StoryGroup>();
  const [isPrepared, setPrepared] = useState(false);
  useEffect(() => {
    prepare(request);
    loadFonts().then(() => setPrepared(true));
    stories[request.story]?.().then((module) => setGroup(module.group));
  }, [request]);

  if (!isPrepared) return null;
  return (
    <I18nextProvider i18n={I18nService.instance}>
      <Provider store={store}>
        <ThemeContextProvider>
          <GestureRoot style={styles.page}>
            <SafeAreaProvider>
              <View style={styles.page} dir={layoutDirection()}>
                <ScrollView contentContainerStyle={styles.content}>
                  {group ? <Group group={group} /> : <List />}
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
    <View key={name} aria-label={`story ${name}`}>
      <StoryContainer story={story} />
    </View>
  ));

const List = () =>
  Object.keys(stories).map((name) => (
    <Text key={name} style={styles.entry} {...{ href: `/?story=${name}` }}>
      {name}
    </Text>
  ));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { flexGrow: 1 },
  entry: { padding: 12, color: 'blue' },
});
