import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { Text } from '../atoms/Text';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { ContentStateView } from './ContentStateView';
import { LoadingView } from './LoadingView';

const { t } = I18nService;

const page = (heading: string, props: () => ComponentProps<typeof ContentStateView>) => () => (
  <>
    <StoryHeading text={heading} />
    <View style={styles.screen}>
      <ContentStateView {...props()} />
    </View>
  </>
);

export const group: StoryGroup = {
  title: 'ContentStateView',
  component: ContentStateView,
  stories: {
    Error: page('Error', () => ({ error: t('common:noData') })),
    Loading: page('Loading', () => ({ loading: true })),
    'Loading with a text': page('Loading with a text', () => ({
      loading: true,
      loadingText: t('common:loading'),
    })),
    LoadingView: page('LoadingView', () => ({ loading: true, renderLoading: <LoadingView /> })),
    Empty: page('Empty', () => ({ empty: true, emptyText: t('common:noData') })),
    Content: page('Content', () => ({ renderComponent: <Text>Content</Text> })),
  },
};

const styles = StyleSheet.create({ screen: { height: 240, backgroundColor: 'whitesmoke' } });
