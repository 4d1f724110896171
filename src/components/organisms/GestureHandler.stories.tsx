import { View } from 'react-native';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';
import { FullWidth } from '../stories/FullWidth';
import type { StoryGroup } from '../stories/StoryGroup';
import { GestureHandler } from './GestureHandler';

const rows = Array.from({ length: 30 }, (_, index) => `Row ${index + 1}`);
const height = 640;

export const group: StoryGroup = {
  title: 'GestureHandler',
  component: GestureHandler,
  stories: {
    'Three resting points': () => (
      <FullWidth>
        <View style={{ height, overflow: 'hidden', backgroundColor: theme.colors.whitishSkyBlue }}>
          <GestureHandler
            snapPoints={[60, 280, 480]}
            renderHalfContent={<Text textType="bold">Half open</Text>}
            renderContent={
              <View aria-label="rows">
                {rows.map((row) => (
                  <Text key={row} style={{ paddingVertical: 12 }}>
                    {row}
                  </Text>
                ))}
              </View>
            }
          />
        </View>
      </FullWidth>
    ),
  },
};
