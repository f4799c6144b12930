/** The tabs of the home page, whatever tags the server has. */
export const homeTags = [
  { id: 10, name: '一起答' },
  { id: 9, name: '冷知识' },
  { id: 11, name: '泛娱乐' },
];
