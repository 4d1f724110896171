import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { leftToRight } from '#/platform/look/mirror';
import { type RecordedRequest, requestRecorder } from './requestRecorder';

/** The recorded requests; a tap opens one. */
export function RequestList() {
  const [openId, setOpenId] = useState<number>();
  // As they stood at the opening: a row must not move from under the finger.
  const [requests] = useState(() => [...requestRecorder.list()]);
  return (
    <FlatList
      style={styles.list}
      data={requests}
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
    <Pressable role="button" aria-expanded={isOpen} onPress={onPress}>
      <Text style={request.status && request.status < 400 ? styles.good : styles.bad}>
        {`${request.status ?? 'no answer'}  ${request.method}  ${request.duration ?? '…'} ms`}
      </Text>
      <Text style={styles.url}>{request.url}</Text>
    </Pressable>
    {isOpen && (
      <>
        <Detail title="Request headers" text={request.headers} />
        <Detail title="Request body" text={request.body} />
        <Detail title="Answer headers" text={request.answerHeaders} />
        <Detail title="Answer" text={request.answer} />
      </>
    )}
  </View>
);

const Detail = ({ title, text }: { title: string; text?: string }) =>
  !!text && (
    <>
      <Text style={styles.title}>{title}</Text>
      <Text selectable style={styles.detail}>
        {text}
      </Text>
    </>
  );

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: 'white' },
  row: { padding: 12, borderBottomWidth: 1, borderColor: 'lightgray', ...leftToRight },
  good: { color: 'green', fontWeight: 'bold' },
  bad: { color: 'firebrick', fontWeight: 'bold' },
  url: { marginTop: 4, fontSize: 12 },
  title: { marginTop: 12, fontSize: 12, fontWeight: 'bold' },
  detail: { marginTop: 4, fontFamily: 'monospace', fontSize: 11 },
});
