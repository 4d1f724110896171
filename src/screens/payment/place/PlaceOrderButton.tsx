import { useEffect, useEffectEvent, useState } from 'react';
import { Button } from '#/components/atoms/Button';
import { buttonCase } from '#/components/atoms/buttonCase';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { isPaidAtDoor, paymentModes } from '#/features/payment/paymentModes';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import type { buttonLookOf } from './buttonLookOf';

const { black, white } = theme.colors;
const filled = (color: string) => ({ backgroundColor: color, borderColor: color });
const centred = { justifyContent: 'center', gap: 8 } as const;
const firstMoment = 500;

interface Props {
  mode: string;
  look: ReturnType<typeof buttonLookOf>;
  appleIcon: 'apple-pay' | 'apple-setup' | '';
  isFromBasket: boolean;
  /** The step's spinner covers it. */
  isBusy: boolean;
  /** It does so because the shopper has chosen something there. */
  isChoosing: boolean;
  /** For a press: what comes of it may have to be read before the next one. */
  isOrdering: boolean;
  ordersAtOnce: boolean;
  onPress(): void;
}

/**
 * Whether the step has been in front, without its spinner, for as long as it takes to see it, or to choose something on
 * it. It then stays seen while the shopper chooses: who has chosen cash means the next press, however quick.
 */
function useIsSeen(isBusy: boolean, isChoosing: boolean, isOrdering: boolean): boolean {
  const isOpen = useIsInFront() && !isOrdering;
  const isInSight = isOpen && !isBusy;
  const [isSeen, setSeen] = useState(false);
  const noteChoice = useEffectEvent(() => {
    if (isChoosing) setSeen(true);
  });
  useEffect(() => {
    if (!isInSight) return;
    const moment = setTimeout(() => setSeen(true), firstMoment);
    return () => {
      clearTimeout(moment);
      noteChoice();
    };
  }, [isInSight]);
  useEffect(() => (isOpen ? () => setSeen(false) : undefined), [isOpen]);
  return isSeen;
}

export function PlaceOrderButton({
  mode,
  look,
  appleIcon,
  isFromBasket,
  isBusy,
  isChoosing,
  isOrdering,
  ordersAtOnce,
  onPress,
}: Props) {
  const isSeen = useIsSeen(isBusy, isChoosing, isOrdering);
  const common = {
    onPress,
    // The button of the step before may have stood in this place.
    ignoresSecondTap: true,
    isLocked: ordersAtOnce && !isSeen,
    testIdButton: 'btnPlaceOrder',
    textType: 'bold',
  } as const;
  if (mode === paymentModes.APPLEPAY && appleIcon)
    return (
      <Button
        {...common}
        accessibilityLabel="Apple Pay"
        icon={appleIcon}
        iconSize={20}
        iconColor={white}
        containerStyle={[centred, filled(black)]}
      />
    );

  const isCash = isPaidAtDoor(mode);
  const usual = I18nService.t(isCash ? 'checkOut:PlaceYourOrder' : 'checkOut:payNow');
  const color = look.color || white;
  const ground = look.backgroundColor || (isFromBasket ? undefined : black);
  return (
    <Button
      {...common}
      title={look.title || buttonCase(usual)}
      titleStyle={{ color }}
      icon={isCash ? undefined : 'secure-lock'}
      iconColor={color}
      viewClassName={ground ? undefined : 'checkout:ctaButton'}
      containerStyle={[centred, !!ground && filled(ground)]}
    />
  );
}
