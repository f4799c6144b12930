import type { Tag } from './types';

/** The tabs of the home page, in their order. */
export const tags: Tag[] = [
  {
    id: 10,
    name: '热门',
    subTags: [
      { id: 101, name: '常识' },
      { id: 102, name: '历史' },
      { id: 103, name: '生活' },
      { id: 104, name: '健康' },
    ],
  },
  {
    id: 9,
    name: '学习',
    subTags: [
      { id: 91, name: '考试' },
      { id: 92, name: '语文' },
      { id: 93, name: '科学' },
    ],
  },
  { id: 11, name: '娱乐', subTags: [] },
  { id: 12, name: '考试', subTags: [] },
];
