import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CatalogueLink } from './CatalogueLink';

const backgrounds = ['white', 'whitesmoke', 'lightgray', 'dimgray'];

interface Props {
  story: string;
  onBackground: (color: string) => void;
}

/** The panels at the foot of a page: they change how its stories are shown. */
export const CatalogueAddOns = ({ story, onBackground }: Props) => (
  <View style={styles.panels} dir="ltr">
    <Panel title="Backgrounds">
      {backgrounds.map((backgroundColor) => (
        <Pressable
          key={backgroundColor}
          role="button"
          aria-label={backgroundColor}
          style={[styles.swatch, { backgroundColor }]}
          onPress={() => onBackground(backgroundColor)}
        />
      ))}
    </Panel>
    <Panel title="Show in">
      <CatalogueLink text="English" story={story} lang="en" />
      <CatalogueLink text="Arabic" story={story} lang="ar" />
      <CatalogueLink text="Android" story={story} platform="android" />
      <CatalogueLink text="iOS" story={story} platform="ios" />
    </Panel>
    {story !== '' && <CatalogueLink text="All components" story="" />}
  </View>
);

const Panel = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.panel}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  panels: {
    paddingHorizontal: 20,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: 'lightgray',
    backgroundColor: 'white',
  },
  panel: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  title: { width: 92, fontSize: 12, color: 'gray' },
  swatch: { width: 28, height: 28, borderWidth: 1, borderRadius: 14, borderColor: 'gray' },
});
