import { StyleSheet, View } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { I18nService } from '#/i18n/I18nService';
import { Button } from '../atoms/Button';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { ToastMessageView } from './ToastMessageView';

const { t } = I18nService;

const texts = () => ({ title: t('common:pleaseWait'), message: t('common:toastBack') });

export const group: StoryGroup = {
  title: 'ToastMessageView',
  component: ToastMessageView,
  stories: {
    Looks: () => (
      <View style={styles.column}>
        <StoryHeading text="Looks" />
        {(['success', 'danger', 'info'] as const).map((type) => (
          <ToastMessageView
            key={type}
            message={{ type, message: texts().title, description: texts().message }}
          />
        ))}
      </View>
    ),
    Raised: () => (
      <View style={styles.column}>
        <StoryHeading text="Raised over the screen" />
        {(['success', 'error', 'warning'] as const).map((kind) => (
          <Button key={kind} title={kind} onPress={() => AlertHelper[kind](texts())} />
        ))}
        <Button
          title="showAlert"
          type="ghost"
          onPress={() =>
            AlertHelper.showAlert(
              texts().title,
              texts().message,
              { text: t('common:confirm') },
              { text: t('common:cancel') },
            )
          }
        />
      </View>
    ),
  },
};

const styles = StyleSheet.create({ column: { gap: 12 } });
