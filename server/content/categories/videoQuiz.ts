import type { Category } from '../types';

export const videoQuiz: Category = {
  id: 25,
  name: '视频答题',
  description: '看视频，找答案，等你来出题',
  icon: 'categories/video.png',
  tags: ['热门'],
  answers: 0,
  allowSubmit: false,
  minAnswerCorrect: 0,
  questions: [],
};
