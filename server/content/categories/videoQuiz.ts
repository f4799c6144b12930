/*
 * Builds a quiz category in which each question comes with a short film that shows its answer. A
 * small helper turns a film's name into the video file, its cover and the shared size, and gives
 * each question the same reward. The category then lists the questions through that helper, so
 * their film names must match files in the media folder.
 */
import { filmVideo } from '../films';
import type { Category, Question } from '../types';

/** A question whose answer its film shows. */
const over = (film: string, description: string, options: string[], answer: string): Question => ({
  description,
  options,
  answer,
  gold: 10,
  video: filmVideo(`films/${film}`),
});

/**
 * Each letter is right three times in these twelve questions, which helps the balance that the
 * tests demand. The thunder film counts three seconds to a kilometre, so nine seconds make three,
 * option B.
 */
export const videoQuiz: Category = {
  id: 25,
  name: '视频答题',
  description: '看视频，找答案，等你来出题',
  icon: 'categories/video.png',
  tags: ['热门'],
  answers: 860,
  allowSubmit: false,
  minAnswerCorrect: 0,
  questions: [
    over('race-animals', '猎豹冲刺时，每小时能跑多少千米？', ['三十多', '六十多', '一百多', '三百多'], 'C'),
    over('steps-water', '海水靠什么变成天上的云？', ['蒸发', '结冰', '沉淀', '燃烧'], 'A'),
    over('count-elephants', '一头大蓝鲸大约有多少头大象那么重？', ['5头', '25头', '100头', '500头'], 'B'),
    over('size-mountains', '片中最高的是哪座山？', ['泰山', '富士山', '乞力马扎罗山', '珠穆朗玛峰'], 'D'),
    over(
      'journey-train',
      '坐最快的高铁从北京到上海，大约要多久？',
      ['两小时', '四个半小时', '八小时', '一整天'],
      'B',
    ),
    over('race-planets', '片中哪颗行星绕太阳跑得最快？', ['火星', '地球', '水星', '木星'], 'C'),
    over('steps-butterfly', '毛毛虫在哪里变成蝴蝶？', ['蛹里', '水里', '土里', '蜂巢里'], 'A'),
    over('steps-paper', '旧纸要先变成什么，才能做成新纸？', ['木头', '棉花', '胶水', '纸浆'], 'D'),
    over('count-octopus', '章鱼的身体里一共有几颗心脏？', ['一颗', '两颗', '三颗', '八颗'], 'C'),
    over('journey-moon', '月光照到地球大约要多久？', ['一秒多', '一分钟', '八分钟', '一小时'], 'A'),
    over(
      'journey-thunder',
      '看到闪电后九秒才听见雷声，雷大约有多远？',
      ['一千米', '三千米', '九千米', '三十千米'],
      'B',
    ),
    over('size-eggs', '一个鸵鸟蛋大约有多少个鸡蛋那么重？', ['两个', '五个', '十个', '二十多个'], 'D'),
  ],
};
