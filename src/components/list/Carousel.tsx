/*
 * Shows a row of slides in a paging scroll view, with a dot for each item. Timer and finger both
 * only move the scroll view; once scrolling has been quiet for a moment, `settle` turns the offset
 * into `shown`. A new `shown` moves the highlighted dot and starts the wait for the next slide.
 * While the screen isn't in front, or with fewer than two items, nothing moves by itself.
 */
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useInFront } from '#/hooks/useInFront';

type Props<Item> = {
  items: readonly Item[];
  width: number;
  height: number;
  renderItem: (item: Item) => ReactElement;
  /** How long, in ms, each slide stays by itself. */
  stay: number;
};

/** Slides that follow one another by themselves, and under the finger, round and round. */
export function Carousel<Item extends { id: number }>(props: Props<Item>) {
  const { items, width, height, renderItem, stay } = props;
  const scroller = useRef<ScrollView>(null);
  const inFront = useInFront();
  const [shown, setShown] = useState(0);
  // Kept in a ref, since a new timer must not draw the slides again. The effect below clears it on
  // unmount.
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  // The first slide stands behind the last one too; from there it's back to the start, unseen.
  const slides = items.length > 1 ? [...items, items[0]] : items;
  // With three slides 300 wide, an offset of 900 is slide 3, the copy: the view jumps to 0 and `3
  // % 3` marks the first dot.
  const settle = (x: number) => {
    const slide = Math.round(x / width);
    if (slide === items.length) scroller.current?.scrollTo({ x: 0, animated: false });
    setShown(slide % items.length);
  };

  // From the last item, `shown + 1` leads to the copy, so the movement goes on forwards. The
  // cleanup drops a pending step when the slide, the size or the screen's state changes.
  useEffect(() => {
    if (!inFront || items.length < 2) return;
    const timer = setTimeout(() => scroller.current?.scrollTo({ x: (shown + 1) * width }), stay);
    return () => clearTimeout(timer);
  }, [inFront, items.length, shown, stay, width]);

  return (
    <View style={[styles.frame, { width, height }]}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // Each event puts `settle` off by another 120 ms, so it sees only the offset at which
          // the scrolling ended.
          clearTimeout(rest.current);
          rest.current = setTimeout(() => settle(nativeEvent.contentOffset.x), 120);
        }}
      >
        {slides.map((item, i) => (
          <View key={i === items.length ? 'first again' : item.id} style={{ width, height }}>
            {renderItem(item)}
          </View>
        ))}
      </ScrollView>
      {items.length > 1 && (
        <View style={styles.dots}>
          {items.map(({ id }, i) => (
            <View key={id} style={[styles.dot, i === shown && { backgroundColor: Theme.primaryColor }]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: pixel(10) },
  dots: {
    position: 'absolute',
    right: pixel(10),
    bottom: pixel(6),
    flexDirection: 'row',
    gap: pixel(5),
    pointerEvents: 'none',
  },
  dot: { width: pixel(6), height: pixel(6), borderRadius: pixel(3), backgroundColor: '#FFF' },
});
