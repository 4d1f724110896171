import { Text } from '#/components/atoms/Text';

export const BlockHeading = ({ text }: { text: string }) => (
  <Text type="regular" textType="bold" role="heading">
    {text}
  </Text>
);
