import { type ReactElement, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

type Props<Item> = {
  items: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  /** Of the list, and of each page. */
  height: number;
  firstIndex?: number;
  renderPage: (item: Item, index: number) => ReactElement;
  /** Told as soon as another page fills more of the view than the one before; first when the user has moved the list. */
  onPage: (index: number) => void;
  /** The list has come to rest on this page. */
  onRest?: (index: number) => void;
  footer?: ReactElement;
  empty?: ReactElement;
};

/** Without a scroll event for this long, in ms, a page has come to rest. Browsers don't tell. */
const rest = 120;

/** Pages as high as the list, one below the other. Only the page in view and its neighbours are drawn. */
export function PageList<Item>(props: Props<Item>) {
  const { items, keyOf, height, renderPage, footer, empty } = props;
  const [firstIndex] = useState(props.firstIndex ?? 0);
  const list = useRef<FlatList>(null);
  const latest = useRef(props);
  latest.current = props;
  const shown = useRef(firstIndex);
  const moved = useRef(false);
  const offset = useRef(0);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  const tell = (index: number) => {
    shown.current = index;
    moved.current = true;
    latest.current.onPage(index);
  };
  const stay = (index: number) =>
    list.current?.scrollToOffset({ offset: index * latest.current.height, animated: false });
  // Pages have gone: the one in view stays in view, or else the next that is left. More have come: whoever waited
  // below the last one sees that again. Browsers would take him along to the new end, phones leave him between two.
  const before = useRef(items);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the pages change
  useLayoutEffect(() => {
    const held = before.current;
    before.current = items;
    const waited = held.length > 0 && offset.current > (held.length - 1) * height;
    if (waited && items.length > held.length) stay(shown.current);
    if (items.length >= held.length || items.length === 0) return;
    const places = new Map(items.map((item, index) => [keyOf(item, index), index]));
    const stays = held.slice(shown.current).find((item, i) => places.has(keyOf(item, shown.current + i)));
    const index = stays ? (places.get(keyOf(stays, held.indexOf(stays))) ?? 0) : items.length - 1;
    if (index === shown.current) return;
    stay(index);
    tell(index);
  }, [items]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    // Browsers tell of a screen that is covered: it has no position, and its page stays.
    if (layoutMeasurement.height === 0) return;
    offset.current = contentOffset.y;
    const last = latest.current.items.length - 1;
    const index = Math.max(0, Math.min(last, Math.round(contentOffset.y / height)));
    if (index !== shown.current) tell(index);
    clearTimeout(settling.current);
    settling.current = setTimeout(() => {
      if (!moved.current) tell(index);
      latest.current.onRest?.(index);
    }, rest);
  };

  return (
    <FlatList
      ref={list}
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => renderPage(item, index)}
      getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
      initialScrollIndex={firstIndex}
      pagingEnabled
      bounces={false}
      overScrollMode="never"
      scrollsToTop={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      removeClippedSubviews={!Device.IOS}
      initialNumToRender={1}
      maxToRenderPerBatch={2}
      windowSize={3}
      updateCellsBatchingPeriod={0}
      scrollEventThrottle={16}
      onScroll={follow}
      // Browsers move nothing while another screen covers it.
      onLayout={() => stay(shown.current)}
      ListFooterComponent={footer}
      ListEmptyComponent={empty}
    />
  );
}
