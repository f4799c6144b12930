/*
 * Repeats one of several fixed layouts of grey shapes and fades each copy in and out for as long
 * as it is shown. The observer picks the layout by `type` and hands the colour down through the
 * block and the layout to every shape, so none of them reads the theme itself. Each block runs an
 * animation of its own, and the layouts hold no state. Sizes go through the global `pixel`, and
 * widths that depend on the screen through `share`.
 */
import { observer } from 'mobx-react-lite';
import { Animated, type DimensionValue, StyleSheet, View } from 'react-native';
import { useCirculationAnimation } from '#/hooks/useCirculationAnimation';

/**
 * The allowed names come from the keys of `layouts`, so a new layout there can be asked for at
 * once.
 */
type Props = { type?: keyof typeof layouts; quantity?: number; color?: string };
type Painted = { color: string };
type LineProps = Painted & { width?: DimensionValue; height: number; top?: number };

/**
 * On a screen 400 wide, `share(0.8)` gives 320. It is called while drawing, so it takes the width
 * of that moment.
 */
const share = (part: number) => part * Device.width;

/** Grey shapes that breathe in the place of what still loads. */
export const Placeholder = observer(function Placeholder(props: Props) {
  // A `quantity` of 0 counts as not given: the fallback below still draws one block.
  const { type = 'question', quantity, color = Theme.borderColor } = props;
  const Layout = layouts[type];
  // biome-ignore lint/suspicious/noArrayIndexKey: the blocks are all alike
  return Array.from({ length: quantity || 1 }, (_, i) => <Block key={i} Layout={Layout} color={color} />);
});

function Block({ Layout, color }: Painted & { Layout: (props: Painted) => React.ReactElement }) {
  // The hook is the reason for a component per copy: called in the loop above, the number of hooks
  // would change with `quantity`, which React forbids.
  const round = useCirculationAnimation({ duration: 1200, start: true });
  // Both ends have the same opacity, so starting over from 0 makes no jump. At 0.25 the block
  // stands half-way, at 0.8.
  const opacity = round.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0.6, 1, 0.6] });
  return (
    <Animated.View style={[styles.block, { opacity }]} accessible={false}>
      <Layout color={color} />
    </Animated.View>
  );
}

/**
 * Without a `width` the view stretches across its column. Vertical margins add up in React Native,
 * so two lines with the default `top` stand `pixel(5)` + `pixel(5)` apart.
 */
const Line = ({ color, width, height, top = pixel(5) }: LineProps) => (
  <View
    style={{
      width,
      height,
      marginTop: top,
      marginBottom: pixel(5),
      borderRadius: pixel(4),
      backgroundColor: color,
    }}
  />
);
const Bar = ({ color }: Painted) => <View style={[styles.bar, { backgroundColor: color }]} />;
/**
 * A radius of half the size makes a circle, as 12 does for 24; a smaller one only rounds the
 * corners.
 */
const Square = ({ color, size, radius }: Painted & { size: number; radius: number }) => (
  <View
    style={{
      width: size,
      height: size,
      marginRight: pixel(10),
      borderRadius: radius,
      backgroundColor: color,
    }}
  />
);

const layouts = {
  // The shares in the list below are also the keys of their lines, so no share may occur twice.
  question: ({ color }: Painted) => (
    <>
      <View style={[styles.row, styles.author]}>
        <Square color={color} size={pixel(24)} radius={pixel(12)} />
        <Bar color={color} />
      </View>
      <Line color={color} height={pixel(15)} />
      <Line color={color} height={pixel(15)} width={share(0.8)} />
      <View style={[styles.content, { backgroundColor: color }]} />
      {[0.7, 0.5, 0.6, 0.8].map((part) => (
        <Line key={part} color={color} height={pixel(20)} width={share(part)} top={pixel(15)} />
      ))}
    </>
  ),
  comment: ({ color }: Painted) => (
    <View style={styles.row}>
      <Square color={color} size={pixel(30)} radius={pixel(15)} />
      <View style={styles.rest}>
        <View style={styles.name}>
          <Bar color={color} />
        </View>
        <Line color={color} height={pixel(20)} />
        <Line color={color} height={pixel(20)} />
      </View>
    </View>
  ),
  list: ({ color }: Painted) => (
    <View style={styles.row}>
      <Square color={color} size={pixel(48)} radius={pixel(2)} />
      <View style={styles.rest}>
        <Line color={color} height={pixel(20)} />
        <Line color={color} height={pixel(20)} />
      </View>
    </View>
  ),
};

const styles = StyleSheet.create({
  block: { padding: pixel(15) },
  row: { flexDirection: 'row' },
  author: { alignItems: 'center', marginBottom: pixel(5) },
  name: { height: pixel(30), justifyContent: 'center' },
  rest: { flex: 1 },
  bar: { width: pixel(80), height: pixel(15), borderRadius: pixel(4) },
  content: { height: pixel(100), marginVertical: pixel(15), borderRadius: pixel(6) },
});
