import { createContext, Fragment, useContext, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { type ModalProps, Modal as PhoneModal, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, SafeAreaProvider } from 'react-native-safe-area-context';
import type { ModalPlaceProps } from './ModalPlaceProps';

interface Place {
  readonly redraw: () => void;
}

/** One opening of one modal. */
interface Turn {
  readonly modal: object;
  readonly place?: Place;
  readonly start: () => void;
  isShown: boolean;
  isOver: boolean;
}

/** The page, and each modal, carries one modal at a time: the first in its line, until that has slid away. */
const Line = createContext<Turn[]>([]);
const nowhere: { readonly place?: Place; readonly isLeft?: boolean } = {};
/** Of what lies in a modal that closes. */
const closing: typeof nowhere = { isLeft: true };
const Surroundings = createContext(nowhere);

/** In milliseconds. Whatever has not come by then was opened on a page that the phone does not show. */
const longestWait = 5000;
/** A modal has slid away by then. */
const slideTime = 600;

function leave(line: Turn[], turn: Turn): void {
  const at = line.indexOf(turn);
  if (at < 0) return;
  line.splice(at, 1);
  if (at === 0) line[0]?.start();
  turn.place?.redraw();
}

/** An iPhone that is to close a modal closes the one that lies on it, if there is one, and keeps the other for ever. */
function whenEmpty(inner: Turn[], close: () => void): void {
  if (inner.length > 0) setTimeout(whenEmpty, 100, inner, close);
  else close();
}

/** As React Native's, but it waits for the modal before it to go. Opened earlier, an iPhone would not show it. */
export function Modal({ visible = true, onShow, onDismiss, children, ...props }: ModalProps) {
  const line = useContext(Line);
  const { place, isLeft } = useContext(Surroundings);
  const [inner] = useState<Turn[]>(() => []);
  const [hasTurn, setTurn] = useState(false);
  const isOpen = visible && !isLeft;

  // Taken out of the page, it hears no more from the phone.
  useLayoutEffect(
    () => () => {
      for (const turn of line.filter(({ modal }) => modal === inner))
        if (turn.isShown) setTimeout(leave, slideTime, line, turn);
        else leave(line, turn);
    },
    [line, inner],
  );

  useLayoutEffect(() => {
    if (!isOpen) return;
    const turn: Turn = { modal: inner, place, start: () => setTurn(true), isShown: false, isOver: false };
    line.push(turn);
    if (line[0] === turn) turn.start();
    return () => {
      turn.isOver = true;
      if (turn.isShown) return whenEmpty(inner, () => setTurn(false));
      if (line[0] !== turn) return leave(line, turn);
      // An iPhone does not listen while a modal slides in: closed then, it would stay for ever.
      setTimeout(() => {
        if (turn.isShown) return;
        setTurn(false);
        leave(line, turn);
      }, longestWait);
    };
  }, [isOpen, line, place, inner]);

  // What keeps clear of the edges by itself measures them once, before the modal has slid in. A provider follows them,
  // but draws nothing until it has measured, unless there is one around it.
  const Edges = useContext(SafeAreaInsetsContext) ? SafeAreaProvider : Fragment;
  const own = () => line.find(({ modal }) => modal === inner);
  return (
    <PhoneModal
      {...props}
      visible={hasTurn}
      onShow={(event) => {
        const turn = own();
        if (turn) turn.isShown = true;
        if (turn?.isOver) whenEmpty(inner, () => setTurn(false));
        onShow?.(event);
      }}
      onDismiss={() => {
        const turn = own();
        if (turn?.isShown) leave(line, turn);
        onDismiss?.();
      }}
    >
      <Line.Provider value={inner}>
        <Surroundings.Provider value={isOpen ? nowhere : closing}>
          {/* VoiceOver's gesture for leaving does what the back button does on Android. */}
          <View
            collapsable={false}
            style={styles.fill}
            onAccessibilityEscape={props.onRequestClose as (() => void) | undefined}
          >
            <Edges>{children}</Edges>
          </View>
        </Surroundings.Provider>
      </Line.Provider>
    </PhoneModal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** Shows one content after the other, the next only when the modals in the last have slid away. */
export function ModalPlace({ content, children }: ModalPlaceProps) {
  const line = useContext(Line);
  const [, redraw] = useReducer((turn: number) => turn + 1, 0);
  const [place] = useState<Place>(() => ({ redraw }));
  const last = useRef({ content, children, turn: 0 });
  const isNew = content !== last.current.content;
  const isLeft = isNew && line[0]?.place === place;
  const shown = isLeft ? last.current : { content, children, turn: last.current.turn + Number(isNew) };
  useLayoutEffect(() => {
    last.current = shown;
  });
  return (
    <Surroundings.Provider value={{ place, isLeft }}>
      <Fragment key={shown.turn}>{shown.children}</Fragment>
    </Surroundings.Provider>
  );
}
