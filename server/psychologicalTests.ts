/** Tests without right or wrong: each choice speaks for one of the results. */
export type PsychologicalTest = {
  /**
   * Differs for each test in the list.
   */
  id: number;
  name: string;
  description: string;
  /** The result shows only after a video. */
  needLookAd: boolean;
  /** How many people have taken it. */
  answers: number;
  /**
   * Their order counts, because options refer to them by position.
   */
  results: string[];
  /**
   * An option's result counts from 1, so it stands for results[result - 1].
   */
  questions: { description: string; options: { text: string; result: number }[] }[];
};

/**
 * Numbers the options by their place, so their order carries the meaning. In the first test's
 * second question '照看东西的人' comes second, gets result 2 and speaks for '稳重的大树'. Swapping two
 * options without swapping their meaning would give people the wrong result.
 */
const question = (description: string, ...options: string[]) => ({
  description,
  options: options.map((text, index) => ({ text, result: index + 1 })),
});

/**
 * Each question has as many options as its test has results, in the same order: four in 501, three
 * in 502 and 503. Adding a result therefore means adding an option at the same place in each of
 * that test's questions; otherwise no choice could lead to it.
 */
export const psychologicalTests: PsychologicalTest[] = [
  {
    id: 501,
    name: '性格测试',
    description: '六个小问题，看看朋友眼中的你',
    needLookAd: true,
    answers: 23816,
    results: ['热情的小太阳', '稳重的大树', '温柔的月光', '果断的船长'],
    questions: [
      question(
        '周末的早晨，你最想做什么？',
        '约朋友出去玩',
        '按计划整理房间',
        '安静地看一本书',
        '开始一个新项目',
      ),
      question(
        '聚会上，你通常是哪一个？',
        '讲笑话的人',
        '照看东西的人',
        '听别人说话的人',
        '安排大家做什么的人',
      ),
      question(
        '出门旅行迷路了，你会怎么办？',
        '正好看看新风景',
        '打开地图慢慢找',
        '找一位面善的人问路',
        '马上决定走哪条路',
      ),
      question(
        '朋友难过的时候，你会怎么做？',
        '想办法逗他笑',
        '默默陪着他',
        '听他把话说完',
        '帮他想解决的办法',
      ),
      question('你更喜欢哪种天气？', '阳光灿烂', '不冷不热的阴天', '下着小雨', '刮着大风'),
      question(
        '收到一份意外的礼物，你的第一反应是什么？',
        '马上拆开，大声道谢',
        '先问问为什么送我',
        '感动得说不出话',
        '想好下次回送什么',
      ),
    ],
  },
  {
    id: 502,
    name: '你适合养什么宠物',
    description: '找到和你最合拍的小伙伴',
    needLookAd: true,
    answers: 15402,
    results: ['一只独立的猫', '一只热情的狗', '一缸安静的鱼'],
    questions: [
      question('下班回到家，你最想要什么？', '有人陪，但别太吵', '有人在门口等我', '什么声音也没有'),
      question('你多久出门散一次步？', '想去的时候才去', '几乎每天', '很少'),
      question('家里的东西被弄乱了，你会怎么样？', '叹口气再收拾', '笑一笑就过去了', '很久都不舒服'),
      question('你怎样表达喜欢？', '嘴上不说，心里在意', '说出来，抱一抱', '远远看着就很满足'),
      question('假期你会怎么安排？', '在家睡到自然醒', '去户外跑一整天', '喝茶、听音乐、发呆'),
    ],
  },
  {
    id: 503,
    name: '你的学习方式',
    description: '用对方法，记得更牢',
    needLookAd: false,
    answers: 9731,
    results: ['看图更有效', '听讲更有效', '动手更有效'],
    questions: [
      question('学做一道新菜，你会先做什么？', '看带图的菜谱', '请会做的人讲一遍', '直接下锅试试'),
      question('记一个电话号码，你靠什么？', '在脑子里看见数字', '小声念几遍', '拨一遍或者写一遍'),
      question('新买的家具要组装，你会怎么做？', '照着图纸一步步来', '听家人念说明', '先拼起来再说'),
      question('上课时你最容易记住什么？', '黑板上的图', '老师讲的故事', '自己做过的实验'),
      question('走过一次的路，你靠什么记住？', '路边的样子', '别人说的方向', '身体记得怎么走'),
    ],
  },
];
