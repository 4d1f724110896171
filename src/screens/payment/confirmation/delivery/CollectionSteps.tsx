import { View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { AssemblyInfoView } from '#/components/delivery/AssemblyInfoView';
import { CollectFromStoreView } from '#/components/delivery/CollectFromStoreView';
import { openStoreDirections } from '#/components/delivery/openStoreDirections';
import type { DeliveryPointOfService } from '#/features/cart/models/DeliveryPointOfService';
import { useTranslation } from '#/i18n/useTranslation';
import { confirmationLook as look } from '../confirmationLook';

interface Props {
  store: DeliveryPointOfService;
  isGcc: boolean;
  needsAssembly: boolean;
}

/** What happens until an order is collected, and where. */
export function CollectionSteps({ store, isGcc, needsAssembly }: Props) {
  const { t } = useTranslation('checkOut');
  return (
    <>
      <Text type="regular" textType="bold" role="heading">
        {t('hereisWhatsHappensTitle')}
      </Text>
      {needsAssembly && <AssemblyInfoView message={t('selfAssemblyMessage')} />}
      <Step number={t('common:one')} text={t('hereisWhatsHappensOne')} />
      <Step number={t('common:two')} text={t(isGcc ? 'hereisWhatsHappensTwoGcc' : 'hereisWhatsHappensTwo')} />
      <CollectFromStoreView
        deliveryAddress={store}
        onDirectionButtonPress={() => openStoreDirections(store)}
      />
    </>
  );
}

const Step = ({ number, text }: { number: string; text: string }) => (
  <View style={look.row}>
    <Text textType="bold">{number}</Text>
    <Text style={look.words}>{text}</Text>
  </View>
);
