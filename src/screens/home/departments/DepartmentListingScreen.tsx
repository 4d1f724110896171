import { StyleSheet } from 'react-native';
import { LiveChatButton } from '#/components/contact/LiveChatButton';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { SearchBar } from '#/components/molecules/SearchBar';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { BrowsePage } from '../BrowsePage';
import { NodeChildren } from './NodeChildren';

interface Params {
  navigationNode: NavigationNode;
  hideSearch: boolean;
}

/** What lies below one entry of the shop's menu. */
export function DepartmentListingScreen({ navigation, route }: ScreenProps<Params>) {
  const { navigationNode, hideSearch } = route.params;
  if (!navigationNode) return null;
  const title = StringUtils.toTitleCase(navigationNode.title);
  return (
    <BrowsePage header={<NavToolbar displayBackArrow title={title} onBackPress={navigation.goBack} />}>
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
    </BrowsePage>
  );
}

const styles = StyleSheet.create({ search: { paddingBottom: 12, backgroundColor: theme.colors.whiteSmoke } });
