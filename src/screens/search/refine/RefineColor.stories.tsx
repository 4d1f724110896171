import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import type { StoryGroup } from '#/components/stories/StoryGroup';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { RefineColor } from './RefineColor';

export const group: StoryGroup = {
  title: 'RefineColor',
  component: RefineColor,
  stories: {
    'Refine Color': () => (
      <>
        <Text type="regular">Refine color - selectable colors</Text>
        <View style={styles.row}>
          <RefineColor colorName="Yellow" colorValue={11} isSelected onColorSelected={FunctionUtils.noop} />
        </View>
      </>
    ),
  },
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
