/** Clicks that the personalisation service learns of. */
export const ClickEvents = {
  SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS: 'areaSelector_Add_Address',
  SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS: 'areaSelector_Update_Address',
} as const;
