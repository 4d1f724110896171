import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { ProductRecommendationsComponent } from '#/components/recommendations/ProductRecommendationsComponent';
import { ConfigHelper } from '#/config/ConfigHelper';
import { useModel } from '#/features/modelSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import type { AppNavigation } from '#/navigation/AppNavigation';
import type { HomePresses } from '../home/useHomePresses';
import { BlogWebView } from './BlogWebView';
import { SocialLinks } from './SocialLinks';

interface Props {
  navigation: AppNavigation;
  presses: HomePresses;
}

/** What closes every home page: recommendations, the blog, the social networks and the way to a store. */
export const HomeFooter = memo(function HomeFooter({ navigation, presses }: Props) {
  const recommendations = useModel(RecommendationSelector.getYouMayAlsoLikeForHome);
  return (
    <>
      <ProductRecommendationsComponent
        recommendations={recommendations}
        onCmsRailPress={presses.onCmsRailPress}
        isDividerPresent={false}
        showFooterDivider={false}
        recommendationsScreenID="home"
      />
      {ConfigHelper.isBlogVisible() && <BlogWebView navigation={navigation} containerStyle={styles.blog} />}
      {ConfigHelper.isSocialLinksEnabled && (
        <SocialLinks onSocialPress={presses.onSocialPress} onLocationPress={presses.onLocationPress} />
      )}
    </>
  );
});

const styles = StyleSheet.create({ blog: { marginTop: 16 } });
