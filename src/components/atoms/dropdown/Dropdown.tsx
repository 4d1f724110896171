import { useFace } from '../FaceContext';
import { DropdownButton } from './DropdownButton';
import { DropdownPicker } from './DropdownPicker';
import type { DropdownProps } from './DropdownProps';
import { DropdownViewState } from './DropdownViewState';

/** One choice of a list: on iOS a button that opens a wheel, on Android the phone's own picker. */
export function Dropdown(props: DropdownProps) {
  const { os } = useFace();
  const isButton = os === 'ios' || props.dropDownViewType === DropdownViewState.SIMPLIFIED_VIEW;
  return isButton ? <DropdownButton {...props} /> : <DropdownPicker {...props} />;
}
