import type { ReactNode } from 'react';
import { SvgUri, type UriProps } from 'react-native-svg';

/** Draws the SVG document at an address; a document that cannot be loaded leaves its place empty. */
export const ImageSvgUri = (props: UriProps): ReactNode => <SvgUri onError={() => {}} {...props} />;
