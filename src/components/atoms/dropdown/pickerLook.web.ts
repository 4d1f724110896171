import type { TextStyle } from 'react-native';
import { layoutDirection } from '#/platform/look/direction';
import { theme } from '#/theme/theme';

const arrow = encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="12" height="8" fill="none" stroke="${theme.colors.mediumGray}" stroke-width="1.5"><path d="m1 1 5 5 5-5"/></svg>`,
);
const end = layoutDirection() === 'rtl' ? 'left' : 'right';

/** A browser's own list box, made to look like the app's other fields. */
export const pickerLook = {
  ...theme.font.fontStyle.regular,
  width: '100%',
  textOverflow: 'ellipsis',
  fontSize: 14,
  // The frame dims a disabled list; dimmed by the browser as well, it could not be read.
  color: theme.colors.black,
  opacity: 1,
  paddingLeft: end === 'left' ? 32 : 16,
  paddingRight: end === 'right' ? 32 : 16,
  borderWidth: 0,
  appearance: 'none',
  backgroundColor: 'transparent',
  backgroundImage: `url("data:image/svg+xml,${arrow}")`,
  backgroundPosition: `${end} 16px center`,
  backgroundRepeat: 'no-repeat',
} as TextStyle;
