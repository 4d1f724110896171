/** How a dropdown is drawn on Android: as a button, or as the phone's own picker. */
export const DropdownViewState = {
  SIMPLIFIED_VIEW: 'SIMPLIFIED_VIEW',
  RENDER_PICKER: 'RENDER_PICKER',
} as const;
