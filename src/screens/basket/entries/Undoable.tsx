import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { AnimatedTextWithAttributedLabel } from '#/components/molecules/AnimatedTextWithAttributedLabel';
import { CheckoutUtils } from '#/features/cart/CheckoutUtils';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { ViewConstants } from '#/theme/ViewConstants';
import type { Line } from './sectionsOf';

interface Props {
  line: Line;
  onUndo: (line: Line) => void;
  children: ReactNode;
}

/** Its content, or the undo box in that place while the line waits to be removed or saved. */
export const Undoable = (props: Props) => (props.line.waiting ? <UndoBox {...props} /> : props.children);

function UndoBox({ line, onUndo, children }: Props) {
  const { t } = useTranslation('checkOut');
  const [motion] = useState(() => ({
    height: new Animated.Value(ViewConstants.cartDefaultHeight),
    undoOpacity: new Animated.Value(0),
    entryOpacity: new Animated.Value(1),
  }));
  useEffect(
    () => CheckoutUtils.showUndoAnimation(motion.height, motion.undoOpacity, motion.entryOpacity),
    [motion],
  );
  const isSaved = line.waiting === 'save';
  return (
    <>
      <AnimatedTextWithAttributedLabel
        testId="undo"
        headingTextString={line.name}
        attributedString={isSaved ? t('undo') : `${t('removedFromBasket')}  ${t('undo')}`}
        activeString={t('undo')}
        onActiveString={() => onUndo(line)}
        animatedContainerStyle={{ opacity: motion.undoOpacity }}
        attributedLabelContainerStyle={isSaved && styles.undoAlone}
        customSubHeading={
          isSaved && (
            <View style={styles.saved}>
              <Icon name="favourite-filled" size={16} color={theme.colors.watermelon} />
              <Text style={styles.words}>{t('saveForLater')}</Text>
            </View>
          )
        }
      />
      <Animated.View
        aria-hidden
        style={[styles.folding, { maxHeight: motion.height, opacity: motion.entryOpacity }]}
      >
        {children}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  saved: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flex: 1, color: theme.colors.coolGray },
  undoAlone: { flex: 0, flexBasis: 'auto', marginStart: 12 },
  folding: { overflow: 'hidden', pointerEvents: 'none' },
});
