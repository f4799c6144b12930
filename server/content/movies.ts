/** A longer video, made of one or more films. Its cover is that of the first. */
export type Movie = {
  name: string;
  text: string;
  /** Who appears in it. */
  actors: string;
  /**
   * Free text rather than a union, so the compiler won't catch a misspelt kind. The entries below
   * use 科普, 天文, 生命, 动物, 自然 and 物理.
   */
  type: string;
  /** The media files of its episodes, without an ending. */
  films: string[];
  /**
   * Text, unlike `score`. It may be missing, as in 从头说起, so a reader must cope with `undefined`.
   */
  year?: string;
  country?: string;
  /**
   * A plain number, so a whole score such as 9 carries no decimal: whoever shows it beside 9.3
   * must format it. 大小大不同 has none, which is not the same as a score of 0.
   */
  score?: number;
};

/**
 * Puts the folder before each name and keeps their order: `named('race-flyers', 'race-animals')`
 * gives `['films/race-flyers', 'films/race-animals']`. Entries from the `videos` folder, such as
 * `videos/ball`, can't go through it and are written out in full.
 */
const named = (...names: string[]) => names.map((name) => `films/${name}`);

/** The most watched comes first. */
export const movies: Movie[] = [
  {
    name: '十二秒看懂世界',
    text: '每集只有十二秒，讲清一件你天天见到、却不一定知道的事。',
    actors: '地球、月亮、蓝鲸',
    type: '科普',
    year: '2024',
    country: '中国',
    score: 9.3,
    films: named(
      ...['count-light', 'journey-sunlight', 'count-heart', 'steps-water', 'race-sound', 'size-animals'],
      ...['journey-yangtze', 'count-elephants', 'steps-sunflower', 'race-vehicles', 'journey-moon'],
      ...['size-mountains', 'count-bones', 'steps-chick', 'race-flyers', 'journey-train', 'size-sea'],
      ...['count-octopus', 'steps-bread', 'race-planets', 'journey-thunder', 'size-balls', 'size-planets'],
      'steps-paper',
    ),
  },
  {
    name: '谁是冠军',
    text: '地上跑的、天上飞的，站到同一条起跑线上，谁先到终点？',
    actors: '猎豹、游隼、高铁',
    type: '科普',
    year: '2023',
    country: '中国',
    score: 8.7,
    films: named('race-animals', 'race-flyers', 'race-vehicles'),
  },
  {
    name: '远方有多远',
    text: '带上一只秒表，从地面出发，一直走到太阳。',
    actors: '太阳、月亮、空间站',
    type: '天文',
    year: '2022',
    country: '中国',
    score: 9,
    films: named('journey-station', 'journey-moon', 'journey-sunlight'),
  },
  {
    name: '月亮的脸',
    text: '月亮没有变形，变的是我们看到的那一面。',
    actors: '月亮',
    type: '天文',
    year: '2021',
    country: '中国',
    score: 8.4,
    films: ['videos/moon-phases'],
  },
  {
    name: '大小大不同',
    text: '把它们摆在一起，才知道谁是真正的大个子。',
    actors: '木星、长颈鹿、蓝鲸',
    type: '科普',
    year: '2023',
    country: '中国',
    films: named('size-planets', 'size-animals', 'size-sea'),
  },
  {
    name: '身体里的数字',
    text: '心脏一天跳多少次？骨头有多少块？数完吓一跳。',
    actors: '心脏、骨头、章鱼',
    type: '生命',
    year: '2020',
    score: 8.1,
    films: named('count-heart', 'count-bones', 'count-octopus'),
  },
  {
    name: '从头说起',
    text: '一粒种子、一个蛋、一条毛毛虫，后来都怎么样了？',
    actors: '向日葵、小鸡、蝴蝶',
    type: '生命',
    country: '中国',
    score: 8.8,
    films: named('steps-sunflower', 'steps-chick', 'steps-butterfly'),
  },
  {
    name: '白天黑了',
    text: '月亮挡住太阳，大白天也会变黑。',
    actors: '太阳、月亮',
    type: '天文',
    year: '2021',
    country: '中国',
    score: 7.9,
    films: ['videos/solar-eclipse'],
  },
  {
    name: '飞得最远的鸟',
    text: '北极燕鸥每年在北极和南极之间来回，一生见到的阳光比谁都多。',
    actors: '北极燕鸥',
    type: '动物',
    year: '2022',
    country: '丹麦',
    score: 9.1,
    films: named('journey-tern'),
  },
  {
    name: '一滴水的旅行',
    text: '海里的水变成云，云变成雨，雨又流回大海。',
    actors: '水滴',
    type: '自然',
    year: '2019',
    country: '中国',
    score: 8.5,
    films: named('steps-water'),
  },
  {
    name: '放飞一只气球',
    text: '它会一直升到天上去吗？',
    actors: '气球',
    type: '物理',
    films: ['videos/balloons'],
  },
  {
    name: '皮球的力气',
    text: '皮球一次比一次跳得低，它的力气去哪儿了？',
    actors: '皮球',
    type: '物理',
    year: '2020',
    country: '中国',
    score: 7.6,
    films: ['videos/ball'],
  },
];

/**
 * Several of these lines fit only the first movie. It has 24 films, and at twelve seconds each
 * that makes 288 seconds, the "five minutes" of the first comment. The seventh film is
 * `journey-yangtze`, which another comment names by its number, so adding, dropping or moving
 * films there can make these lines untrue.
 */
export const movieComments = [
  '一口气看完二十四集，才五分钟',
  '做饭的时候放给孩子听，饭好了他也讲完了',
  '求第二季！',
  '每集都能考一道题',
  '第七集的长江看得我想去旅行',
  '画面干净，讲得也不啰嗦',
  '原来蓝鲸这么重',
  '拿来当睡前故事正好',
  '老师上课放的就是这个',
  '倍速看也听得懂',
  '我爸看得比我还认真',
  '看到第十集已经停不下来了',
  '十二秒真的够了',
];
