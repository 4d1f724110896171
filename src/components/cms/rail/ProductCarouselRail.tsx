import { type ComponentProps, useEffect, useReducer, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { ask } from '#/features/ask';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import type { CMSProductRail } from '#/models/CMSProductRail';
import { watchAppState } from '#/platform/device/appState';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { ThemeService } from '#/theme/ThemeService';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Button } from '../../atoms/Button';
import { Divider } from '../../atoms/Divider';
import { HorizontalList } from '../../atoms/HorizontalList';
import { Text } from '../../atoms/Text';
import type { TextWeight } from '../../atoms/useTextAtom';
import { useSingleRun } from '../../hooks/useSingleRun';
import { useStableCallback } from '../../hooks/useStableCallback';
import { CMSDivider } from '../../molecules/CMSDivider';
import { SpinnerOverlay } from '../../organisms/SpinnerOverlay';
import { Badge } from '../../product/Badge';
import { ProductCarousalTimer } from './ProductCarousalTimer';
import { ProductRailTile, type ToggleLike } from './ProductRailTile';
import { RailTimer } from './RailTimer';
import { railTiles } from './railTiles';

const { colors, layout } = theme;
const phone = PlatformUtils.isIOS() ? 'iOS' : 'Android';

export interface ProductListData {
  readonly products: readonly CMSProductRail[];
  readonly title: string;
  readonly link?: { readonly url: string; readonly linkName: string };
  readonly componentId?: string;
  readonly listStyle?: StyleProp<ViewStyle>;
  readonly headingStyle?: StyleProp<TextStyle>;
  readonly isBuyAgain?: boolean;
}

export interface RailButton {
  readonly title: string;
  readonly onPress: () => void;
  /** Shown only when the rail has a link with a name. */
  readonly evaluateButton?: boolean;
  readonly titleStyle?: StyleProp<TextStyle>;
  readonly buttonStyle?: StyleProp<ViewStyle>;
}

interface HeaderProps {
  productListData: ProductListData;
  buttonRight?: RailButton;
  badge?: {
    readonly title: string;
    readonly color: string;
    readonly badgeStyle?: ComponentProps<typeof Badge>['badgeStyle'];
    readonly textType?: TextWeight;
  };
}

interface Props extends HeaderProps {
  onPress?: (code: string, name: string, url: string) => void;
  timer?: RailTimer;
  trackTimerRail?: (title: string, isRailClick: boolean) => void;
  /** Tiles per screen width. */
  rowDimension?: number;
  isRecommendationRail?: boolean;
  /** A button under each tile, which loads the product and then calls `onRailClicked`. */
  isRecommendationCartEnabled?: boolean;
  recAddToBasketTitle?: string;
  onRailClicked?: () => void;
  recommendationsScreenID?: string;
  showCarousalHeader?: boolean;
  showFooterDivider?: boolean;
  /** Of the slot on its page. */
  index?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** With it the tiles have hearts. It must keep its identity. */
  toggleLike?: ToggleLike;
}

/** A longer wait would be over at once. */
const longestWait = 2 ** 31 - 1;

/** How the rail's sale stands. When it begins, the rail is drawn anew. */
function useSale(timer: RailTimer | undefined) {
  const [, redraw] = useReducer((turn: number) => turn + 1, 0);
  const sale = RailTimer.stateAt(Date.now(), timer);
  const start = timer?.timerStartTime ?? 0;
  // Each draw waits anew, as a wait may end before the sale begins.
  useEffect(() => {
    if (sale !== 'ahead') return;
    const wait = setTimeout(redraw, Math.min(start - Date.now(), longestWait));
    // Android's timers stand still while the phone sleeps.
    const unwatch = watchAppState((state) => state === 'active' && redraw());
    return () => {
      clearTimeout(wait);
      unwatch();
    };
  });
  return sale;
}

/** A row of products under a heading. A flash sale's counts down, and goes when the sale ends. */
export function ProductCarouselRail({
  showCarousalHeader = true,
  showFooterDivider = true,
  ...props
}: Props) {
  const { productListData, timer } = props;
  const { products, title, componentId, listStyle, isBuyAgain } = productListData;
  const dispatch = useDispatch();
  const [showRail, setShowRail] = useState(true);
  const sale = useSale(timer);
  const isFlashSale = sale === 'running';

  const open = useStableCallback((product: CMSProductRail, position: number) => {
    props.onPress?.(product.code, product.name, product.url);
    const fromComponentID = componentId || railTiles.trackedId(title, props.recommendationsScreenID);
    dispatch(AnalyticsActions.trackProductClicked({ product, position, fromComponentID }));
    if (isFlashSale) props.trackTimerRail?.(title, true);
  });
  const addition = useSingleRun(async ({ code }: CMSProductRail) => {
    const isLoaded = await ask<boolean>(dispatch, (give) =>
      RecommendationActions.getRecProductVariantDetails({
        code,
        callBack: () => give(true),
        onFailed: () => give(false),
      }),
    );
    if (isLoaded) props.onRailClicked?.();
  });

  if (!showRail || sale === 'ahead' || sale === 'expired') return null;
  const shape = railTiles.shape({
    isVorn: ConfigHelper.isConceptVorn(),
    isRecommendationRail: props.isRecommendationRail,
    rowDimension: props.rowDimension,
    themeSide: ThemeService.componentStyle('carouselImageSize'),
  });
  const spacing = ThemeService.componentStyle(
    `${isFlashSale ? 'contentContainerFlashRail' : 'railsContentContainer'}${phone}`,
  );
  return (
    <>
      <View
        style={isFlashSale ? styles.flashSale : props.containerStyle}
        {...AutomationUtils.testProps('fProductCarousel')}
        accessible={false}
      >
        {isFlashSale && <Divider />}
        {showCarousalHeader && <Header {...props} />}
        {isFlashSale && timer && (
          <ProductCarousalTimer timer={timer} triggerHideRailCallback={() => setShowRail(false)} />
        )}
        <HorizontalList
          data={products}
          keyExtractor={({ code }, position) => `${code}-${position}`}
          renderItem={({ item, index }) => (
            <ProductRailTile
              product={item}
              position={index}
              shape={shape}
              isBuyAgain={isBuyAgain}
              isRecommended={props.isRecommendationRail}
              addToBasketTitle={
                props.isRecommendationCartEnabled ? (props.recAddToBasketTitle ?? '') : undefined
              }
              onPress={open}
              onAddToBasket={addition.run}
              toggleLike={props.toggleLike}
            />
          )}
          ItemSeparatorComponent={Separator}
          contentContainerStyle={[spacing, listStyle]}
          initialNumToRender={8}
          maxToRenderPerBatch={2}
        />
        <SpinnerOverlay visible={addition.isBusy} />
      </View>
      {showFooterDivider && (isFlashSale ? <Divider /> : <CMSDivider index={props.index ?? -1} />)}
    </>
  );
}

const Separator = () => <View style={ThemeService.componentStyle(`railsSeparator${phone}`)} />;

function Header({ productListData: { title, link, headingStyle }, badge, buttonRight }: HeaderProps) {
  const hasButton = buttonRight && (!buttonRight.evaluateButton || !!(link?.url && link.linkName));
  return (
    <View style={styles.header}>
      <View style={styles.heading}>
        <Text
          type="large"
          textType="bold"
          accessibilityRole="header"
          style={[styles.title, headingStyle]}
          {...AutomationUtils.testProps('tProductTitle')}
        >
          {title}
        </Text>
        {badge && (
          <Badge
            title={badge.title}
            badgeColor={badge.color}
            textColor={theme.colors.white}
            badgeStyle={[styles.badge, badge.badgeStyle]}
            textType={badge.textType}
          />
        )}
      </View>
      {hasButton && (
        <Button
          type="link"
          size="small"
          textType="bold"
          title={buttonRight.title}
          titleStyle={[styles.link, buttonRight.titleStyle]}
          containerStyle={[styles.button, buttonRight.buttonStyle]}
          testIdTitle="txtTitleButton"
          testIdButton="btnTitleButton"
          onPress={buttonRight.onPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  flashSale: { marginTop: 24, backgroundColor: colors.lightCream },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: layout.homeLayoutVerticalMargin,
    paddingHorizontal: layout.screenPadding,
  },
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  badge: { position: 'relative', margin: 0 },
  button: { paddingHorizontal: 0, paddingVertical: 0 },
  link: { fontSize: 16, color: colors.primaryColor },
});
