/*
 * Shows the dialog behind a button that opens it. One boolean holds the state, and the same toggle
 * serves the opening button and both answers, so each answer closes the dialog.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Button } from '../atoms/Button';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { AlertModal } from './AlertModal';

/**
 * A component of its own, because the hooks need one to keep their state in.
 */
function Story() {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // Flips the latest state, not the one seen at render. Called once more after closing, it would
  // open the dialog again.
  const toggle = () => setOpen((wasOpen) => !wasOpen);
  return (
    <>
      <StoryHeading text="DualActionModal" />
      <View style={styles.row}>
        <Button type="ghost" title="Open Modal" onPress={toggle} />
      </View>
      <AlertModal
        title="Are you sure you want to discard your changes"
        description="All the filters you have set will be removed"
        visible={isOpen}
        cancelText={t('cancel')}
        confirmText={t('confirm')}
        onCancelPress={toggle}
        onConfirmPress={toggle}
      />
    </>
  );
}

export const group: StoryGroup = {
  title: 'AlertModal',
  component: AlertModal,
  stories: { AlertModal: () => <Story /> },
};

const styles = StyleSheet.create({ row: { alignItems: 'center' } });
