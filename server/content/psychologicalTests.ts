/*
 * Holds the personality, travel and colour quizzes as plain data, with no code that scores them.
 * Each answer option carries in `result` the `value` of one entry in the `results` of its own
 * test, and that link is what turns a row of choices into an outcome. The values start again from
 * '1' in each test, so they mean something only together with the test they stand in. Both ends of
 * the link are plain strings, which means a mistyped one still compiles and leaves an option that
 * speaks for no result.
 */
import type { PsychologicalTest } from './types';

/**
 * In each question every result of the test has exactly one option, so no result is favoured; keep
 * this when adding a question or a result. The options stand in a different order from question to
 * question, so that tapping the same place doesn't always give the same result. In 旅行测试, choices
 * worth '1', '3', '1', '2', '1' count three for '1' and end at 说走就走的冒险家. The description of 性格测试
 * promises six questions and must change with their number.
 */
export const psychologicalTests: PsychologicalTest[] = [
  {
    id: 501,
    name: '性格测试',
    description: '六道小题，看看你像哪种动物',
    banner: 'tests/personality.jpg',
    answers: 88360,
    needsVideo: true,
    questions: [
      {
        text: '周末终于到了，你最想做什么？',
        options: [
          { text: '睡到自然醒，怎么舒服怎么来', result: '4' },
          { text: '约上一大群朋友出去玩', result: '2' },
          { text: '完成一个早就定好的目标', result: '1' },
          { text: '一个人安静地看书或研究东西', result: '3' },
        ],
      },
      {
        text: '几个朋友商量去哪里吃饭，迟迟定不下来，你会？',
        options: [
          { text: '讲个笑话，让大家边聊边选', result: '2' },
          { text: '打开手机，比较每家店的评价', result: '3' },
          { text: '都行，听大家的', result: '4' },
          { text: '直接说：就去这家，走！', result: '1' },
        ],
      },
      {
        text: '收到一份不太喜欢的礼物，你的第一反应是？',
        options: [
          { text: '想想对方为什么会选它', result: '3' },
          { text: '真诚地道谢，好好收起来', result: '4' },
          { text: '坦率地说出自己的想法', result: '1' },
          { text: '夸张地表示惊喜，再合张影', result: '2' },
        ],
      },
      {
        text: '玩一个从没玩过的游戏，你会怎么开始？',
        options: [
          { text: '不管规则，先赢一局再说', result: '1' },
          { text: '在旁边看别人玩一会儿', result: '4' },
          { text: '拉着身边的人一起玩', result: '2' },
          { text: '先把说明书看一遍', result: '3' },
        ],
      },
      {
        text: '计划好的旅行突然下起大雨，你会？',
        options: [
          { text: '那就留在屋里喝茶听雨', result: '4' },
          { text: '马上换一个方案，继续出发', result: '1' },
          { text: '查天气，看看几点能停', result: '3' },
          { text: '在雨里踩水，也挺好玩', result: '2' },
        ],
      },
      {
        text: '朋友最常怎样夸你？',
        options: [
          { text: '你想得真周到', result: '3' },
          { text: '和你在一起真开心', result: '2' },
          { text: '你脾气真好', result: '4' },
          { text: '有你在，我就放心了', result: '1' },
        ],
      },
    ],
    results: [
      {
        value: '1',
        title: '狮子',
        text: '你果断、有担当，遇事喜欢自己拿主意。朋友们习惯跟着你走。偶尔停下来听听别人的想法，你会走得更远。',
        cover: 'tests/personality-lion.jpg',
      },
      {
        value: '2',
        title: '海豚',
        text: '你热情、爱笑，走到哪里都能交上朋友。有你在，气氛就不会冷。累的时候，也记得给自己留一点安静。',
        cover: 'tests/personality-dolphin.jpg',
      },
      {
        value: '3',
        title: '猫头鹰',
        text: '你冷静、细心，喜欢把事情想清楚再动手。大家有难题总来问你。有时不必等到完美，先迈出一步也很好。',
        cover: 'tests/personality-owl.jpg',
      },
      {
        value: '4',
        title: '考拉',
        text: '你温和、随和，懂得照顾别人的感受。和你在一起很舒服。想要什么就大胆说出来，朋友们会很乐意听。',
        cover: 'tests/personality-koala.jpg',
      },
    ],
  },
  {
    id: 502,
    name: '旅行测试',
    description: '你适合哪一种旅行方式',
    banner: 'tests/travel.jpg',
    answers: 35720,
    needsVideo: false,
    questions: [
      {
        text: '假期前一周，你的行李怎么样了？',
        options: [
          { text: '先放几本想看的书', result: '3' },
          { text: '出发前十分钟再说', result: '1' },
          { text: '清单已经核对了两遍', result: '2' },
        ],
      },
      {
        text: '到了一座陌生的城市，第一件事做什么？',
        options: [
          { text: '按计划去第一个景点', result: '2' },
          { text: '找家小店坐下来歇歇', result: '3' },
          { text: '随便跳上一辆公交车', result: '1' },
        ],
      },
      {
        text: '菜单上全是没见过的菜，你会？',
        options: [
          { text: '点名字最奇怪的那一道', result: '1' },
          { text: '请老板推荐几样家常菜', result: '3' },
          { text: '先查好哪道最受欢迎', result: '2' },
        ],
      },
      {
        text: '发现走错了路，你会想？',
        options: [
          { text: '不急，先欣赏一下这条街', result: '3' },
          { text: '赶快回到原来的路线', result: '2' },
          { text: '太好了，看看前面有什么', result: '1' },
        ],
      },
      {
        text: '旅行回来，你最想分享什么？',
        options: [
          { text: '一份详细的游玩攻略', result: '2' },
          { text: '一段惊险又好笑的经历', result: '1' },
          { text: '一张黄昏时拍的照片', result: '3' },
        ],
      },
    ],
    results: [
      {
        value: '1',
        title: '说走就走的冒险家',
        text: '地图只是参考，惊喜才是目的地。你享受迷路，也总能遇到有趣的人。出门前，记得把充电器带上。',
        cover: 'tests/travel-adventure.jpg',
      },
      {
        value: '2',
        title: '胸有成竹的规划师',
        text: '车票、餐馆和备用路线，你早已安排妥当，跟你出门最省心。不妨留半天空白，让旅途给你一点意外。',
        cover: 'tests/travel-planner.jpg',
      },
      {
        value: '3',
        title: '悠闲自在的散步者',
        text: '你不赶景点，在小巷里坐一下午就很满足。慢下来，才能看见别人错过的风景。别忘了回程的时间。',
        cover: 'tests/travel-stroller.jpg',
      },
    ],
  },
  {
    id: 503,
    name: '颜色测试',
    description: '在朋友眼里，你是什么颜色',
    banner: 'tests/colour.jpg',
    answers: 41900,
    needsVideo: true,
    questions: [
      {
        text: '早晨醒来，你希望窗外是什么？',
        options: [
          { text: '平静的大海', result: '2' },
          { text: '热闹的集市', result: '4' },
          { text: '升起的太阳', result: '1' },
          { text: '一片树林', result: '3' },
        ],
      },
      {
        text: '朋友过生日，你会准备什么？',
        options: [
          { text: '送一盆亲手种的花', result: '3' },
          { text: '策划一场惊喜派对', result: '1' },
          { text: '做一件独一无二的小玩意', result: '4' },
          { text: '写一封长长的信', result: '2' },
        ],
      },
      {
        text: '听到一首喜欢的歌，你会？',
        options: [
          { text: '自己改几句歌词', result: '4' },
          { text: '一边听一边做家务', result: '3' },
          { text: '戴上耳机听一整晚', result: '2' },
          { text: '跟着大声唱', result: '1' },
        ],
      },
      {
        text: '如果有一种超能力，你选哪一种？',
        options: [
          { text: '力大无穷', result: '1' },
          { text: '看懂人心', result: '2' },
          { text: '瞬间移动', result: '4' },
          { text: '和动植物说话', result: '3' },
        ],
      },
      {
        text: '遇到不开心的事，你通常怎么办？',
        options: [
          { text: '一个人静一静', result: '2' },
          { text: '去跑几圈，出一身汗', result: '1' },
          { text: '出门散步，看看天空', result: '3' },
          { text: '找点新鲜事做，转移注意', result: '4' },
        ],
      },
    ],
    results: [
      {
        value: '1',
        title: '热烈的红色',
        text: '你有用不完的精力，想到就做，身边的人也被你点燃。你的热情很珍贵，记得分一些给自己。',
        cover: 'tests/colour-red.jpg',
      },
      {
        value: '2',
        title: '沉静的蓝色',
        text: '你话不多，但每一句都让人信任。朋友们有了心事，第一个想到你。你的心事，也可以说给他们听。',
        cover: 'tests/colour-blue.jpg',
      },
      {
        value: '3',
        title: '清新的绿色',
        text: '你不争不抢，像一阵微风，让人放松。你总能在平常的日子里找到乐趣，这是了不起的本领。',
        cover: 'tests/colour-green.jpg',
      },
      {
        value: '4',
        title: '明亮的黄色',
        text: '你好奇心强，点子一个接一个，日子因为你变得有趣。挑一个最喜欢的点子，坚持把它做完吧。',
        cover: 'tests/colour-yellow.jpg',
      },
    ],
  },
];
