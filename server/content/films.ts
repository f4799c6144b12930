import type { Video } from './types';

/** A short film that teaches one thing. Its cover is its first picture. */
export type Film = {
  /** Under the media folder, without an ending. */
  file: string;
  /** Stands in the film itself. */
  title: string;
  /** What is written below it. */
  text: string;
};

/** All are as long and as large as each other. */
export const filmSize = { width: 540, height: 960, duration: 12 };

/** A film as the other content names videos. */
export const filmVideo = (file: string): Video => ({
  file: `${file}.mp4`,
  cover: `${file}.jpg`,
  ...filmSize,
});

const film = (name: string, title: string, text: string): Film => ({ file: `films/${name}`, title, text });

export const films: Film[] = [
  film('race-animals', '谁跑得最快？', '猎豹冲刺时每小时能跑一百多千米，不过只能坚持几百米。'),
  film('journey-sunlight', '阳光要走多久？', '你现在看到的阳光，是八分多钟以前从太阳出发的。'),
  film('size-planets', '谁是大个子？', '把地球放在木星旁边，就像一颗樱桃放在西瓜旁边。'),
  film('count-heart', '心脏一天跳几次？', '心脏每分钟大约跳70次，一天就是十万次，从不休息。'),
  film('steps-water', '水的旅行', '海里的水变成云，云变成雨，雨又流回大海。你喝的水，恐龙也许喝过。'),
  film('race-sound', '声音在哪里跑得快？', '声音在水里的速度是空气里的四倍多，在钢铁里还要更快。'),
  film('size-animals', '谁长得最高？', '长颈鹿有五米多高，站在楼下能看进二楼的窗户。'),
  film('journey-yangtze', '长江有多长？', '长江从青藏高原的雪山流到东海，全长约6300千米，是中国最长的河。'),
  film('count-elephants', '蓝鲸有多重？', '一头大蓝鲸重约150吨，差不多等于25头大象。'),
  film('steps-sunflower', '向日葵的一生', '一粒种子，几个月后能结出上千粒种子。'),
  film('race-vehicles', '谁先到终点？', '复兴号高铁每小时能跑350千米，比高速公路上的汽车快近两倍。'),
  film('journey-moon', '月亮有多远？', '月亮离我们约38万千米，月光只要一秒多就到了。'),
  film('size-mountains', '哪座山最高？', '珠穆朗玛峰高8848.86米，将近六座泰山叠在一起。'),
  film('count-bones', '人有多少块骨头？', '成年人有206块骨头。刚出生的宝宝更多，后来有些长在了一起。'),
  film('steps-chick', '小鸡怎么来的？', '母鸡孵蛋大约要21天，小鸡自己啄破蛋壳。'),
  film('race-flyers', '谁飞得最快？', '游隼俯冲时每小时能超过300千米，是世界上最快的动物。'),
  film('journey-train', '坐高铁去上海', '北京到上海1318千米，坐最快的高铁，四个半小时就到。'),
  film('size-sea', '海里谁最大？', '蓝鲸能长到30米左右，它是地球上已知最大的动物。'),
  film('count-octopus', '章鱼有几颗心？', '章鱼有三颗心脏：两颗管鳃，一颗管全身。'),
  film('steps-bread', '面包怎么来的？', '麦子磨成面粉，加水和酵母揉成团，发好了再烤。'),
  film('race-planets', '谁绕太阳跑得快？', '离太阳越近的行星跑得越快，水星每秒要跑47千米。'),
  film('journey-thunder', '雷打在哪里？', '看到闪电后数秒数，每三秒大约是一千米。数得越多，雷越远。'),
  film('size-balls', '哪种球最大？', '篮球直径约24厘米，体积抵得上近五十个网球。'),
  film('count-light', '光一秒绕地球几圈？', '光一秒能跑30万千米，够绕地球七圈半。'),
  film('steps-butterfly', '毛毛虫变蝴蝶', '毛毛虫在蛹里把自己重新“组装”了一遍。'),
  film('journey-station', '太空有多高？', '中国空间站离地面约400千米，比很多人回家的路还近。'),
  film('size-eggs', '哪种蛋最大？', '一个鸵鸟蛋约重一千五百克，抵得上二十多个鸡蛋。'),
  film('count-equator', '绕地球一圈多远？', '赤道一圈约4万千米，每天走30千米，要走三年半还多。'),
  film('steps-paper', '纸是怎么来的？', '用过的纸可以打成纸浆，再做成新的纸，所以别乱扔。'),
  film('journey-tern', '飞得最远的鸟', '北极燕鸥每年在北极和南极之间来回，要飞约7万千米。'),
];

/** How inviting works: the invitation page shows it. */
export const inviteFilm = film(
  'invite-guide',
  '怎么邀请好友？',
  '三步邀请好友：发邀请卡、好友填邀请码、好友提现成功，奖励就到账。',
);
