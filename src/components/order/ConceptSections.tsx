import { type ComponentProps, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Entries } from '#/features/cart/models/Entries';
import type { EntriesSectionList } from '#/features/cart/models/EntriesSectionList';
import { Divider } from '../atoms/Divider';
import { ConceptHeader } from '../checkout/ConceptHeader';

interface Props {
  sections: readonly EntriesSectionList[];
  logoSize?: ComponentProps<typeof ConceptHeader>['size'];
  renderRow(entry: Entries): ReactNode;
}

/** Lines under their brands' logos, with a rule after each. It stands within its screen's scroller. */
export const ConceptSections = ({ sections, logoSize, renderRow }: Props) =>
  sections.map(({ concept: { code, name, imageUrl }, data }) => (
    <View key={code}>
      <ConceptHeader code={code} name={name} imageUrl={imageUrl} size={logoSize} style={styles.header} />
      {data.map((entry, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: bundles have no number of their own
        <Fragment key={`${entry.entryNumber}-${position}`}>
          {renderRow(entry)}
          <Divider />
        </Fragment>
      ))}
    </View>
  ));

const styles = StyleSheet.create({ header: { marginTop: 16 } });
