import { type ImageSourcePropType, Image as Picture, StyleSheet, View } from 'react-native';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';
import { Column } from '../layouts/Column';
import { Heading } from '../layouts/Heading';
import { PlaceSearch, type PlaceSearchVerbs } from './PlaceSearch';
import { pickUpTexts } from './pickUpTexts';

// The experiment's panels that ask the shopper to find a place.

const { t } = I18nService;

export const StoreInvitation = (search: PlaceSearchVerbs) => (
  <Column>
    <Heading isLarge title={t('checkOut:collectInStore')} note={t('checkOut:fodelEasilyCollect')} />
    <Point picture={Images.payment} text={t('checkOut:fodelTextPrePiad')} />
    <PlaceSearch
      {...search}
      hint={t('discovery:searchStorePlaceHolderAE')}
      title={t('fodel:storeNearMeText')}
    />
  </Column>
);

export const PickUpInvitation = ({ takesCash, ...search }: PlaceSearchVerbs & { takesCash: boolean }) => (
  <Column>
    <Heading isLarge title={t('checkOut:collectAtPickUpPoint')} note={t('checkOut:choosePickUpPoint')} />
    <Point
      picture={Images.pickupPoints}
      text={pickUpTexts.withStationCount(t('fodel:convenientPickUpPoints'))}
    />
    {takesCash && <Point picture={Images.fodelCashOnDelivery} text={t('fodel:cashOnDeliveryAvailableNow')} />}
    <PlaceSearch
      {...search}
      hint={t('fodel:searchStorePlaceHolderDefault')}
      title={t('fodel:pickupPointsNearMe')}
    />
  </Column>
);

export const BannerInvitation = ({ banner, ...search }: PlaceSearchVerbs & { banner?: string }) => (
  <Column>
    {!!banner && (
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('fodel:pickUpPoints')}
        onPress={search.onNearby}
      >
        <Image source={{ uri: banner }} width="100%" height={155} resizeMode="contain" />
      </Touchable>
    )}
    <Heading isLarge title={t('checkOut:clickcollectInStore')} note={t('checkOut:fodelEasilyCollect')} />
    <PlaceSearch
      {...search}
      hint={t('fodel:searchStorePlaceHolderDefault')}
      title={t('checkOut:storeNearMe')}
    />
  </Column>
);

const Point = ({ picture, text }: { picture: ImageSourcePropType; text: string }) => (
  <View style={styles.point}>
    <Picture source={picture} resizeMode="contain" style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  point: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 24, height: 24 },
  text: { flex: 1 },
});
