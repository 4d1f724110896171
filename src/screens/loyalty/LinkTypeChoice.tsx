import { StyleSheet } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { RadioButton } from '#/components/atoms/RadioButton';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { LinkType } from './loyaltyFormRules';

interface Props {
  type: LinkType;
  chosen: LinkType;
  hideLabel?: boolean;
  onChoose(type: LinkType): void;
}

export function LinkTypeChoice({ type, chosen, hideLabel, onChoose }: Props) {
  const { t } = useTranslation('myAccount');
  const title = t(type === 'CN' ? 'cardNumberVeloraLinkPlaceholder' : 'mobileNumberVeloraLinkPlaceholder');
  return (
    <ChoiceArea
      kind="radio"
      isChosen={type === chosen}
      accessibilityLabel={title}
      style={styles.area}
      onPress={() => onChoose(type)}
      {...AutomationUtils.testProps(`rdo${type}`)}
    >
      <RadioButton title={title} selected={type === chosen} hideLabel={hideLabel} />
    </ChoiceArea>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 48, minWidth: 36, flexShrink: 1, justifyContent: 'center' },
});
