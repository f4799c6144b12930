/*
 * Holds one quiz category as plain data: logic puzzles with their options, right answer, reward
 * and mostly an explanation. The category list imports it and gives it its place among the others.
 * Nothing here runs, so a mistake shows only in the content tests, which compare answers, names
 * and pictures with the rest of the content.
 */
import type { Category } from '../types';

/**
 * An answer is a letter that counts through the options, so reordering them means changing the
 * letter too. For the weekday puzzle, 100 is 14 weeks and 2 days, which leads from Wednesday to
 * Friday, the third option, hence C. The category holds exactly the 12 questions that the tests
 * demand of one that isn't official, so one can go only if another comes. Authors must be keys of
 * known people, tags must exist, and the arrow picture must really measure 720 by 200.
 */
export const logic: Category = {
  id: 24,
  name: '逻辑推理',
  description: '真相只有一个',
  icon: 'categories/logic.png',
  tags: ['热门', '学习'],
  answers: 22060,
  minAnswerCorrect: 10,
  questions: [
    {
      description: '赛跑时，你超过了第二名，现在你是第几名？',
      options: ['第一名', '第二名', '第三名', '第四名'],
      answer: 'B',
      gold: 10,
      explanation: { content: '你占了第二名的位置，第一名还在前面呢。' },
      author: 'shitou',
    },
    {
      description: '按规律填数：1、1、2、3、5、8、（　）',
      options: ['10', '11', '13', '16'],
      answer: 'C',
      gold: 12,
      explanation: { content: '从第三个数起，每个数都是前两个数的和。这串数叫斐波那契数列。' },
    },
    {
      description: '池塘里的浮萍每天长大一倍，第10天长满池塘，第几天长满一半？',
      options: ['第5天', '第6天', '第8天', '第9天'],
      answer: 'D',
      gold: 15,
      explanation: { content: '第10天是第9天的两倍，所以第9天正好长满一半。' },
    },
    {
      description: '抽屉里混放着许多黑袜子和白袜子，摸黑至少拿几只，才保证有两只同色？',
      options: ['2只', '3只', '4只', '5只'],
      answer: 'B',
      gold: 12,
      explanation: { content: '只有两种颜色，三只里必有两只颜色相同。' },
    },
    {
      description: '小明从一楼走到三楼用了2分钟，用同样的速度从一楼走到五楼要几分钟？',
      options: ['3分钟', '4分钟', '5分钟', '6分钟'],
      answer: 'B',
      gold: 15,
      explanation: { content: '到三楼爬两层，每层1分钟；到五楼爬四层。' },
    },
    {
      description:
        '三个箱子只有一个装着金币。甲箱写着“金币在这里”，乙箱写着“金币不在这里”，丙箱写着“金币不在甲箱”。三句话只有一句是真的，金币在哪里？',
      options: ['甲箱', '乙箱', '丙箱'],
      answer: 'B',
      gold: 30,
      explanation: { content: '在甲箱或丙箱，都会有两句真话；只有在乙箱时，才只有丙箱上的话是真的。' },
    },
    {
      description: '农夫带着狼、羊和白菜过河，船一次只能带一样。他应该先带谁？',
      options: ['羊', '白菜', '狼'],
      answer: 'A',
      gold: 12,
      explanation: { content: '留下狼和白菜才安全：狼不吃白菜。留下另外两种组合，总有一样会被吃掉。' },
    },
    {
      description: '8个外形一样的小球，有一个稍重。用天平至少称几次，就能保证找到它？',
      options: ['1次', '2次', '3次', '4次'],
      answer: 'B',
      gold: 18,
      explanation: { content: '先在两边各放3个：不平，就在重的3个里再称一次；平，就称剩下的2个。' },
    },
    {
      description: '今天是星期三，再过100天是星期几？',
      options: ['星期三', '星期四', '星期五', '星期六'],
      answer: 'C',
      gold: 15,
      explanation: { content: '100除以7余2，所以从星期三往后数两天。' },
    },
    {
      description: '按图中的规律，问号处的箭头应该指向哪里？',
      options: ['右', '上', '下', '左'],
      answer: 'D',
      gold: 10,
      image: { file: 'questions/arrows.png', width: 720, height: 200 },
      explanation: { content: '箭头每次顺时针转四分之一圈。' },
      author: 'dingding',
    },
    {
      description: '“所有的猫都会爬树，咪咪是猫。”由此可以推出什么？',
      options: ['咪咪会爬树', '会爬树的都是猫', '咪咪喜欢爬树', '只有咪咪会爬树'],
      answer: 'A',
      gold: 12,
    },
    {
      description: '甲说：“乙在说谎。”乙说：“丙在说谎。”丙说：“甲和乙都在说谎。”谁说的是真话？',
      options: ['甲', '乙', '丙'],
      answer: 'B',
      gold: 15,
      explanation: {
        content:
          '如果丙说真话，甲和乙都说谎，可甲的话就成了“乙在说谎”这句真话，矛盾。所以丙说谎，乙说真话，甲说谎。',
      },
    },
  ],
};
