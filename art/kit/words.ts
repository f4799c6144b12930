import { cream, darkRed } from './colours';
import { newId } from './svg';

type Style = {
  colours?: [string, string];
  outline?: string;
  border?: number;
  turn?: number;
  spacing?: number;
};

/**
 * Playful lettering with its middle at (x, y): a light face over a dark outline that is deeper below,
 * so that it reads on any ground.
 */
export const words = (text: string, x: number, y: number, size: number, style: Style = {}): string => {
  const { colours = ['#FFFFFF', cream], outline = darkRed, border = 0.2, turn = 0, spacing = 0 } = style;
  const id = newId();
  const line = (look: string, drop = 0) =>
    `<text x="${x + spacing / 2}" y="${y + size * 0.36 + drop}" font-size="${size}" letter-spacing="${spacing}" text-anchor="middle" font-family="ZCOOL KuaiLe" stroke-linejoin="round" ${look}>${text}</text>`;
  const under = border
    ? line(`fill="${outline}" stroke="${outline}" stroke-width="${size * border}"`, size * 0.05) +
      line(`fill="${outline}" stroke="${outline}" stroke-width="${size * border}"`)
    : '';
  return `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop offset=".3" stop-color="${colours[0]}"/><stop offset=".9" stop-color="${colours[1]}"/></linearGradient><g transform="rotate(${turn} ${x} ${y})">${under}${line(`fill="url(#${id})" stroke="url(#${id})" stroke-width="${border > 0.1 ? size * 0.035 : 0}"`)}</g>`;
};
