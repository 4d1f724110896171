// The ending has to be that of the iPhone’s variant, or the bundler overlooks that one.
import type { ComponentType } from 'react';
import { type ModalProps, Modal as PhoneModal } from 'react-native';
import type { ModalPlaceProps } from './ModalPlaceProps';

export const Modal: ComponentType<ModalProps> = PhoneModal;

export const ModalPlace = ({ children }: ModalPlaceProps) => children;
