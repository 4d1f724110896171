import type { ReactNode } from 'react';
import { Text } from '#/components/atoms/Text';
import { headed, type StoryGroup } from '#/components/stories/StoryGroup';
import { Copy } from '../Copy';
import { ThankYouCard } from './ThankYouCard';

const sentence = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit';

const note = (text: string) => <Copy look="note">{text}</Copy>;

const card = (heading: string, content: ReactNode) =>
  headed(heading, () => <ThankYouCard title="Congratulations">{content}</ThankYouCard>);

export const group: StoryGroup = {
  title: 'ThankYouCard',
  component: ThankYouCard,
  stories: {
    default: card('Thank You card with title and short content string', note('Lorem ipsum dolor sit amet')),
    'with long content string': card(
      'Thank You card with long content string',
      note(`${sentence}, sed do eiusmod tempor incididunt ut.`),
    ),
    'with composed content': card(
      'Thank You card with composed content',
      (['large', 'regular', 'small'] as const).map((type) => (
        <Text key={type} type={type} style={{ lineHeight: 24 }}>
          {sentence}
        </Text>
      )),
    ),
  },
};
