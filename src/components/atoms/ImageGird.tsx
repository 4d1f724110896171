import { type DimensionValue, FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { Image } from './Image';

interface Props {
  /** Addresses of pictures. */
  data: readonly string[];
  numColumns?: number;
  renderItemStyle?: ViewStyle & { height?: DimensionValue; width?: DimensionValue };
  style?: StyleProp<ViewStyle>;
}

export const ImageGird = ({ data, numColumns = 2, renderItemStyle = {}, style }: Props) => (
  <FlatList
    data={data}
    numColumns={numColumns}
    keyExtractor={(address) => address}
    style={style}
    renderItem={({ item }) => (
      <View style={renderItemStyle}>
        <Image
          source={{ uri: item }}
          height={renderItemStyle.height}
          width={renderItemStyle.width}
          prefix="imgg"
        />
      </View>
    )}
  />
);
