import { headed, type StoryGroup } from '#/components/stories/StoryGroup';
import { Barcode } from './Barcode';

const code = '1111222233334444';

export const group: StoryGroup = {
  title: 'Barcode',
  component: Barcode,
  stories: {
    default: headed('Barcode with only code', () => <Barcode code={code} />),
    'with custom display string': headed('Barcode with custom display string', () => (
      <Barcode code={code} displayString="String to display" />
    )),
  },
};
