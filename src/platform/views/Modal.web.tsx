import { useLayoutEffect, useRef } from 'react';
import { type ModalProps, Modal as PageModal } from 'react-native';
import { onModalBack } from '../device/backButton.web';
import type { ModalPlaceProps } from './ModalPlaceProps';

/** As React Native's: an open one takes the back button, also if it does not close by it. */
export function Modal(props: ModalProps) {
  const { visible = true } = props;
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  useLayoutEffect(() => {
    if (!visible) return undefined;
    return onModalBack(() => {
      latest.current.onRequestClose?.({} as never);
      return true;
    });
  }, [visible]);
  return <PageModal {...props} />;
}

export const ModalPlace = ({ children }: ModalPlaceProps) => children;
