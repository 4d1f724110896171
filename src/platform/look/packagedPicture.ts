import type { ImageSourcePropType } from 'react-native';

/** What `require` gave for a picture, ready for a picture view. */
export const packagedPicture = (source: ImageSourcePropType): ImageSourcePropType => source;
