import type { StyleProp, TextStyle } from 'react-native';
import type { Link } from '#/features/home/models/Link';
import { Button } from '../../atoms/Button';

interface Props {
  link?: Link;
  titleStyle?: StyleProp<TextStyle>;
  onLinkPress?: (url: string) => void;
}

/** Leads from a section's header to all that it shows a part of. */
export const CmsLinkButton = ({ link, titleStyle, onLinkPress }: Props) =>
  link?.linkName ? (
    <Button
      type="link"
      size="small"
      textType="bold"
      title={link.linkName}
      titleStyle={titleStyle}
      containerStyle={{ paddingHorizontal: 0 }}
      onPress={() => onLinkPress?.(link.url)}
    />
  ) : null;
