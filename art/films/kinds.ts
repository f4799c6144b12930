/** The kinds of films. Each is filled with facts. */
import { object } from '../kit/objects';
import { glow, shade } from '../kit/parts';
import { box, disc, fade, move, oval, type Paint, path, turn, zoom } from '../kit/svg';
import { words } from '../kit/words';
import { during, line, type Scene, soft } from './stage';

/** Something to look at: a modelled thing by its name, or a drawing within 100 × 100 around (0, 0). */
export type Thing = string | { drawn: string };
/**
 * Both sorts are first brought to a box of 200, a drawing by doubling its 100, then scaled by
 * `size / 200` and moved. So `size` means the same for either: 66 scales by 0.33. `flip` works on
 * modelled things only; a drawing ignores it.
 */
const show = (thing: Thing, x: number, y: number, size: number, flip = false): string =>
  move(
    x,
    y,
    zoom(size / 200, typeof thing === 'string' ? object(thing, 0, 0, 200, { flip }) : zoom(2, thing.drawn)),
  );
export const ball = (...colours: string[]): Thing => ({
  drawn: disc(0, 0, 50, { colours, angle: 60 }) + oval(-16, -22, 14, 9, { fill: '#FFFFFF', opacity: 0.35 }),
});

/**
 * `race` compares its sky with this very array to decide on the meadow. A copy with equal colours
 * would lose the grass.
 */
const day = ['#8FD4FF', '#DDF4FF'];
const night = ['#141A44', '#2B2F6B'];
/**
 * Two layers for a picture 540 wide and 960 high; the darker one is drawn second and lies in
 * front.
 */
const hills = (colour: string, dark: string): string =>
  path('M0 690Q140 640 300 684T540 660V960H0Z', colour) + path('M0 780Q200 730 540 800V960H0Z', dark);
const meadow = hills('#9BDB7C', '#6CBF62');

type Runner = { thing: Thing; name: string; speed: number; flip?: boolean };

/** All start together and run as fast as they really do; then their figures show. */
export const race = (unit: string, runners: Runner[], sky: Paint = day): Scene => {
  const fastest = Math.max(...runners.map(({ speed }) => speed));
  return {
    sky,
    at: (second) => {
      const lane = (n: number) => 285 + n * 82;
      return (
        (sky === day ? meadow : '') +
        runners
          .map(({ thing, name, speed, flip }, n) => {
            // All run from second 1.2 to 7.2 and stop together; the distance shows the speed. Only
            // the fastest covers the full 390: beside a leopard at 110, an elephant at 40 gets 142
            // and stops at x = 217.
            const way = (speed / fastest) * Math.min(1, Math.max(0, second - 1.2) / 6);
            const moves = second > 1.2 && second < 7.2;
            // Adding `n` shifts the hops, so that the lanes don't bounce in step.
            const [x, hop] = [75 + way * 390, moves ? Math.abs(Math.sin(second * 9 + n)) * 7 : 0];
            const y = lane(n);
            // Fades the bare name out and the name with its speed in, one lane 0.3 seconds after
            // the other, once the run is over.
            const figure = during(second, 7.4 + n * 0.3, 7.9 + n * 0.3);
            // Past 300 there is more room behind the runner than before it, so the text changes
            // sides. The winner at x = 465 has its figure centred at 217.5.
            const left = x > 300;
            return (
              box(30, y + 26, 480, 5, 2.5, { fill: '#FFFFFF', opacity: 0.55 }) +
              box(30, y + 26, x - 30, 5, 2.5, '#FF7D35') +
              show(thing, x, y - 6 - hop, 66, flip) +
              fade(1 - figure, words(name, left ? x - 90 : x + 95, y - 4, 28, { outline: '#17325C' })) +
              fade(
                figure,
                words(`${name} ${speed}${unit}`, left ? (x - 40) / 2 + 5 : (x + 40 + 535) / 2, y - 4, 27, {
                  outline: '#17325C',
                }),
              )
            );
          })
          .join('')
      );
    },
  };
};

type Traveller = {
  thing: Thing;
  turn?: number;
  flip?: boolean;
  /** On the ground it goes straight; other ways are bows. */
  grounded?: boolean;
  /** From the upper left to the lower right. */
  down?: boolean;
};

/** From one place to another, while a figure counts up to what the way takes. */
export const journey = (
  from: Thing,
  to: Thing,
  traveller: Traveller,
  figure: (share: number) => string,
  end: string,
  dark = false,
): Scene => ({
  sky: dark ? night : day,
  at: (second) => {
    // The way begins at second 1 and ends at second 8, shortly before the closing line comes in.
    const share = soft((second - 1) / 7);
    const [a, b] = traveller.down
      ? ([
          [95, 450],
          [400, 690],
        ] as const)
      : ([
          [95, 690],
          [425, 440],
        ] as const);
    const bend = traveller.grounded ? 0 : 110;
    const [x, y] = [
      a[0] + (b[0] - a[0]) * share,
      a[1] + (b[1] - a[1]) * share - Math.sin(share * Math.PI) * bend,
    ];
    // A quadratic curve rises to half the height of its control point, so this point lies at twice
    // `bend`. With 110 the control point is 220 above the straight line and the bow peaks at 110,
    // just where the sine above lifts the traveller. In between, the two differ by only a few
    // units.
    const middle = `${(a[0] + b[0]) / 2} ${(a[1] + b[1]) / 2 - bend * 2}`;
    return (
      (dark ? glow(a[0], a[1], 180, '#FFC23D', 0.35) : meadow) +
      path(`M${a.join(' ')}Q${middle} ${b.join(' ')}`, {
        stroke: '#FFFFFF',
        width: 5,
        opacity: 0.7,
        dash: traveller.grounded ? '14 9' : '3 14',
      }) +
      show(from, a[0], a[1], 150) +
      show(to, b[0], b[1], 130) +
      (share > 0 && share < 1
        ? turn(traveller.turn ?? 0, x, y, show(traveller.thing, x, y, 74, traveller.flip))
        : '') +
      line(figure(share), 265, 50, during(second, 0.6, 1)) +
      line(end, 335, 36, during(second, 8.2, 8.8))
    );
  },
});

type Sized = { thing: Thing; name: string; size: number; label: string };

/** One after another stands beside the one before, each as large as it really is: the camera steps back. */
export const sizes = (things: Sized[], dark = false): Scene => {
  // The time each thing has: 2.625 seconds for four. After 10.5 seconds the last one stays,
  // because `step` is capped.
  const beat = 10.5 / things.length;
  // Each stands right of those before, with a little air.
  const places = things.map(
    ({ size }, n) => things.slice(0, n).reduce((sum, one) => sum + one.size, 0) + size / 2 + 0.06 * size * n,
  );
  return {
    sky: dark ? night : day,
    at: (second) => {
      const step = Math.min(things.length - 1, Math.floor(second / beat));
      // The camera's move from the thing before to this one. It takes 0.9 seconds at most and
      // never more than half the beat, so there is time to read the label.
      const going = during(second - step * beat, 0, Math.min(0.9, beat / 2));
      const mix = (of: (n: number) => number) => of(Math.max(0, step - 1)) * (1 - going) + of(step) * going;
      // The scale at which the current thing is 290 high: 52.7 for a giraffe of 5.5. Blending
      // logarithms makes the zoom shrink by equal factors in equal times; blended directly, a step
      // from the planets to the sun would lurch.
      const scale = Math.exp(mix((n) => Math.log(290 / (things[n] as Sized).size)));
      // Where the current thing lies at its own scale. Once the move is done, subtracting this
      // puts it exactly at x = 320, with the smaller ones to its left.
      const centre = mix((n) => (places[n] as number) * (290 / (things[n] as Sized).size));
      const now = things[step] as Sized;
      return (
        (dark ? '' : meadow) +
        things
          .map(({ thing, size }, n) => {
            const [x, high] = [320 + (places[n] as number) * scale - centre, size * scale];
            // Leaves out what hasn't had its turn and what lies wholly outside the 540 wide
            // picture, with 20 to spare.
            if (n > step || x + high / 2 < -20 || x - high / 2 > 560) return '';
            // Only a newcomer fades in. The first thing is there from the start, as second 0 is
            // also the cover.
            const in_ = n === step && step > 0 ? going : 1;
            return fade(
              in_,
              (dark ? '' : shade(x, 722, high * 0.45, high * 0.06)) + show(thing, x, 722 - high / 2, high),
            );
          })
          .join('') +
        line(now.name, 262, 46) +
        line(now.label, 326, 40, step ? going : 1)
      );
    },
  };
};

/** What becomes of something, step by step. */
export const steps = (stages: { thing: Thing; text: string }[], sky: Paint = day): Scene => ({
  sky,
  at: (second) => {
    // Five stages get 2.2 seconds each. The last stays on after second 11, since `step` can't go
    // past it.
    const beat = 11 / stages.length;
    const step = Math.min(stages.length - 1, Math.floor(second / beat));
    const into = second - step * beat;
    const pop = step ? Math.min(1, 0.5 + during(into, 0, 0.35) * 0.58) - 0.08 * during(into, 0.35, 0.6) : 1;
    const { thing, text } = stages[step] as { thing: Thing; text: string };
    const float = Math.sin(second * 2.2) * 7;
    return (
      meadow +
      glow(250, 560, 230, '#FFFFFF', 0.7) +
      shade(250, 700, 90, 12) +
      show(thing, 250, 560 + float, 250 * pop) +
      stages
        .map(({ thing: small }, n) => {
          // Centres the row on 270 whatever the number of stages: five stand from 102 to 438.
          const x = 270 + (n - (stages.length - 1) / 2) * 84;
          const known = n <= step;
          return (
            disc(x, 350, 33, { fill: known ? '#FFFFFF' : '#FFFFFF', opacity: known ? 0.95 : 0.35 }) +
            (known ? show(small, x, 350, 46) : '') +
            (n === step ? disc(x, 350, 33, { stroke: '#FF7D35', width: 4 }) : '')
          );
        })
        .join('') +
      line(text, 262, 44)
    );
  },
});

/** A figure that grows while something beats, turns or gathers. */
export const count = (
  to: number,
  text: (value: number) => string,
  end: string,
  draw: (second: number, share: number) => string,
  dark = false,
): Scene => ({
  sky: dark ? night : day,
  at: (second) => {
    // Counts from second 0.8 to second 8. The same share goes to `draw`, so the picture keeps pace
    // with the figure.
    const share = soft((second - 0.8) / 7.2);
    return (
      (dark ? '' : meadow) +
      draw(second, share) +
      // The first picture is the cover, where a figure would stand for the answer.
      line(text(to * share), 268, 58, during(second, 0.4, 0.8)) +
      line(end, 342, 36, during(second, 8.2, 8.8))
    );
  },
});
export { show };
