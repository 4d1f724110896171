/*
 * Turns a short type name into the component that draws such text.
 */
import type { ComponentType } from 'react';
import { Label } from '../atoms/Label';
import { Text } from '../atoms/Text';
import { Title } from '../atoms/Title';
import type { TextAtomProps } from '../atoms/useTextAtom';

const atoms = { text: Text, label: Label, title: Title };

export type TextFieldType = keyof typeof atoms;

/**
 * The cast gives all three components the same props type, so callers can render whichever they
 * get.
 */
export const textAtom = (type: TextFieldType) => atoms[type] as ComponentType<TextAtomProps<string>>;
