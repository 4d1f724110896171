import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { GlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { AccountButton } from '../account/AccountButton';
import { CircularTextLabel } from '../atoms/CircularTextLabel';
import { Icon } from '../atoms/Icon';
import { Text } from '../atoms/Text';

const { testProps } = AutomationUtils;

type Mark =
  | { type?: 'label'; circularLabelText: string; circularLabelSize: number }
  | { type: 'icon'; iconName: GlyphName; iconSize: number; iconColor: string };

type Props = Mark & {
  topText: string;
  bottomText?: string;
  /** Stands in place of `bottomText`. */
  customBottomNode?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  showButton?: boolean;
  onShareClicked?(): void;
  testId?: string;
};

/** One step of inviting a friend: a number or a glyph beside its words. */
export function ReferralDescription(props: Props) {
  const { bottomText, onShareClicked, testId } = props;
  const textId = testId ?? 'referralDescription';
  return (
    <View style={styles.step}>
      <View style={[styles.row, props.containerStyle]}>
        {props.type === 'icon' ? (
          <Icon
            name={props.iconName}
            size={props.iconSize}
            color={props.iconColor}
            {...testProps(`ico${testId ?? 'circularLabel'}`)}
          />
        ) : (
          <CircularTextLabel
            text={props.circularLabelText}
            size={props.circularLabelSize}
            textType="bold"
            testId={testId}
          />
        )}
        <View style={styles.words}>
          <Text type="large" textType="bold" {...testProps(`txtHeading${textId}`)}>
            {props.topText}
          </Text>
          {props.customBottomNode ??
            (!!bottomText && (
              <Text isMuted {...testProps(`txtSubHeading${textId}`)}>
                {bottomText}
              </Text>
            ))}
        </View>
      </View>
      {props.showButton && onShareClicked && (
        <AccountButton
          type="ghost"
          title={I18nService.t('checkOut:share')}
          icon={PlatformUtils.isAndroid() ? 'refer' : 'share'}
          iconSize={20}
          iconColor={theme.colors.primaryColor}
          containerStyle={styles.button}
          onPress={onShareClicked}
          testIdButton="btnReferralShare"
          testIdIcon="icoShareIcon"
          testIdTitle="txtShareNowTitle"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  words: { flex: 1, gap: 4 },
  button: { justifyContent: 'center', gap: 8 },
});
