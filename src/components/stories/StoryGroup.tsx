import type { ComponentType, ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { textStart } from '#/platform/look/mirror';

/**
 * A component's page in the catalogue. Beside `Button.tsx` lies `Button.stories.tsx`, which exports one as
 * `group`; `src/devtools/catalogue/stories.ts` lists it.
 */
export interface StoryGroup {
  readonly title: string;
  // biome-ignore lint/suspicious/noExplicitAny: a story gives its component whatever that takes
  readonly component: ComponentType<any>;
  /** The drawings by name, in the order in which they stand on the page. */
  readonly stories: Readonly<Record<string, () => ReactElement>>;
}

/** A bold heading over a thin rule. */
export const StoryHeading = ({ text }: { text: string }) => (
  <View style={styles.heading}>
    <Text style={styles.headingText}>{text}</Text>
  </View>
);

/** The usual story: a heading, and one sample under it. */
export const headed = (heading: string, draw: () => ReactElement) => () => (
  <>
    <StoryHeading text={heading} />
    {draw()}
  </>
);

/** Small grey text above a sample. */
export const StoryLabel = ({ text }: { text: string }) => <Text style={styles.label}>{text}</Text>;

const styles = StyleSheet.create({
  heading: { marginTop: 16, marginBottom: 8, borderBottomWidth: 1, borderColor: 'lightgray' },
  headingText: { ...textStart, fontSize: 20, fontWeight: 'bold', paddingBottom: 4 },
  label: { ...textStart, marginTop: 8, marginBottom: 4, fontSize: 12, color: 'gray' },
});
