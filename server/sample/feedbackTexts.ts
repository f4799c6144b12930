/** 小明's feedback, newest first: title, text, kind and number of pictures. */
export const feedbacks: [title: string, content: string, typeId: number, pictures: number][] = [
  ['希望可以按难度选题', '有时候想做简单的，有时候想挑战难的，能不能加一个难度筛选？', 1, 0],
  ['这几道题的图片有点小', '在我的手机上图片看不太清楚，点开大图也许会更好，截图在下面。', 2, 3],
  ['提现秒到账，点个赞', '昨天晚上提的0.3元，不到一分钟就收到了，继续加油！', 3, 1],
  ['建议增加错题本导出', '想把错题打印出来给孩子练习，希望可以导出。', 1, 0],
  ['收集了一批好看的题图', '整理了九张我喜欢的题目配图，建议多出一些这样的看图题。', 2, 9],
  ['换了手机号怎么办', '原来的号码不用了，想换成新的手机号，在哪里可以修改？', 4, 0],
  ['夜间模式很舒服', '晚上答题终于不刺眼了，谢谢开发的小哥哥小姐姐。', 5, 0],
  ['签到奖励能不能补签', '出差忘了一天就要重新开始，希望有补签卡。', 1, 0],
  ['有一道题的解析没看懂', '关于月相的那道题，解析能不能配一张图？', 2, 1],
  ['排行榜什么时候刷新', '昨天答了一百多题，想知道名次是按什么时候算的。', 5, 0],
  ['希望多一些地理题', '特别喜欢中国地理，已经快做完了，求更新！', 2, 0],
  ['第一次反馈', '刚开始用，感觉很不错，题目比别的应用有意思。', 5, 0],
];

/** Under the first feedback, oldest first: who writes and whether he quotes the comment before. */
export const thread: [who: string, text: string, quotes: boolean][] = [
  ['xiaohong', '同意！我每次都想先热热身', false],
  ['laozhou', '难度不好定啊，有人觉得难，有人觉得容易', false],
  ['dingding', '可以按正确率来分，正确率低的就是难题', true],
  ['tangyuan', '这个办法好', true],
  ['xiaobian', '感谢建议！我们已经记下来了，会在后面的版本里考虑按正确率分级。', false],
  ['xiaoming', '哇，小编回复了，期待！', true],
  ['dashan', '希望地理题也能分级', false],
  ['qingqing', '诗词题请给我最难的', false],
  ['laowang', '给我来最简单的就行', true],
  ['guoguo', '能不能加一个儿童难度？附上我家孩子喜欢的题', false],
  ['xiaobian', '儿童题库正在准备中，欢迎大家一起出题。', true],
  ['shitou', 'PK也按难度匹配就更好了', false],
  ['maomi', '坐等更新', false],
];
