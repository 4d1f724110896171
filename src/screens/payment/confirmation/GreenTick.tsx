import { Image } from 'react-native';
import { Images } from '#/theme/Images';

export const GreenTick = ({ size }: { size: number }) => (
  <Image source={Images.greenTick} style={{ width: size, height: size }} />
);
