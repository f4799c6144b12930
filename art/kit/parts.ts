/** Things that return in many pictures. Each is drawn here once. */
import { brown, cream, gold, orange, red, yellow } from './colours';
import { icon, object } from './objects';
import {
  box,
  chance,
  disc,
  inside,
  type Look,
  move,
  oval,
  type Paint,
  type Picture,
  path,
  picture,
  turn,
} from './svg';

/** Soft light behind something. */
export const glow = (x: number, y: number, r: number, colour = '#FFE58A', opacity = 0.9): string =>
  disc(x, y, r, {
    fill: { colours: [colour, `${colour}99`, `${colour}00`], stops: [0, 0.35, 1], radial: true },
    opacity,
  });

/** Soft shade on the ground below something. */
export const shade = (x: number, y: number, rx: number, ry = rx / 6, colour = '#3B1D00'): string =>
  oval(x, y, rx, ry, { fill: { colours: [`${colour}66`, `${colour}00`], radial: true } });

/** An even number of rays that fade towards their ends. */
export const rays = (
  x: number,
  y: number,
  r: number,
  colour = '#FFFFFF',
  opacity = 0.3,
  count = 12,
): string => {
  const edge = (n: number) => {
    const at = (n * 2 * Math.PI) / count;
    return `${(r * Math.cos(at)).toFixed(2)} ${(r * Math.sin(at)).toFixed(2)}`;
  };
  const all = Array.from({ length: count }, (_, n) => `M0 0L${edge(n - 0.25)}L${edge(n + 0.25)}Z`);
  const fill = { colours: [colour, `${colour}00`], stops: [0.1, 0.95], radial: true };
  return move(x, y, path(all.join(''), { fill, opacity }));
};

/** Paper snips strewn over a field, the same ones each time. */
export const confetti = (
  x: number,
  y: number,
  w: number,
  h: number,
  count: number,
  size = 5,
  seed = 1,
): string => {
  const next = chance(seed);
  const colours = [red, yellow, '#4CC3FF', '#6FDB8C', '#FF8FB8', orange];
  return Array.from({ length: count }, (_, n) => {
    const [cx, cy, angle] = [x + next() * w, y + next() * h, next() * 180];
    const fill = colours[n % colours.length] as string;
    const s = size * (0.7 + next() * 0.6);
    const snip = n % 3 ? box(cx - s / 2, cy - s / 4, s, s / 2, s / 8, fill) : disc(cx, cy, s / 3, fill);
    return turn(angle, cx, cy, snip);
  }).join('');
};

/** A four-pointed twinkle. */
export const twinkle = (x: number, y: number, r: number, colour = '#FFFFFF', opacity = 1): string =>
  path(
    `M${x} ${y - r}Q${x + r * 0.15} ${y - r * 0.15} ${x + r} ${y}Q${x + r * 0.15} ${y + r * 0.15} ${x} ${y + r}Q${x - r * 0.15} ${y + r * 0.15} ${x - r} ${y}Q${x - r * 0.15} ${y - r * 0.15} ${x} ${y - r}Z`,
    { fill: colour, opacity },
  );

/** A five-pointed star with soft points; `r` reaches to its points. */
export const star = (x: number, y: number, r: number, look: Look | Paint): string => {
  const corners = Array.from({ length: 10 }, (_, n) => {
    const [at, reach] = [(n * Math.PI) / 5 - Math.PI / 2, n % 2 ? r * 0.5 : r];
    return [x + reach * Math.cos(at), y + reach * Math.sin(at)] as const;
  });
  const between = (a: readonly number[], b: readonly number[], by: number) =>
    a.map((v, i) => (v + ((b[i] ?? v) - v) * by).toFixed(2)).join(' ');
  const d = corners.map((corner, n) => {
    const before = corners[(n + 9) % 10] as readonly number[];
    const after = corners[(n + 1) % 10] as readonly number[];
    const soft = n % 2 ? 0.12 : 0.22;
    return `${n ? 'L' : 'M'}${between(corner, before, soft)}Q${corner.map((v) => v.toFixed(2)).join(' ')} ${between(corner, after, soft)}`;
  });
  return path(`${d.join('')}Z`, look);
};

/** A round piece with a rim: coins, points, tokens. What stands on it is drawn over it. */
export const coin = (x: number, y: number, r: number, colours: string[] = gold, rim = '#E08A06'): string =>
  disc(x, y, r, rim) +
  disc(x, y - r * 0.04, r * 0.95, { colours, angle: 60 }) +
  disc(x, y, r * 0.74, { fill: { colours: [...colours].reverse(), angle: 60 }, opacity: 0.75 }) +
  path(`M${x - r * 0.62} ${y - r * 0.5}A${r * 0.8} ${r * 0.8} 0 0 1 ${x + r * 0.1} ${y - r * 0.84}`, {
    stroke: '#FFFFFF',
    width: r * 0.1,
    opacity: 0.75,
  });

/** A glossy rounded button or plate without words. */
export const plate = (
  x: number,
  y: number,
  w: number,
  h: number,
  colours: string[],
  edge: string,
  r = h / 2,
): string =>
  box(x, y, w, h, r, edge) +
  box(x, y, w, h * 0.93, Math.min(r, h * 0.465), colours) +
  box(x + h * 0.22, y + h * 0.08, w - h * 0.44, h * 0.3, h * 0.15, { fill: ['#FFFFFF88', '#FFFFFF11'] });

/** The pill that guidance cards show as their button. */
export const pill = (x: number, y: number, w: number, h: number): string =>
  plate(x - w / 2, y - h / 2, w, h, ['#FFE27A', '#FFB629'], '#E07E05');

/** A ribbon band with folded ends; a title stands on it. */
export const ribbon = (
  x: number,
  y: number,
  w: number,
  h: number,
  colours: string[],
  dark: string,
): string => {
  const [end, drop] = [h * 0.8, h * 0.22];
  const tail = (side: number) => {
    const [inner, outer] = [x + side * (w / 2 - end * 0.75), x + side * (w / 2 + end * 0.35)];
    return path(
      `M${inner} ${y - h / 2 + drop}H${outer}L${outer - side * h * 0.35} ${y + drop}L${outer} ${y + h / 2 + drop}H${inner}Z`,
      dark,
    );
  };
  return tail(-1) + tail(1) + box(x - w / 2 + end * 0.25, y - h / 2, w - end * 0.5, h, h * 0.12, colours);
};

/** A speech bubble: a rounded box whose tail points to (tx, ty). */
export const bubble = (
  x: number,
  y: number,
  w: number,
  h: number,
  r: number,
  [tx, ty]: [number, number],
  look: Look | Paint,
): string => {
  const [cx, cy] = [x + w / 2, y + h / 2];
  const wide = Math.min(w, h) * 0.2;
  const across = ty > y && ty < y + h;
  const base = across ? (tx < cx ? x + 0.5 : x + w - 0.5) : ty < cy ? y + 0.5 : y + h - 0.5;
  const along = across
    ? Math.min(Math.max(ty, y + r + wide), y + h - r - wide)
    : Math.min(Math.max(tx, x + r + wide), x + w - r - wide);
  const tail = across
    ? `M${base} ${along - wide}L${tx} ${ty}L${base} ${along + wide}Z`
    : `M${along - wide} ${base}L${tx} ${ty}L${along + wide} ${base}Z`;
  const outline = `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - w}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}Z`;
  return path(outline, look) + path(tail, look);
};

/** Velquo's owl, who asks the questions: always in its scholar's cap. */
export const owl = (x: number, y: number, size: number, tilt = 0): string =>
  turn(
    tilt,
    x,
    y,
    object('owl', x, y + size * 0.08, size * 0.92) +
      object('graduation-cap', x, y - size * 0.34, size * 0.62),
  );

/** The hand of all guidance, pointing where `angle` says: 0 is up. */
export const hand = (x: number, y: number, size: number, angle = 0): string =>
  turn(angle, x, y, object('backhand-index-pointing-up', x, y, size));

/** The arrow of all guidance: a lively curve from one point to another, bent to one side. */
export const arrow = (from: [number, number], to: [number, number], bend = 0.25, width = 5): string => {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const [mx, my] = [from[0] + dx / 2 - dy * bend, from[1] + dy / 2 + dx * bend];
  const heading = Math.atan2(to[1] - my, to[0] - mx);
  const barb = (side: number) => {
    const at = heading + Math.PI + side * 0.55;
    return `M${to[0]} ${to[1]}L${to[0] + Math.cos(at) * width * 3.2} ${to[1] + Math.sin(at) * width * 3.2}`;
  };
  const d = `M${from[0]} ${from[1]}Q${mx} ${my} ${to[0]} ${to[1]}${barb(1)}${barb(-1)}`;
  return path(d, { stroke: brown, width: width * 1.9 }) + path(d, { stroke: yellow, width });
};

/** The ring that guidance draws around the spot it speaks of. */
export const ring = (x: number, y: number, w: number, h: number, r = h / 2): string =>
  box(x, y, w, h, r, { stroke: yellow, width: 2.5, dash: '7 6' }) +
  box(x, y, w, h, r, { fill: cream, opacity: 0.12 });

/** A sign alone, filling its picture: the icon set leaves a twelfth of its box empty on each side. */
export const sign = (name: string, colour: string, width = 24, height = width): Picture =>
  picture(width, height, icon(name, width / 2, height / 2, Math.min(width, height) * 1.2, colour));

/** A round mark: a white sign on a coloured disc. */
export const mark = (name: string, colours: string[], size = 50, colour = '#FFFFFF'): Picture =>
  picture(
    size,
    size,
    disc(size / 2, size / 2, size / 2, colours),
    icon(name, size / 2, size / 2, size * 0.62, colour),
  );

/** The sign of the yuan. */
export const yuan = (x: number, y: number, size: number, colour: string): string => {
  const s = size / 2;
  return path(
    `M${x - 0.62 * s} ${y - s}L${x} ${y - 0.1 * s}L${x + 0.62 * s} ${y - s}M${x} ${y - 0.1 * s}V${y + s}M${x - 0.6 * s} ${y}H${x + 0.6 * s}M${x - 0.6 * s} ${y + 0.42 * s}H${x + 0.6 * s}`,
    { stroke: colour, width: size * 0.17 },
  );
};

/** Coins: points carry a star, money carries the yuan. */
export const goldPiece = (x: number, y: number, r: number): string =>
  coin(x, y, r) + star(x, y, r * 0.5, '#FFF6CF');
export const cash = (x: number, y: number, r: number): string =>
  coin(x, y, r) + yuan(x, y, r * 0.8, '#B96A00');

export const banknote = (x: number, y: number, w: number, angle = 0): string => {
  const h = w * 0.56;
  return turn(
    angle,
    x,
    y,
    box(x - w / 2, y - h / 2, w, h, h * 0.12, ['#7FE0A2', '#3DB873']) +
      box(x - w * 0.44, y - h * 0.38, w * 0.88, h * 0.76, h * 0.08, {
        stroke: '#E4FFEC',
        width: w * 0.018,
        opacity: 0.8,
      }) +
      disc(x, y, h * 0.3, '#E9FFF0') +
      turn(Math.abs(angle) > 45 ? -90 : 0, x, y, yuan(x, y, h * 0.34, '#2A9A5A')),
  );
};
/** Two notes that look out of something. */
export const banknotes = (x: number, y: number, w: number): string =>
  banknote(x - w * 0.22, y + w * 0.03, w, 66) +
  banknote(x + w * 0.2, y, w, 108) +
  banknote(x, y - w * 0.08, w, 88);

/** A white wing that grows to the left from (x, y). */
export const wing = (x: number, y: number, size: number, colours: string[]): string =>
  move(
    x,
    y,
    ...[0, 1, 2].map((n) =>
      turn(
        -24 + n * 24,
        0,
        0,
        path(
          `M0 ${-0.19 * size}Q${-0.7 * size} ${-0.41 * size} ${-size + 0.16 * n * size} ${-0.1 * size}Q${-0.58 * size} ${0.16 * size} 0 ${0.16 * size}Z`,
          colours,
        ),
      ),
    ),
  );

export const flyingMoney = (x: number, y: number, w: number, angle = -14): string => {
  const feathers = ['#FFFFFF', '#D6E2F5'];
  const left = wing(x - w * 0.42, y - w * 0.1, w * 0.42, feathers);
  return turn(
    angle,
    x,
    y,
    left + move(2 * x, 0, `<g transform="scale(-1 1)">${left}</g>`) + banknote(x, y, w),
  );
};

export const moneyBag = (x: number, y: number, size: number): string => {
  const s = size / 100;
  return `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${s})">${
    path('M36 8Q43 14 50 8Q57 14 64 8L70 5L62 27H38L30 5Z', ['#FFD88A', '#F0A63C']) +
    path('M38 27H62C84 42 95 62 93 78C91 94 74 97 50 97C26 97 9 94 7 78C5 62 16 42 38 27Z', {
      colours: ['#FFD98C', '#F7AE3F', '#E08A22'],
      angle: 70,
    }) +
    box(33, 23, 34, 8, 4, '#C96F14') +
    disc(50, 65, 20, '#FFF3D0') +
    yuan(50, 65, 24, '#D9820A')
  }</g>`;
};

/**
 * A red packet with its middle at (x, y), `w` wide and 1.18 times as high.
 * Opened, its flap stands up and `content` looks out of it; its middle is then that of the pocket.
 */
export const packet = (x: number, y: number, w: number, content?: string, front?: string): string => {
  const h = w * 1.18;
  const [left, top, r] = [x - w / 2, y - h / 2, w * 0.1];
  const flap = (to: number) =>
    `M${left + r} ${top}H${left + w - r}Q${left + w} ${top} ${left + w} ${top + r * to}Q${x} ${top + w * 0.8 * to} ${left} ${top + r * to}Q${left} ${top} ${left + r} ${top}Z`;
  const pocket =
    box(left, top, w, h, r, { colours: ['#FF6A57', '#E3342B', '#C81F1F'], angle: 70 }) +
    path(`M${left + w * 0.08} ${top + h * 0.92}H${left + w * 0.92}`, {
      stroke: '#FF9B83',
      width: w * 0.02,
      opacity: 0.5,
    });
  const seal = (cy: number) => coin(x, cy, w * 0.165) + star(x, cy, w * 0.085, '#C9700A');
  if (content === undefined)
    return (
      pocket +
      path(flap(1.12), { fill: '#8F1010', opacity: 0.4 }) +
      path(flap(1), { fill: ['#FF8F75', '#F5604A'], stroke: '#FFC2A0', width: w * 0.018 }) +
      seal(top + w * 0.45)
    );
  const mouth = `M${left} ${top + r * 0.6}Q${x} ${top + w * 0.43} ${left + w} ${top + r * 0.6}`;
  return (
    path(flap(-0.85), ['#D42A24', '#A81616']) +
    box(left + w * 0.05, top - w * 0.02, w * 0.9, w * 0.3, w * 0.05, '#8F1010') +
    content +
    inside(path(`${mouth}V${top + h + 1}H${left}Z`, '#000000'), pocket) +
    path(mouth, { stroke: '#FFB19A', width: w * 0.025, opacity: 0.8 }) +
    (front ?? seal(top + h * 0.62))
  );
};

/** Two branches of laurel around (x, y), open above; they reach a little beyond `r`. */
export const laurel = (x: number, y: number, r: number, colours: string[] = gold, pairs = 6): string => {
  const [stem, length] = [r * 0.92, (r * 2.1) / pairs];
  const leaf = `M0 0Q${length * 0.34} ${-length * 0.5} 0 ${-length}Q${-length * 0.34} ${-length * 0.5} 0 0Z`;
  const branch = (side: number) => {
    const leaves = Array.from({ length: pairs }, (_, n) => {
      const at = ((14 + (n * 120) / pairs) * Math.PI) / 180;
      const along = (Math.atan2(side * Math.cos(at), Math.sin(at)) * 180) / Math.PI;
      const pair = [38, -38].map((spread) => turn(along + side * spread, 0, 0, path(leaf, colours)));
      return move(x + side * stem * Math.sin(at), y + stem * Math.cos(at), ...pair);
    });
    const end = `${x + side * stem * 0.8} ${y - stem * 0.6}`;
    const line = `M${x + side * stem * 0.08} ${y + stem}A${stem} ${stem} 0 0 ${side > 0 ? 0 : 1} ${end}`;
    return path(line, { stroke: colours.at(-1), width: r * 0.05 }) + leaves.join('');
  };
  return branch(1) + branch(-1);
};

/** A disc whose rim runs in soft waves, like a seal or a bottle cap. */
export const rosette = (
  x: number,
  y: number,
  r: number,
  look: Look | Paint,
  waves = 12,
  depth = 0.06,
): string => {
  const points = Array.from({ length: waves * 8 }, (_, n) => {
    const at = (n * Math.PI) / (waves * 4);
    const reach = r * (1 - depth + depth * Math.cos(at * waves));
    return `${(x + reach * Math.sin(at)).toFixed(2)} ${(y - reach * Math.cos(at)).toFixed(2)}`;
  });
  return path(`M${points.join('L')}Z`, look);
};

/** A question mark with its middle at (x, y), `size` high. */
export const ask = (x: number, y: number, size: number, colour: Paint, width = 0.17): string => {
  const s = size * (1 - width / 2);
  return (
    path(
      `M${x - 0.25 * s} ${y - 0.22 * s}A${0.25 * s} ${0.25 * s} 0 1 1 ${x + 0.1 * s} ${y + 0.01 * s}Q${x} ${y + 0.05 * s} ${x} ${y + 0.19 * s}`,
      { stroke: colour, width: size * width },
    ) + disc(x, y + 0.43 * s, size * width * 0.6, colour)
  );
};

/** A pencil that writes a question, on a field of this size. */
export const quizPencil = (size: number, colour: string): string =>
  icon('edit-2-fill', size * 0.37, size * 0.62, size * 0.8, colour) +
  ask(size * 0.82, size * 0.28, size * 0.46, colour);

/** The square on which app icons and covers stand, 100 × 100. */
export const tile = (colours: string[], r = 0): string =>
  inside(
    box(0, 0, 100, 100, r, '#000000'),
    box(0, 0, 100, 100, 0, { colours, angle: 60 }),
    disc(18, 6, 52, { fill: '#FFFFFF', opacity: 0.1 }),
  );

/** A writing brush whose wet tip touches (x, y), `size` long. */
export const inkBrush = (x: number, y: number, size: number, angle = 0): string =>
  move(
    x,
    y,
    `<g transform="rotate(${angle}) scale(${size / 80})">${
      path('M0 0C-2 -4 -6.500 -9 -5 -20H5C6.500 -9 2 -4 0 0Z', {
        colours: ['#F7F1E6', '#DED3C0', '#2B2530', '#17131F'],
        stops: [0, 0.25, 0.6, 1],
      }) +
      box(-3.6, -76, 7.2, 54, 2.5, { colours: ['#F2C58A', '#D08E4A', '#A8672C'], angle: 0 }) +
      box(-5.4, -25, 10.8, 6, 2, { colours: ['#FFE08A', '#D9920F'], angle: 0 }) +
      box(-4.4, -80, 8.8, 6, 2, { colours: ['#FFE08A', '#D9920F'], angle: 0 })
    }</g>`,
  );

/** A red lantern with a tassel, `size` high. */
export const lantern = (x: number, y: number, size: number): string => {
  const cap = { colours: ['#FFE08A', '#F2A91E'], angle: 90 };
  const rib = { stroke: '#FFC45C', width: 1.6, opacity: 0.75 };
  return move(
    x,
    y,
    `<g transform="scale(${size / 100})">${
      path('M0 -50V-36', { stroke: '#E39A1A', width: 3 }) +
      path('M-7 30V44M0 30V50M7 30V44', { stroke: '#FFB629', width: 3.4 }) +
      oval(0, -4, 41, 30, { colours: ['#FF8166', '#EE3B2E', '#B9161A'], stops: [0, 0.5, 1], angle: 75 }) +
      oval(0, -4, 27, 30, rib) +
      oval(0, -4, 10, 30, rib) +
      oval(-21, -15, 7, 9, { fill: '#FFFFFF', opacity: 0.28 }) +
      box(-16, -38, 32, 8, 3, cap) +
      box(-16, 23, 32, 8, 3, cap)
    }</g>`,
  );
};

/** A mountain from its white top at (x, top) down to `foot`, `w` wide there. */
export const snowPeak = (x: number, top: number, foot: number, w: number, colours: string[]): string => {
  const at = (across: number, down: number) => `${x + across * w} ${top + (foot - top) * down}`;
  const snow = [at(0.16, 0.32), at(0.06, 0.24), at(0, 0.36), at(-0.07, 0.24), at(-0.16, 0.32)];
  return (
    path(`M${at(0, 0)}L${at(0.5, 1)}H${x - w / 2}Z`, { fill: colours, stroke: colours[0], width: 2 }) +
    path(`M${at(0, 0)}L${snow.join('L')}Z`, { fill: '#FFFFFF', stroke: '#FFFFFF', width: 2.2 })
  );
};
