import isEqual from 'fast-deep-equal';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CMSComponent } from '#/features/home/models/CMSComponent';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { ContentLayout } from '#/theme/layouts/LayoutTable';
import { theme } from '#/theme/theme';
import { bannersOf } from '../banners/bannersOf';
import { type BannerHost, CmsBannerBlock } from '../banners/CmsBannerBlock';
import { CmsPlainHeader } from './CmsPlainHeader';

interface Props extends BannerHost {
  trendingListData: CMSComponent;
  componentTheme?: ContentLayout;
  containerStyle?: StyleProp<ViewStyle>;
  onLinkPress?: (url: string) => void;
  isDeptEnabledAmplience?: boolean;
}

function SingleImage({ trendingListData, componentTheme: _, containerStyle, onLinkPress, ...host }: Props) {
  const [banner] = bannersOf(trendingListData);
  return (
    <View style={containerStyle} {...AutomationUtils.testProps('viwTrending')} accessible={false}>
      <CmsPlainHeader component={trendingListData} onLinkPress={onLinkPress} />
      <View style={styles.picture} {...AutomationUtils.testProps('viwTrendingImage')} accessible={false}>
        {banner && (
          <View {...AutomationUtils.testProps('sImage')} accessible={false}>
            <CmsBannerBlock {...host} cmsComponent={banner} />
          </View>
        )}
      </View>
    </View>
  );
}

/** A header over a single banner. Only new content draws it again. */
export const CmsSingleImageLayout = memo(SingleImage, (before, after) =>
  isEqual(before.trendingListData, after.trendingListData),
);

const styles = StyleSheet.create({ picture: { marginHorizontal: theme.layout.screenPadding } });
