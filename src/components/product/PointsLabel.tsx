import { AlertHelper } from '#/alerts/AlertHelper';
import { I18nService } from '#/i18n/I18nService';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { useSheet } from '../hooks/useSheet';
import { LabelWithAlert } from '../molecules/LabelWithAlert';

const { t } = I18nService;

const programmes = {
  gulf: {
    label: 'discovery:earnVeloras',
    title: 'discovery:whatIsVelora',
    description: 'discovery:veloraDescription',
  },
  india: {
    label: 'discovery:earnTorvaneRewards',
    title: 'discovery:whatIsTorvaneRewards',
    description: 'discovery:torvaneRewardsDescription',
  },
} as const;

interface Props {
  points: number;
  isRegionGCC: boolean;
  onOpen?: () => void;
  testId?: string;
}

/** The points that the product earns, and what they are. */
export function PointsLabel({ points, isRegionGCC, onOpen, testId }: Props) {
  const dialog = useSheet();
  const { label, title, description } = programmes[isRegionGCC ? 'gulf' : 'india'];

  function toggleModal() {
    if (dialog.isOpen) return dialog.close();
    // iOS presents one thing at a time: there the system's own dialog explains.
    if (PlatformUtils.isIOS())
      AlertHelper.showAlert(t(title), t(description), { text: t('discovery:close') });
    else dialog.open();
    onOpen?.();
  }

  return (
    <LabelWithAlert
      labelMessage={`${t(label, { point: points })} `}
      textSize="small"
      isModelVisible={dialog.isOpen}
      modelTitle={t(title)}
      modelDescription={t(description)}
      modelCancelText={t('discovery:close')}
      onToggleModel={toggleModal}
      testId={testId}
    />
  );
}
