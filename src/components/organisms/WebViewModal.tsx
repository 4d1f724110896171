import { type ModalProps, StyleSheet, View } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Modal } from '#/platform/views/Modal';
import { WebPage } from '#/platform/views/WebPage';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { BrandLink } from '../atoms/BrandLink';
import { Icon } from '../atoms/Icon';
import { htmlStyles } from './htmlStyles';
import { webContent } from './webContent';

const { colors, viewport } = theme;
const { htmlStyleAndroid, htmlStyleArAndroid } = htmlStyles;

interface Props {
  /** The fragment: the values in their order. */
  source?: Readonly<Record<string, string>>;
  isVisible?: boolean;
  isTransparent?: boolean;
  modalAnimationType?: ModalProps['animationType'];
  onClosePressed?: () => void;
  modalWidth?: number;
  modalHeight?: number;
  webViewWidth?: number;
  webViewHeight?: number;
  /** May a link inside the page be followed? */
  onShouldStartLoadWithRequest?: (request: { readonly url: string }) => boolean;
}

function pageOf(source: Props['source']): string {
  if (!source) return webContent.emptyPage;
  const isArabic = ConfigHelper.getLanguage() === 'ar';
  const style = isArabic ? htmlStyleArAndroid + htmlStyleAndroid : htmlStyleAndroid;
  return webContent.page(Object.values(source).join(), style);
}

/** HTML from the backend in a box over the dimmed screen. */
export function WebViewModal({
  source,
  isVisible,
  isTransparent,
  modalAnimationType,
  onClosePressed,
  modalWidth = viewport.width * 0.8,
  modalHeight = viewport.width * 0.8,
  webViewWidth = viewport.width / 2,
  webViewHeight = viewport.height / 2,
  onShouldStartLoadWithRequest,
}: Props) {
  const isIOS = PlatformUtils.isIOS();
  return (
    <Modal
      aria-label={I18nService.t('common:details')}
      visible={isVisible}
      transparent={isTransparent}
      animationType={modalAnimationType}
      onRequestClose={onClosePressed}
    >
      <View style={styles.ground} {...AutomationUtils.testProps('modWebView')} accessible={false}>
        <View style={[styles.box, isIOS && styles.iosBox, { width: modalWidth, height: modalHeight }]}>
          <WebPage
            source={{ html: pageOf(source) }}
            script={webContent.viewportScript(webViewWidth, webViewHeight)}
            canLoad={(url) => onShouldStartLoadWithRequest?.({ url }) ?? true}
            style={styles.web}
            testProps={AutomationUtils.testProps('webView')}
          />
          {isIOS ? (
            <Icon
              name="clear"
              size={25}
              style={styles.cross}
              onPress={onClosePressed}
              accessibilityLabel={I18nService.t('common:close')}
            />
          ) : (
            <BrandLink
              title={I18nService.t('common:close')}
              textType="bold"
              touchableStyle={styles.closeButton}
              onPress={onClosePressed}
              testIdButton="btnClose"
            />
          )}
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.overlayGray },
  box: {
    maxWidth: '100%',
    maxHeight: '100%',
    padding: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  iosBox: { flexDirection: 'row', borderRadius: 10 },
  web: { opacity: 0.99 },
  cross: { marginTop: viewport.height * 0.006 },
  closeButton: { alignSelf: 'flex-end' },
});
