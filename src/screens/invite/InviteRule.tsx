/*
 * Shows the rules of inviting as one scrolling page of fixed texts, with a table of the stages in
 * the middle. The texts are split in two lists because the table and the worked example stand
 * between them. One helper inside the component draws both lists, and the table rows come from
 * stages. Config, Theme, Device, pixel and font are globals that must be set before this module
 * loads, since the texts and styles are built at that moment.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { PageContainer } from '#/components/layout/PageContainer';
import { stages } from './stages';

type Section = { title: string; points: string[] };

const opening = [
  `${Config.AppName}推出全新的好友邀请玩法，和朋友一起答题，一起赚钱！`,
  `1. ${Config.AppName}没有充值入口，不会向您收取任何费用。`,
  '2. 邀请收益面向所有玩家：邀请越多、贡献越多、越活跃、段位越高，收益就越好。',
];

/**
 * The figures in these texts, such as the 1.2 for gold, are typed by hand and not taken from
 * stages, so a change of the terms has to be made here too.
 */
const before: Section[] = [
  {
    title: '一、怎么玩',
    points: [
      '1. 好友扫描邀请页上的二维码，下载并登录，满足条件后成为您的有效徒弟，并为您带来邀请奖励。',
      '2. 徒弟和徒孙（徒弟的徒弟）之后每天答题，都会继续为您带来收益。',
      '3. 如果扫码邀请没有成功，好友可以在App的邀请页填写您的邀请码，和您绑定。',
    ],
  },
  {
    title: '二、谁是有效好友',
    points: [
      '1. 好友完成第一次提现后才算有效。待激活的好友在邀请页的“我的好友”里查看。',
      '2. 只能邀请24小时内注册的新用户。',
      '3. 同一部手机或同一个提现账户只算一位用户。',
      '4. 每位用户只能被邀请一次。',
    ],
  },
  {
    title: '三、总收益',
    points: [
      '总收益=（徒弟贡献+徒孙贡献）×段位倍率+邀请奖励。',
      '1. 邀请奖励：每位有效徒弟最高5元。',
      '2. 好友贡献：徒弟和徒孙越多、答题时间越长、看的广告视频越多，贡献就越多。好友一直活跃，贡献就一直有。',
    ],
  },
  {
    title: '四、段位与目标',
    points: [
      '1. 邀请好友、保持活跃就能提升段位，段位越高，倍率越高。',
      '2. 收益达到段位的目标金额后，自动转入钱包，可以立即提现，同时升入下一段位。',
      '3. 假如您是黄金段位，一位徒弟今天贡献1元，乘以1.2倍，您得到1.2元。',
    ],
  },
];

/**
 * The sum is 10×0.1 = 1 plus 100×0.05 = 5, so 6 a day and 180 in 30 days. No multiplier appears in
 * it, so it holds for a stage whose multiplier is 1.
 */
const example =
  '假如您有10位徒弟，他们又带来100位徒孙，每位徒弟每天贡献0.1元，每位徒孙每天贡献0.05元，那么青铜段位每天可得10×0.1+100×0.05=6元，一个月就是180元。';

const after: Section[] = [
  {
    title: '五、其他说明',
    points: [
      '1. 作弊的账号会被封禁，全部余额清零。',
      '2. 一部手机登录多个账号、一人使用多部手机或使用自动化工具，都会降低收益。',
    ],
  },
];

/** How inviting works. */
export const InviteRule = observer(function InviteRule() {
  const ink = { color: Theme.defaultTextColor };
  // Titles and points serve as React keys, so titles must differ within one list and points within
  // one section.
  const sections = (of: Section[]) =>
    of.map(({ title, points }) => (
      <View key={title}>
        <MvText style={[styles.section, ink]}>{title}</MvText>
        {points.map((point) => (
          <MvText key={point} style={[styles.text, ink]}>
            {point}
          </MvText>
        ))}
      </View>
    ));
  return (
    <PageContainer title="玩法规则" white>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        {opening.map((line) => (
          <MvText key={line} style={[styles.text, ink]}>
            {line}
          </MvText>
        ))}
        <MvText style={[styles.heading, ink]}>好友邀请玩法</MvText>
        {sections(before)}
        <View style={[styles.table, { borderColor: Theme.borderColor }]}>
          {[['阶段级别', '段位', '目标金额', '奖励倍率'], ...stages].map((row) => (
            <View key={row[0]} style={styles.row}>
              {row.map((cell) => (
                <View key={cell} style={[styles.cell, { borderColor: Theme.borderColor }]}>
                  <MvText style={[styles.cellText, ink]}>{cell}</MvText>
                </View>
              ))}
            </View>
          ))}
        </View>
        <MvText style={[styles.text, ink]}>{example}</MvText>
        {sections(after)}
      </ScrollView>
    </PageContainer>
  );
});

/**
 * The table draws the top and left edges and the cells the right and bottom ones, so no line is
 * doubled. A cell is a quarter of the width left by the page padding, pixel(15) on both sides,
 * which fits rows of four columns.
 */
const styles = StyleSheet.create({
  page: { padding: pixel(15), paddingBottom: pixel(30) + Device.bottomInset },
  heading: { marginTop: pixel(18), fontSize: font(19), fontWeight: 'bold' },
  section: { marginTop: pixel(16), fontSize: font(15), fontWeight: 'bold' },
  text: { marginTop: pixel(8), fontSize: font(14), lineHeight: font(22) },
  table: { marginTop: pixel(16), borderTopWidth: 1, borderLeftWidth: 1 },
  row: { flexDirection: 'row' },
  cell: {
    width: (Device.width - pixel(30)) / 4,
    alignItems: 'center',
    paddingVertical: pixel(8),
    borderRightWidth: 1,
    borderBottomWidth: 1,
  },
  cellText: { fontSize: font(13) },
});
