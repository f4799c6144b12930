/**
 * Strokes for icons, as path data on a grid of 1024 units. All of them have one weight and round ends.
 * Every outline runs clockwise and every hole the other way, so that strokes may cross freely.
 */
const weight = 80;
const half = weight / 2;

const at = (n: number) => +n.toFixed(1);
const turn = (x: number, y: number, r: number, degrees: number): [number, number] => {
  const angle = (degrees * Math.PI) / 180;
  return [at(x + r * Math.cos(angle)), at(y + r * Math.sin(angle))];
};
const pairs = (flat: number[]) => flat.flatMap((x, i) => (i % 2 ? [] : [[x, flat[i + 1]] as const]));

/** A line through the points x1, y1, x2, y2 and so on. */
export function line(...points: number[]): string {
  const stops = pairs(points);
  return stops
    .slice(1)
    .map(([x, y], i) => {
      const [fromX, fromY] = stops[i];
      const length = Math.hypot(x - fromX, y - fromY);
      const dx = ((fromY - y) / length) * half;
      const dy = ((x - fromX) / length) * half;
      const end = `A ${half} ${half} 0 0 1`;
      return (
        `M ${at(fromX + dx)} ${at(fromY + dy)} ${end} ${at(fromX - dx)} ${at(fromY - dy)} ` +
        `L ${at(x - dx)} ${at(y - dy)} ${end} ${at(x + dx)} ${at(y + dy)} z`
      );
    })
    .join(' ');
}

const circle = (x: number, y: number, r: number, sweep: 0 | 1) =>
  `M ${x - r} ${y} A ${r} ${r} 0 1 ${sweep} ${x + r} ${y} A ${r} ${r} 0 1 ${sweep} ${x - r} ${y} z`;

export const disc = (x: number, y: number, r: number): string => circle(x, y, r, 1);

export const ring = (x: number, y: number, r: number): string =>
  `${circle(x, y, r + half, 1)} ${circle(x, y, r - half, 0)}`;

/** Part of a ring, clockwise between two angles; 0 points right, 90 down. */
export function arc(x: number, y: number, r: number, from: number, to: number): string {
  const large = to - from > 180 ? 1 : 0;
  const [outer, inner] = [r + half, r - half];
  const end = `A ${half} ${half} 0 0 1`;
  return (
    `M ${turn(x, y, outer, from).join(' ')} A ${outer} ${outer} 0 ${large} 1 ${turn(x, y, outer, to).join(' ')} ` +
    `${end} ${turn(x, y, inner, to).join(' ')} ` +
    `A ${inner} ${inner} 0 ${large} 0 ${turn(x, y, inner, from).join(' ')} ${end} ${turn(x, y, outer, from).join(' ')} z`
  );
}

/** A filled rectangle with round corners. */
export const slab = (x: number, y: number, w: number, h: number, r: number): string =>
  `M ${x + r} ${y} h ${w - 2 * r} a ${r} ${r} 0 0 1 ${r} ${r} v ${h - 2 * r} a ${r} ${r} 0 0 1 ${-r} ${r} ` +
  `h ${2 * r - w} a ${r} ${r} 0 0 1 ${-r} ${-r} v ${2 * r - h} a ${r} ${r} 0 0 1 ${r} ${-r} z`;

/** The outline of a rectangle with round corners. */
export function box(x: number, y: number, w: number, h: number, r: number): string {
  const [right, bottom] = [x + w, y + h];
  return [
    line(x + r, y, right - r, y),
    arc(right - r, y + r, r, -90, 0),
    line(right, y + r, right, bottom - r),
    arc(right - r, bottom - r, r, 0, 90),
    line(right - r, bottom, x + r, bottom),
    arc(x + r, bottom - r, r, 90, 180),
    line(x, bottom - r, x, y + r),
    arc(x + r, y + r, r, 180, 270),
  ].join(' ');
}

/** A filled polygon, as large as the closed line through its points. */
export function solid(...points: number[]): string {
  const corners = pairs(points);
  const area = corners.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = corners[(i + 1) % corners.length];
    return sum + x * nextY - nextX * y;
  }, 0);
  const clockwise = area > 0 ? corners : [...corners].reverse();
  return `M ${clockwise.map((corner) => corner.join(' ')).join(' L ')} z ${outline(...points)}`;
}

/** The closed line through the points. */
export const outline = (...points: number[]): string => line(...points, points[0], points[1]);

/** The points of a star: `count` tips at `outer`, with `inner` between them. */
export const star = (x: number, y: number, count: number, outer: number, inner: number): number[] =>
  Array.from({ length: 2 * count }, (_, i) =>
    turn(x, y, i % 2 ? inner : outer, (180 * i) / count - 90),
  ).flat();

/** The two strokes of an arrowhead at a point, which looks along `degrees`. */
export const tip = (x: number, y: number, length: number, degrees: number): string =>
  line(...turn(x, y, length, degrees + 135), x, y, ...turn(x, y, length, degrees - 135));

/** The same drawing at every one of `count` places round a centre. */
export const around = (
  x: number,
  y: number,
  r: number,
  count: number,
  draw: (x: number, y: number, degrees: number) => string,
): string =>
  Array.from({ length: count }, (_, i) => {
    const degrees = (360 * i) / count - 90;
    return draw(...turn(x, y, r, degrees), degrees);
  }).join(' ');

export const ray = (x: number, y: number, length: number, degrees: number): string =>
  line(x, y, ...turn(x, y, length, degrees));
