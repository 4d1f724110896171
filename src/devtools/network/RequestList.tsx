import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { type RecordedRequest, requestRecorder } from './requestRecorder';

/** The recorded requests; a tap opens an answer. */
export function RequestList() {
  const [openId, setOpenId] = useState<number>();
  return (
    <FlatList
      style={styles.list}
      data={requestRecorder.list()}
      extraData={openId}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <Row
          request={item}
          isOpen={item.id === openId}
          onPress={() => setOpenId(item.id === openId ? undefined : item.id)}
        />
      )}
    />
  );
}

interface RowProps {
  readonly request: RecordedRequest;
  readonly isOpen: boolean;
  readonly onPress: () => void;
}

const Row = ({ request, isOpen, onPress }: RowProps) => (
  <View style={styles.row}>
    <Pressable onPress={onPress}>
      <Text style={request.status && request.status < 400 ? styles.good : styles.bad}>
        {`${request.status ?? 'no answer'}  ${request.method}  ${request.duration ?? '…'} ms`}
      </Text>
      <Text style={styles.url}>{request.url}</Text>
    </Pressable>
    {isOpen && (
      <Text selectable style={styles.answer}>
        {request.answer ?? ''}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: 'white' },
  row: { padding: 12, borderBottomWidth: 1, borderColor: 'lightgray', direction: 'ltr' },
  good: { color: 'green', fontWeight: 'bold' },
  bad: { color: 'firebrick', fontWeight: 'bold' },
  url: { marginTop: 4, fontSize: 12 },
  answer: { marginTop: 8, fontFamily: 'monospace', fontSize: 11 },
});
