import { type ReactElement, useEffect, useRef } from 'react';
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
  const { items, keyOf, height, firstIndex = 0, renderPage, footer, empty } = props;
  const latest = useRef(props);
  latest.current = props;
  const shown = useRef(firstIndex);
  const moved = useRef(false);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  const tell = (index: number) => {
    shown.current = index;
    moved.current = true;
    latest.current.onPage(index);
  };
  const follow = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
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
      ListFooterComponent={footer}
      ListEmptyComponent={empty}
    />
  );
}
