import type { ComponentProps } from 'react';
import { ListItem } from '#/components/molecules/ListItem';

/** A row whose picture, arrow and number lead where its words do. */
export const PressRow = ({ onPress, ...row }: ComponentProps<typeof ListItem>) => (
  <ListItem {...row} onPress={onPress} onLeftContainerPress={onPress} onRightContainerPress={onPress} />
);
