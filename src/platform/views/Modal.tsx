// The ending has to be that of the iPhone’s variant, or the bundler overlooks that one.
import type { ModalPlaceProps } from './ModalPlaceProps';

export { Modal } from 'react-native';

export const ModalPlace = ({ children }: ModalPlaceProps) => children;
