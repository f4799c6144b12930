import { films, filmVideo } from './films';
import type { Video } from './types';

export type Post = {
  /** What is written below the video. */
  text: string;
  video: Video;
  /** Key of a person. */
  author: string;
};

/** They post the films in turn. 小明 takes every third, so that his own list is long. */
const authors = [
  'laozhou',
  'xiaoming',
  'xiaohong',
  'dashan',
  'xiaoming',
  'xingkong',
  'maomi',
  'xiaoming',
  'tangyuan',
];
authors.push('qingqing', 'xiaoming', 'dingding', 'guoguo', 'xiaoming', 'dashan');

const wide = (name: string, text: string, author: string): Post => ({
  text,
  author,
  video: { file: `videos/${name}.mp4`, cover: `videos/${name}.jpg`, width: 640, height: 360, duration: 12 },
});

/** The oldest comes first. */
export const posts: Post[] = [
  wide('balloons', '放飞一只气球，它会一直升到天上去吗？', 'muyu'),
  wide('moon-phases', '月亮没有变形，变的是我们看到的那一面。', 'xingkong'),
  wide('solar-eclipse', '月亮挡住太阳，大白天也会变黑。', 'xingkong'),
  wide('ball', '皮球一次比一次跳得低，它的力气去哪儿了？', 'dingding'),
  ...films.map(({ file, text }, index) => ({
    text,
    author: authors[index % authors.length],
    video: filmVideo(file),
  })),
];

/** Posts that fill the ad slots of the feed. The maker's own have fixed ids, which the app asks for. */
export const adPosts: { id?: number; film: string; text: string }[] = [
  { film: 'films/count-light', text: '一天学一个冷知识，一年就是三百六十五个。' },
  { id: 128405, film: 'films/race-vehicles', text: '答题比谁快？来PK场，和真人比一比！' },
  { film: 'films/size-balls', text: '看完视频答一题，边玩边长知识。' },
  { id: 128407, film: 'films/steps-bread', text: '每天签到答题，智慧点越攒越多。' },
];

/** Imports of 小明 that have no video: one is running, one has failed. */
export const imports = [
  { text: '厨房里的小实验', status: 'PROCESSING_STATUS', remark: '正在采集，请稍候' },
  { text: '海边的日出', status: 'FAILED_STATUS', remark: '采集失败，原视频可能已删除' },
] as const;

export const postComments = [
  '涨知识了，原来是这样',
  '一口气看了十个，停不下来',
  '这个画面好可爱',
  '给孩子看了三遍，他现在到处讲给别人听',
  '十几秒就讲明白了，厉害',
  '上学的时候要是有这个就好了',
  '已经转给我爸了',
  '下次出题就考这个！',
  '我以前一直记错了',
  '配乐有点上头',
  '求出下一集',
  '看完去答题，果然考到了',
  '这个数字太震撼了',
  '课堂上放过，全班都哇了一声',
  '收藏了，留着考我同事',
  '每天摸鱼也能长学问',
  '说得简单又清楚',
  '第一次知道，惊了',
  '画得真好，是自己画的吗？',
  '科普就该这么做',
  '看到最后才反应过来',
  '评论区的朋友们也好有学问',
  '看完又想重新看一遍',
  '这也太冷门了，喜欢',
  '明天就去问老师',
];
