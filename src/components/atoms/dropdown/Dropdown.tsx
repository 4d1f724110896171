import { useContext } from 'react';
import { FieldLabel } from '../../forms/FieldLabel';
import { useFace } from '../FaceContext';
import { DropdownButton } from './DropdownButton';
import { DropdownPicker } from './DropdownPicker';
import { type DropdownProps, findEntry } from './DropdownProps';
import { DropdownViewState } from './DropdownViewState';
import { dropdownName } from './dropdownName';

interface Props extends DropdownProps {
  /** What is chosen here, for screen readers: needed where neither a `FormField` nor the placeholder tells it. */
  label?: string;
}

/** One choice of a list: on iOS a button that opens a wheel, on Android the phone's own picker. */
export function Dropdown({ label, ...props }: Props) {
  const { os } = useFace();
  const fieldLabel = useContext(FieldLabel);
  const isButton = os === 'ios' || props.dropDownViewType === DropdownViewState.SIMPLIFIED_VIEW;
  const Form = isButton ? DropdownButton : DropdownPicker;
  const { placeholder, addressValue: shown = findEntry(props.data, props.value) } = props;
  const name = dropdownName(label || fieldLabel || placeholder, shown?.label ?? placeholder);
  return <Form {...props} accessibilityLabel={name} />;
}
