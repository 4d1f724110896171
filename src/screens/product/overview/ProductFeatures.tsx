import isEqual from 'fast-deep-equal/react';
import { memo, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import type { FeatureModule } from '#/models/FeatureModule';
import { isAppActive, watchAppState } from '#/platform/device/appState';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { WebPage } from '#/platform/views/WebPage';
import { theme } from '#/theme/theme';
import { SectionHeading } from '../parts/SectionHeading';

const { colors, layout, viewport } = theme;
const mediaSize = { width: viewport.width, height: 180 };

/** The product's story in pictures and films. */
export const ProductFeatures = memo(function ProductFeatures({
  feature,
}: {
  feature: readonly FeatureModule[];
}) {
  const isActive = useSyncExternalStore(watchAppState, isAppActive);
  const isInFront = useIsInFront();
  return (
    <View style={styles.section}>
      <SectionHeading testId="txtFeatures">{I18nService.t('discovery:features')}</SectionHeading>
      {feature.map(({ code, title, description, video, videoURL, mobileImage }) => (
        <View key={code} style={styles.feature}>
          {title !== '' && (
            <Text type="regular" textType="medium" {...AutomationUtils.testProps('txtFeatureTitle')}>
              {title}
            </Text>
          )}
          {description !== '' && (
            <Text
              type="small"
              style={styles.description}
              {...AutomationUtils.testProps('txtFeatureDescription')}
            >
              {description}
            </Text>
          )}
          {!video && mobileImage !== '' && (
            <Image source={{ uri: mobileImage }} resizeMode="contain" style={styles.media} {...mediaSize} />
          )}
          {video && (
            <View style={[styles.media, mediaSize]}>
              {/* Only taking its page away silences a film when the app or the screen is left. */}
              {isActive && isInFront && (
                <WebPage
                  isPlayer
                  baseUrl={ConfigHelper.getHtmlDomainName()}
                  source={{ uri: `${videoURL}?controls=0&showinfo=0` }}
                  style={styles.film}
                />
              )}
            </View>
          )}
        </View>
      ))}
      <Divider />
    </View>
  );
}, isEqual);

const styles = StyleSheet.create({
  section: { paddingHorizontal: layout.screenPadding },
  feature: { marginBottom: 16 },
  description: { color: colors.gray },
  // Android's web view can crash inside a moving screen while it is fully opaque.
  film: { opacity: 0.99 },
  media: { alignSelf: 'center', marginTop: 8 },
});
