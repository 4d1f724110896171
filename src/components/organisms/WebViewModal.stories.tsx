import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { buildSettings } from '#/platform/settings/buildSettings';
import { theme } from '#/theme/theme';
import { Button } from '../atoms/Button';
import { Text } from '../atoms/Text';
import type { StoryGroup } from '../stories/StoryGroup';
import { ModalView } from './ModalView';
import { TabbyInfoModal } from './TabbyInfoModal';
import { WebViewModal } from './WebViewModal';

const { viewport } = theme;

const sizes = ['S', 'M', 'L', 'XL'].map(
  (size, index) => `<tr><td>${size}</td><td>${82 + 6 * index}</td><td>${64 + 6 * index}</td></tr>`,
);
const sizeGuide = `<div>Size guide &middot; دليل المقاسات</div>
<table><tr><th>Size</th><th>Chest</th><th>Waist</th></tr>${sizes.join('')}</table>
<ul><li>Measure over light clothing</li><li>القياس فوق ملابس خفيفة</li></ul>
<div><a href="https://shop.example/help">More help</a></div>`;

function Opener({
  title,
  children,
}: {
  title: string;
  children: (isOpen: boolean, close: () => void) => ReactNode;
}) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button type="ghost" title={title} onPress={() => setOpen(true)} testIdButton={`btn${title}`} />
      {children(isOpen, () => setOpen(false))}
    </>
  );
}

export const group: StoryGroup = {
  title: 'WebViewModal',
  component: WebViewModal,
  stories: {
    WebViewModal: () => (
      <Opener title="Size guide">
        {(isVisible, close) => (
          <WebViewModal
            source={{ html: sizeGuide }}
            isVisible={isVisible}
            isTransparent
            modalAnimationType="fade"
            modalWidth={viewport.width * 0.9}
            modalHeight={viewport.height * 0.8}
            onClosePressed={close}
          />
        )}
      </Opener>
    ),
    TabbyInfoModal: () => (
      <Opener title="Web page">
        {(isVisible, close) => (
          <TabbyInfoModal
            url={`${buildSettings.API_BASE_URL ?? ''}/ae/en/returns`}
            isVisible={isVisible}
            isTransparent
            modalAnimationType="fade"
            isClosed={close}
          />
        )}
      </Opener>
    ),
    ModalView: () => (
      <Opener title="Any content">
        {(isVisible, close) => (
          <ModalView
            visible={isVisible}
            animationType="fade"
            onClose={close}
            modalContainerStyle={{ backgroundColor: 'white', padding: 24, borderRadius: 8 }}
          >
            <View aria-label="content">
              <Text>A tap beside this box closes it.</Text>
            </View>
          </ModalView>
        )}
      </Opener>
    ),
  },
};
