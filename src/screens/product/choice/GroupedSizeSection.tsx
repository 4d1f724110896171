/*
 * Shows the selected size as a dropdown that opens a modal with the variant's extended product
 * references. A pick goes to `links.switchToTwin` and not to the page's own choice, so no size
 * state is changed here. The dropdown and the modal share the one open flag of `useSheet`.
 */
import { useSheet } from '#/components/hooks/useSheet';
import { ChoiceRules } from '#/components/purchase/ChoiceRules';
import { DropdownView } from '#/components/purchase/pickers/DropdownView';
import { GroupedSizeSelectionModal } from '#/components/purchase/pickers/GroupedSizeSelectionModal';
import { PickerField } from '#/components/purchase/pickers/PickerField';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { Spaced } from '../parts/Spaced';
import type { SectionProps } from '../useProductPage';

/** Sizes that are products of their own: choosing one opens its page in place of this one. */
export function GroupedSizeSection({ page: { variant, links } }: SectionProps) {
  // Stands before the early return because React needs the same hooks in the same order on every
  // render.
  const { isOpen, open, close } = useSheet();
  if (!ConfigHelper.isGroupingSizeAndColorVariantsEnabled() || !ChoiceRules.isGrouped(variant)) return null;
  const name = ChoiceRules.selectedSizeName(variant);

  return (
    <Spaced>
      <PickerField heading={I18nService.t('discovery:selectASize')}>
        <DropdownView placeHolder={name} onDropdownPress={open} />
      </PickerField>
      <GroupedSizeSelectionModal
        isShowCloseButton
        data={variant.extendedProductReference}
        selectedSize={name}
        isModalVisible={isOpen}
        onItemClick={(twin) => {
          // Closed before the switch, so the modal is not left open while the twin takes over.
          close();
          links.switchToTwin(twin);
        }}
        onCloseModal={close}
        onBackPress={close}
      />
    </Spaced>
  );
}
