import { HomeSelector } from '#/features/home/HomeSelector';
import { useModel } from '#/features/modelSelector';
import { EmptySlot } from './EmptySlot';

interface Props {
  page: Parameters<typeof HomeSelector.emptySlotMessages>[1];
  onLinkPress: (url: string) => void;
}

/** The strip that the editors have written for this kind of page; one without a link is not shown. */
export function EditorsNote({ page, onLinkPress }: Props) {
  const note = useModel(HomeSelector.emptySlotMessages, page);
  if (!note?.linkName) return null;
  return (
    <EmptySlot
      stripContent={note.text}
      fontColor={note.color}
      backgroundColorString={note.backgroundColor}
      linkInfo={note.linkName}
      linkColor={note.linkColor}
      linkUrl={note.linkUrl}
      onLinkPress={onLinkPress}
    />
  );
}
