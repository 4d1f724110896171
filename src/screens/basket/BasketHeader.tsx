/*
 * Draws the basket's toolbar and the help sheet that its link opens. The title takes its count
 * from the store, while the sheet's open state lives in this component. Pressing an entry in the
 * sheet closes it and then leads to a contact page, the form for writing, or the returns policy.
 * The sheet needs both its own state and the screen being in front to be visible.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BrandLink } from '#/components/atoms/BrandLink';
import { Button } from '#/components/atoms/Button';
import { Text } from '#/components/atoms/Text';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { BottomSheet } from '#/components/organisms/BottomSheet';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartSelector } from '#/features/cart/CartSelector';
import { useTranslation } from '#/i18n/useTranslation';
import { LinkParts } from '#/links/LinkParts';
import { openWebPage } from '#/links/openWebPage';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';

const { colors } = theme;
const { testProps } = AutomationUtils;

/** The title with the count of pieces, and help. */
export const BasketHeader = memo(function BasketHeader() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const count = useSelector(CartSelector.getUnitCount);
  const [isHelpOpen, setHelpOpen] = useState(false);
  // Hides the sheet without touching `isHelpOpen`, so a sheet left open shows again when the
  // basket returns to the front.
  const isInFront = useIsInFront();

  // The icon is also the React key of its button, so two entries must not share one. `as const`
  // keeps the icons as literal types instead of plain strings.
  const help = [
    {
      icon: 'telephone',
      text: t('callUsAt') + StringUtils.getLTRUnicodeEmbededText(ConfigHelper.getCustomerCare()),
      open: () => openWebPage(navigation, LinkParts.getContactUsNavigationNode()),
    },
    { icon: 'at-mark', text: t('WriteToUs'), open: () => navigation.navigate(RouteNames.writeToUs) },
    {
      icon: 'return',
      text: t('returnsPolicy'),
      // The node is built on the press, so the link is read from the configuration at that moment.
      open: () =>
        openWebPage(
          navigation,
          LinkParts.createStaticNavigationNode(ConfigHelper.getReturnsPolicyLink(), t('returnsPolicy')),
        ),
    },
  ] as const;
  // The space and brackets belong to this part, so an empty basket leaves the bare title. With a
  // count of 3, the title is followed by a space and the translated text for 3 pieces in brackets.
  const pieces = count > 0 ? ` (${t('checkOut:pieces', { pieces: count })})` : '';

  return (
    <>
      <NavToolbar
        title={t('screenTitle:Basket') + pieces}
        displayBackArrow={false}
        renderRight={
          <BrandLink
            title={t('help')}
            maxFontSizeMultiplier={1.3}
            containerStyle={theme.viewport.isTight && styles.flush}
            onPress={() => setHelpOpen(true)}
            testIdButton="btnHelpLinkButton"
            testIdTitle="ttlHelpLinkButton"
          />
        }
      />
      <BottomSheet visible={isHelpOpen && isInFront} onClose={() => setHelpOpen(false)}>
        <View style={styles.sheet} {...testProps('modHelpModal')} accessible={false}>
          {PlatformUtils.isIOS() && <View style={styles.handle} {...testProps('viwCloseModal')} />}
          <Text type="large" textType="bold" role="heading" {...testProps('txtNeedHelp')}>
            {t('needHelp')}
          </Text>
          {help.map(({ icon, text, open }) => (
            <Button
              key={icon}
              type="link"
              icon={icon}
              iconSize={20}
              title={text}
              containerStyle={styles.entry}
              onPress={() => {
                // Without this, `isHelpOpen` would stay true and the sheet would be back as soon
                // as the shopper returned to the basket.
                setHelpOpen(false);
                open();
              }}
              testIdButton="btnHelpIconButton"
              testIdTitle="ttlHelpItemButton"
            />
          ))}
        </View>
      </BottomSheet>
    </>
  );
});

/**
 * The handle's radius of 2 is half its height of 4, which rounds its ends fully. `flush` applies
 * only in a tight viewport, where it takes all padding from the end of the help link.
 */
const styles = StyleSheet.create({
  flush: { paddingStart: 8, paddingEnd: 0 },
  sheet: { padding: theme.layout.screenPadding, gap: 8 },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: -6,
    borderRadius: 2,
    backgroundColor: colors.silver,
  },
  entry: { justifyContent: 'flex-start', gap: 8, paddingHorizontal: 0 },
});
