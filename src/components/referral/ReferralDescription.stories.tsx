import { StyleSheet, View } from 'react-native';
import { Text } from '../atoms/Text';
import type { StoryGroup } from '../stories/StoryGroup';
import { ReferralDescription } from './ReferralDescription';

export const group: StoryGroup = {
  title: 'ReferralDescription',
  component: ReferralDescription,
  stories: {
    'Referral Description': () => (
      <>
        <Text type="regular">Referral Description</Text>
        <View style={styles.centred}>
          <ReferralDescription
            topText="top text"
            bottomText="bottom text"
            circularLabelText="2"
            circularLabelSize={22}
          />
        </View>
      </>
    ),
  },
};

const styles = StyleSheet.create({ centred: { alignSelf: 'center', width: '40%', marginTop: 16 } });
