import { theme } from '#/theme/theme';
import { WebViewModal } from '../organisms/WebViewModal';

/** A size guide over the screen, as Android shows it; nothing without one. */
export const SizeGuideBox = ({ html, onClose }: { html?: string; onClose: () => void }) =>
  html !== undefined && (
    <WebViewModal
      isVisible
      isTransparent
      modalAnimationType="fade"
      source={{ html }}
      modalHeight={theme.viewport.height * 0.8}
      modalWidth={theme.viewport.width * 0.9}
      onClosePressed={onClose}
    />
  );
