/*
 * Encodes a text as a QR code and draws all its dark modules as one SVG path, which spares an
 * element per module. The path is computed again only when the text changes; size and colour
 * merely restyle it.
 */
import qrcode from 'qrcode-generator';
import { useMemo } from 'react';
import Svg, { Path } from 'react-native-svg';

type Props = { value: string; size: number; color?: string };

/** A text, mostly an address, for the cameras of other phones. */
export function QrCode({ value, size, color = '#000' }: Props) {
  const { side, d } = useMemo(() => {
    // Type 0 lets the library pick the smallest code that holds the text; 'M' is the error
    // correction level.
    const code = qrcode(0, 'M');
    code.addData(value);
    code.make();
    const side = code.getModuleCount();
    const cells = Array.from({ length: side * side }, (_, i) => [Math.floor(i / side), i % side]);
    const dark = cells.filter(([row, column]) => code.isDark(row, column));
    // One unit square per dark module: row 2, column 5 gives `M5 2h1v1h-1z`. The view box is
    // `side` units wide, so the path scales to any size.
    return { side, d: dark.map(([row, column]) => `M${column} ${row}h1v1h-1z`).join('') };
  }, [value]);
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`} accessibilityLabel={value}>
      <Path d={d} fill={color} />
    </Svg>
  );
}
