import {
  Children,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { InFrontContext } from '#/hooks/useInFront';
import { nativeDriver } from '#/platform/nativeDriver';
import { DefaultTabBar } from './tabBars';

export type TabBarProps = {
  tabs: string[];
  activeTab: number;
  goToPage: (page: number) => void;
  /** The scroll position in pages, with fractions between two. */
  scrollValue: Animated.AnimatedInterpolation<number>;
  containerWidth: number;
};

type Props = {
  /** `TabPage`s. */
  children: ReactNode;
  renderTabBar?: (bar: TabBarProps) => ReactElement;
  initialPage?: number;
  onChangeTab?: (page: number) => void;
  /** How many pages beside the shown one are drawn ahead. */
  prerenderingSiblingsNumber?: number;
};

export const TabPage = ({ children }: { tabLabel: string; children: ReactNode }) => children;
type TabPageElement = ReactElement<{ tabLabel: string }>;

/** Pages side by side: one swipes between them or taps a tab. A page is drawn when it first comes into sight. */
export function ScrollTabView(props: Props) {
  const {
    children,
    renderTabBar = (bar) => <DefaultTabBar {...bar} />,
    initialPage = 0,
    onChangeTab,
    prerenderingSiblingsNumber: ahead = 0,
  } = props;
  const pages = Children.toArray(children).filter((page): page is TabPageElement => isValidElement(page));
  const inFront = useContext(InFrontContext);
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(Device.width);
  const [active, setActive] = useState(initialPage);
  const [seen, setSeen] = useState(() => new Set([initialPage]));
  const [x] = useState(() => new Animated.Value(initialPage * width));
  const open = useRef(initialPage);
  // While a tapped tab's page scrolls in, what it passes doesn't count.
  const heading = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const show = (page: number) => {
    if (page === open.current) return;
    open.current = page;
    setActive(page);
    onChangeTab?.(page);
  };
  const see = (...shown: number[]) => {
    if (shown.some((page) => !seen.has(page))) setSeen(new Set([...seen, ...shown]));
  };
  const goToPage = (page: number) => {
    heading.current ||= page !== open.current;
    see(page);
    show(page);
    scroller.current?.scrollTo({ x: page * width });
  };
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = event.nativeEvent;
    clearTimeout(rest.current);
    // Browsers tell of a screen that is covered: it has no position, and its page stays.
    if (layoutMeasurement.width === 0) {
      heading.current = false;
      return;
    }
    // A phone that turns or unfolds: the pages aren't as wide as their place yet.
    if (Math.abs(layoutMeasurement.width - width) > 1) return;
    const position = contentOffset.x / width;
    see(Math.floor(position + 0.01), Math.ceil(position - 0.01));
    const arrive = () => {
      heading.current = false;
      show(Math.round(position));
    };
    if (heading.current) rest.current = setTimeout(arrive, 120);
    else arrive();
  };
  const stay = () => {
    // Browsers tell late of a layout, when a tapped tab's page may be on its way.
    if (!heading.current) x.setValue(open.current * width);
    scroller.current?.scrollTo({ x: open.current * width, animated: heading.current });
  };
  // The first page stands where it does, however wide it is: to scroll there would only cost a layout.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once the pages are as wide as their place
  useLayoutEffect(() => {
    if (open.current > 0) stay();
  }, [width]);
  const fit = (event: LayoutChangeEvent) => {
    const measured = event.nativeEvent.layout.width;
    if (measured === width) stay();
    // Browsers tell of a screen that is covered.
    else if (measured > 0) setWidth(measured);
  };

  return (
    <View style={styles.fill}>
      {renderTabBar({
        tabs: pages.map((page) => page.props.tabLabel),
        activeTab: active,
        goToPage,
        scrollValue: Animated.divide(x, width),
        containerWidth: width,
      })}
      <Animated.ScrollView
        ref={scroller}
        style={styles.fill}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onLayout={fit}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x } } }], {
          useNativeDriver: nativeDriver,
          listener: follow,
        })}
      >
        {pages.map((page, i) => (
          <View key={page.key} style={{ width, height: '100%' }} aria-hidden={i !== active}>
            <InFrontContext.Provider value={inFront && i === active}>
              {(seen.has(i) || Math.abs(i - active) <= ahead) && page}
            </InFrontContext.Provider>
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
