import { StyleSheet } from 'react-native';
import { LiveChatButton } from '#/components/contact/LiveChatButton';
import { SearchBar } from '#/components/molecules/SearchBar';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { NodeChildren } from './NodeChildren';

export interface DepartmentListingParams {
  readonly navigationNode: NavigationNode;
  readonly hideSearch?: boolean;
}

/** What lies below one entry of the shop's menu. */
export function DepartmentListingScreen({ navigation, route }: ScreenProps<DepartmentListingParams>) {
  const { navigationNode, hideSearch } = route.params;
  if (!navigationNode) return null;
  const title = StringUtils.withNameCapitals(navigationNode.title);
  return (
    <Page header={<BackToolbar title={title} />}>
      {PlatformUtils.isIOS() && !hideSearch && (
        <SearchBar
          editable={false}
          pointerEvents="none"
          containerStyle={styles.search}
          onViewPress={navigation.goBack}
          triggerModal={navigation.goBack}
        />
      )}
      <NodeChildren parent={navigationNode} navigation={navigation} />
      <LiveChatButton />
    </Page>
  );
}

const styles = StyleSheet.create({ search: { paddingBottom: 12, backgroundColor: theme.colors.whiteSmoke } });
