import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { FeDropShadow, Filter, G, Path } from 'react-native-svg';

/** The shapes of one icon: path data on a grid of 1024 units. */
export type Glyph = readonly string[];

type Props = {
  name: Glyph;
  size?: number;
  color?: string;
  /** From grid units to points; by default 1000 units fill the icon. */
  scale?: number;
  offset?: { x: number; y: number };
  shadowColor?: string;
  shadowRadius?: number;
  ShadowOffsetX?: number;
  ShadowOffsetY?: number;
  /** Shows the icon's square. */
  __debugBG?: string;
  style?: StyleProp<ViewStyle>;
};

export function SvgIcon(props: Props) {
  const { name, size = 28, color = '#222', scale = 0.001 * size, offset = { x: 0, y: 0 }, style } = props;
  const { shadowColor = 'transparent', shadowRadius = 0, ShadowOffsetX = 0, ShadowOffsetY = 0 } = props;
  const { __debugBG = 'transparent' } = props;
  const shadow = useId();
  return (
    // Browsers would lay it below the pictures behind it.
    <Svg width={size} height={size} style={[{ position: 'relative', backgroundColor: __debugBG }, style]}>
      {shadowRadius > 0 && (
        <Filter id={shadow}>
          <FeDropShadow
            dx={ShadowOffsetX}
            dy={ShadowOffsetY}
            stdDeviation={shadowRadius}
            floodColor={shadowColor}
          />
        </Filter>
      )}
      {name.map((d) => (
        <G key={d} filter={shadowRadius > 0 ? `url(#${shadow})` : undefined}>
          <Path
            d={d}
            fill={color}
            stroke={color}
            transform={`translate(${offset.x} ${offset.y}) scale(${scale})`}
          />
        </G>
      ))}
    </Svg>
  );
}
