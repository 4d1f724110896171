import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { NavigationUtils } from '#/links/NavigationUtils';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { GrowingWebPage } from '../../organisms/GrowingWebPage';
import { embeddedPage } from './embeddedPage';
import { htmlBlockLink } from './htmlBlockLink';

interface Props {
  htmlString: string;
  navigation: AppNavigation;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Marketing HTML inside a content page. It stays as it is: every link opens a screen. */
export function HtmlContentBlock({ htmlString, navigation, containerStyle }: Props) {
  const dispatch = useDispatch();
  const follow = (address: string) => {
    const { target, tracked } = htmlBlockLink(address, NavigationUtils.isOwn(address));
    NavigationUtils.navigate(new NavigationNode(false, 'GENERAL', target), navigation);
    dispatch(AnalyticsActions.trackEvent(tracked));
    dispatch(RecommendationActions.sendABTestEvent({ eventName: 'Banner CTA' }));
    return false;
  };
  return (
    <GrowingWebPage
      source={embeddedPage.around(htmlString)}
      script={embeddedPage.cleanUp}
      canLoad={follow}
      style={containerStyle}
    />
  );
}
