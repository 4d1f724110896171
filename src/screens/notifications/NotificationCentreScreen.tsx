/*
 * Shows the inbox as one of four views: an error with a retry, the list, the empty view, or
 * nothing but the spinner. All data and actions come from useInbox; this screen formats the dates
 * and passes a tapped entry back to it. The toolbar's back arrow and the empty view's button both
 * lead to the top of the stack, while the toolbar's picture opens the push settings.
 */
import { FlatList, Image, StyleSheet } from 'react-native';
import { Touchable } from '#/components/atoms/Touchable';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { Page } from '#/components/page/Page';
import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { EmptyInbox } from './EmptyInbox';
import { NotificationCard } from './NotificationCard';
import { useInbox } from './useInbox';

/** The marketing messages that this phone has received. */
export function NotificationCentreScreen({ navigation }: ScreenProps) {
  // The order of the cases below matters. A failure hides entries that are already there, and
  // entries stay on view under the spinner during a reload. Only when there are none does
  // isLoading decide: without that check the empty view would show during the first load, before
  // anything is known.
  const { entries, hasFailed, isLoading, load, open } = useInbox(navigation);
  return (
    <Page
      header={
        <NavToolbar
          displayBackArrow
          title={I18nService.t('screenTitle:notifications')}
          onBackPress={navigation.popToTop}
          renderRight={
            <Touchable
              accessibilityRole="button"
              accessibilityLabel={I18nService.t('myAccount:notificationSettings')}
              style={styles.settings}
              onPress={() => navigation.navigate(RouteNames.homeNotificationsSettingScreen)}
            >
              <Image source={Images.notificationSetting} style={styles.settingsPicture} />
            </Touchable>
          }
        />
      }
      color={theme.colors.screenBackgroundColor}
      cover={<SpinnerOverlay visible={isLoading} />}
    >
      {hasFailed ? (
        <ErrorRetryView text={I18nService.t('common:genericError')} onPress={load} />
      ) : entries?.length ? (
        <FlatList
          data={entries}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={styles.list}
          showsVerticalScrollIndicator={false}
          renderItem={({ item }) => (
            <NotificationCard
              heading={item.heading}
              description={item.description}
              date={DateUtil.convertDateWithLocale(item.date, DateFormats.DDMMMYYYY)}
              imageSource={item.imageURL}
              isRead={item.read}
              onPress={() => open(item)}
            />
          )}
        />
      ) : (
        !isLoading && <EmptyInbox onShopPress={navigation.popToTop} />
      )}
    </Page>
  );
}

/**
 * The settings picture of 24 with a padding of 10 on both sides gives a touch area of 44 by 44.
 * The list's 14 and the card's own 16 take 30 from each side of a picture, so change them
 * together.
 */
const styles = StyleSheet.create({
  settings: { padding: 10 },
  settingsPicture: { width: 24, height: 24 },
  // With the cards' own margins this leaves the width of their pictures.
  list: { gap: 8, padding: 14 },
});
