import type { Ref } from 'react';
import { FlatList, type FlatListProps, View } from 'react-native';
import { layoutDirection } from '#/platform/look/direction';
import { scrollerDirection, sideways } from '#/platform/look/mirror';

type Props<Item> = Omit<FlatListProps<Item>, 'horizontal' | 'inverted'> & { ref?: Ref<FlatList<Item>> };

/** A list that scrolls sideways, in Arabic from the right: browsers need help with that. */
export function HorizontalList<Item>({ renderItem, style, ...rest }: Props<Item>) {
  return (
    <View dir={scrollerDirection} style={[sideways, style]}>
      <FlatList
        {...rest}
        horizontal
        showsHorizontalScrollIndicator={false}
        renderItem={
          sideways && renderItem
            ? (entry) => (
                <View dir={layoutDirection()} style={sideways}>
                  {renderItem(entry)}
                </View>
              )
            : renderItem
        }
      />
    </View>
  );
}
