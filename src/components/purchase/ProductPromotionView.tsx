/*
 * Picks one promotion from the list and hands its description, mostly with a browse action, to one
 * of three looks. `ProductPromotionView` makes all the decisions: which promotion, which address,
 * which look. `Framed`, `Compact` and `Wide` only draw the `Offer` they are given.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { PromotionTrackingType } from '#/events/PromotionTrackingType';
import { SearchUtils } from '#/features/search/SearchUtils';
import { I18nService } from '#/i18n/I18nService';
import type { PotentialPromotion } from '#/models/PotentialPromotion';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { Divider } from '../atoms/Divider';
import { Text } from '../atoms/Text';
import { Touchable } from '../atoms/Touchable';

const { colors } = theme;
/**
 * This function and `testProps` are taken off their objects and called bare, so neither can rely
 * on `this`.
 */
const { t } = I18nService;
const { testProps } = AutomationUtils;

interface Props {
  /**
   * When it is empty, or none of its promotions has `showPromotion` set, nothing is drawn.
   */
  data: readonly PotentialPromotion[];
  /**
   * When it is left out, the browse links are still drawn but a press does nothing.
   */
  onPressBrowse?: (url: string, type: string) => void;
  /** The framed look of the experiment. */
  isVariant?: boolean;
  /** In the add-to-basket sheet nothing leads away. */
  isShowAddToBasketModalUI?: boolean;
}

interface Offer {
  description: string;
  /**
   * `Compact` leaves out its link when this is missing; `Framed` and `Wide` draw theirs
   * regardless.
   */
  browse?: () => void;
}

/** The last of a product's promotions that is worth telling. */
export function ProductPromotionView({ data, onPressBrowse, isVariant, isShowAddToBasketModalUI }: Props) {
  // The order of the list decides: if only the first two of three promotions may be shown, the
  // second is taken.
  const promotion = data.filter(({ showPromotion }) => showPromotion).at(-1);
  if (!promotion) return null;
  const { description, browseUrl, title } = promotion;
  // The address is put together at the press, not while drawing. `||` makes an empty `browseUrl`
  // count as missing too, and the search address made from the title takes its place.
  const browse = () =>
    onPressBrowse?.(
      browseUrl || ConfigHelper.getHtmlDomainName() + SearchUtils.searchPromotionUrl(title),
      PromotionTrackingType.BROWSE_PROMOTION,
    );
  // Tested before the sheet's flag, so with both set the framed look is drawn, its link included.
  if (isVariant) return <Framed description={description} browse={browse} />;
  // Leaving out `browse` is what removes the link here.
  if (isShowAddToBasketModalUI) return <Compact description={description} />;
  // The capital letter matters: JSX would take a lower-case name for a built-in element. `Compact`
  // gets `browse` on this path and so shows its link.
  const Look = ConfigHelper.isSimplifiedPDPEnabled() ? Compact : Wide;
  return <Look description={description} browse={browse} />;
}

/**
 * The heading row may wrap: `wide` lets the offer's title grow and push the link to the far end,
 * and on a narrow screen the link moves to a line below.
 */
const Framed = ({ description, browse }: Offer) => (
  <View style={styles.frame}>
    <View style={[styles.heading, styles.wrapping]}>
      <Image source={Images.promotionFlag} style={styles.flag} {...testProps('promotionFlag')} />
      <Text type="small" textType="bold" style={styles.wide} {...testProps('lblOffer')}>
        {t('discovery:promotionOffer').toLocaleUpperCase()}
      </Text>
      <Touchable accessibilityRole="link" hitSlop={12} style={styles.heading} onPress={browse}>
        <Text type="small" textType="bold" style={styles.link} {...testProps('txtBrowse')}>
          {t('discovery:browsePromotion')}
        </Text>
        <Image
          source={I18nService.isRTL ? Images.blueArrowLeft : Images.blueArrow}
          resizeMode="contain"
          style={styles.arrow}
          {...testProps('blueArrow')}
        />
      </Touchable>
    </View>
    <Text type="small" isMuted style={styles.indented} {...testProps('txtOfferDescription')}>
      {description}
    </Text>
  </View>
);

/**
 * The link is a text nested in the description, so it follows the last word and wraps with it. The
 * space at its start keeps the two apart.
 */
const Compact = ({ description, browse }: Offer) => (
  <>
    <View style={styles.row}>
      <OfferLabel />
      <Text type="small" isMuted style={styles.description} {...testProps('txtOfferDescription')}>
        {description}
        {browse && (
          <Text
            type="small"
            accessibilityRole="link"
            style={styles.link}
            onPress={browse}
            {...testProps('txtBrowse')}
          >
            {` ${t('discovery:browse')} ${t('discovery:promotion')}`}
          </Text>
        )}
      </Text>
    </View>
    <Divider containerStyles={styles.rule} />
  </>
);

/**
 * Here the link is a column of its own beside the description, two lines that form one press
 * target.
 */
const Wide = ({ description, browse }: Offer) => (
  <View style={styles.row}>
    <OfferLabel />
    <Text type="small" isMuted style={styles.description} {...testProps('txtOfferDescription')}>
      {description}
    </Text>
    <Touchable accessibilityRole="link" style={styles.column} onPress={browse}>
      <Text type="small" style={styles.link} {...testProps('txtBrowse')}>
        {t('discovery:browse')}
      </Text>
      <Text type="small" style={styles.link} {...testProps('txtPromotion')}>
        {t('discovery:promotion')}
      </Text>
    </Touchable>
  </View>
);

/**
 * Shared by `Compact` and `Wide`; `Framed` has a heading of its own.
 */
const OfferLabel = () => (
  <Text type="smaller" textType="bold" style={styles.label} {...testProps('lblOffer')}>
    {t('discovery:offer')}
  </Text>
);

/**
 * `indented` starts at 28, the flag's width of 20 plus the heading's gap of 8, so the framed
 * description lines up with the title above it. Changing the flag or the gap means changing this
 * as well.
 */
const styles = StyleSheet.create({
  frame: { marginTop: 16, padding: 12, borderWidth: 1, borderColor: colors.lightGray, borderRadius: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  flag: { width: 20, height: 20 },
  arrow: { width: 12, height: 12 },
  wrapping: { flexWrap: 'wrap' },
  wide: { flexGrow: 1 },
  indented: { marginTop: 4, marginStart: 28 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16 },
  label: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    color: colors.frenchRose,
    backgroundColor: colors.lightPink,
  },
  description: { flex: 1 },
  column: { alignItems: 'center' },
  link: { color: colors.blue },
  rule: { marginTop: 16 },
});
