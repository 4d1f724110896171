import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EntriesSectionList } from '#/features/cart/models/EntriesSectionList';
import { Text } from '../atoms/Text';
import { AssemblyInfoView } from '../delivery/AssemblyInfoView';
import { ResheduleVprtMessageView } from '../delivery/ResheduleVprtMessageView';
import { ConceptSections } from './ConceptSections';
import { OrderEntryRow } from './OrderEntryRow';

interface Props {
  entries: readonly EntriesSectionList[];
  title: string;
  isReschedule?: boolean;
  rescheduleTitle?: string;
  rescheduleDetail?: string;
  isSelfAssembly?: boolean;
  selfAssemblyMessage?: string;
}

/** What is about to be ordered, to be read only. The margins at its sides are its screen's. */
export const OrderEntriesByConceptList = memo(function OrderEntriesByConceptList(props: Props) {
  const { entries, title, rescheduleTitle, rescheduleDetail, selfAssemblyMessage } = props;
  if (entries.length === 0) return null;
  return (
    <View>
      <View style={styles.head}>
        <Text type="large" textType="bold" role="heading">
          {title}
        </Text>
        {props.isReschedule && !!rescheduleTitle && !!rescheduleDetail && (
          <ResheduleVprtMessageView
            layoutType="inline"
            titleMessage={rescheduleTitle}
            message={rescheduleDetail}
          />
        )}
        {props.isSelfAssembly && <AssemblyInfoView message={selfAssemblyMessage ?? ''} />}
      </View>
      <ConceptSections sections={entries} renderRow={(entry) => <OrderEntryRow entry={entry} />} />
    </View>
  );
});

const styles = StyleSheet.create({ head: { gap: 12 } });
