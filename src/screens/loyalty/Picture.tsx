import { type DimensionValue, Image, type ImageSourcePropType } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';

interface Props {
  source: ImageSourcePropType;
  width: DimensionValue;
  height: number;
  testId?: string;
}

/** A packaged picture, whole. */
export const Picture = ({ source, width, height, testId }: Props) => (
  <Image
    source={source}
    resizeMode="contain"
    style={{ width, height }}
    {...(testId && AutomationUtils.testProps(testId))}
  />
);
