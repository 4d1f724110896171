import { StyleSheet } from 'react-native';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { ParamsOf } from '#/navigation/ScreenParams';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { PageScroller } from '../PageScroller';
import { NavigationSectionList } from './NavigationSectionList';

/** The rest of the shop's menu. */
export function MoreScreen({ navigation, route }: ScreenProps<ParamsOf<'MoreScreen'>>) {
  const entries = route.params.navigationNode?.childNodes ?? [];
  if (entries.length === 0) return null;
  const title = I18nService.t('screenTitle:more');
  return (
    <Page header={<BackToolbar title={title} />}>
      <PageScroller {...AutomationUtils.testProps('moreList')} accessible={false}>
        <NavigationSectionList
          nodes={entries.map(asSection)}
          navigation={navigation}
          itemTestID="more"
          sectionFooterStyles={styles.footer}
          showDisclosureIndicator
        />
      </PageScroller>
    </Page>
  );
}

/** An entry without children of its own would be a section without rows: it is its own row. */
const asSection = (entry: NavigationNode): NavigationNode =>
  entry.childNodes.length > 0 ? entry : Object.assign(new NavigationNode(), entry, { childNodes: [entry] });

const styles = StyleSheet.create({ footer: { borderTopWidth: 0 } });
