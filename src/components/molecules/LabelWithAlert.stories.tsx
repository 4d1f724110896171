/*
 * Gathers four small components in three stories: a label that opens a dialog, an undo banner, and
 * texts with buttons. Only the first needs state, which `Explained` holds. The banner builds its
 * sentence from the same translation that it passes as the link, so the link is found at the end
 * in whichever language is shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { AnimatedTextWithAttributedLabel } from './AnimatedTextWithAttributedLabel';
import { IconButtonGroup } from './IconButtonGroup';
import { LabelWithAlert } from './LabelWithAlert';
import { TextButtonGroup } from './TextButtonGroup';

/**
 * Used only inside functions that draw, so the texts are looked up at render and not when the
 * module loads.
 */
const { t } = I18nService;

function Explained() {
  // The label keeps no visibility of its own in this story: one toggle both opens and closes the
  // dialog.
  const [isOpen, setOpen] = useState(false);
  return (
    <LabelWithAlert
      labelMessage={t('common:pleaseWait')}
      isModelVisible={isOpen}
      onToggleModel={() => setOpen(!isOpen)}
      modelTitle={t('common:pleaseWait')}
      modelDescription={t('common:toastBack')}
      modelCancelText={t('common:cancel')}
    />
  );
}

/** Texts that something can be done with. */
export const group: StoryGroup = {
  title: 'LabelWithAlert',
  component: LabelWithAlert,
  stories: {
    'Label with a dialog': () => (
      <>
        <StoryHeading text="LabelWithAlert" />
        <Explained />
      </>
    ),
    'Undo banner': () => (
      <>
        <StoryHeading text="AnimatedTextWithAttributedLabel" />
        <AnimatedTextWithAttributedLabel
          headingTextString="Linen dress"
          attributedString={`${t('checkOut:removedFromBasket')}  ${t('checkOut:undo')}`}
          activeString={t('checkOut:undo')}
          testId="undo"
        />
      </>
    ),
    'Texts with buttons': () => (
      <View style={styles.column}>
        <StoryHeading text="IconButtonGroup, TextButtonGroup" />
        <IconButtonGroup iconName="legacy-search" buttonTextTitle={t('common:toastBack')} />
        <TextButtonGroup
          textString={t('common:noData')}
          buttonTitle={t('common:retry')}
          viewClassName="checkout:ctaButton"
        />
      </View>
    ),
  },
};

/**
 * Spaces the heading and the two groups evenly.
 */
const styles = StyleSheet.create({ column: { gap: 16 } });
