/*
 * Shows a pop-up that explains the stage target and closes with its button. The module keeps one
 * set of layers, and the close function that a layer hands to its content goes straight to the
 * button.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { dialogGround } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { layersOf } from '#/overlay/layersOf';

/**
 * The numbers are added while drawing, from the position, so the texts carry none. Each text is
 * also its own key and must differ from the others.
 */
const points = [
  '邀请收益达到当前段位的目标金额后，自动转入钱包余额，即可提现。',
  '段位越高，额外收益越多：总收益=好友贡献收益*段位倍率+邀请奖励。',
  '好友贡献收益按徒弟和徒孙的活跃情况计算：活跃时间越长、看视频越多、邀请的好友越多，每天的收益就越多，1个徒弟=2个徒孙。',
];

const Card = observer(function Card({ close }: { close: () => void }) {
  const ink = { color: Theme.defaultTextColor };
  return (
    <View style={[styles.card, dialogGround()]}>
      <MvText style={[styles.title, ink]}>段位目标说明</MvText>
      {points.map((point, i) => (
        <MvText key={point} style={[styles.point, ink]}>
          {i + 1}. {point}
        </MvText>
      ))}
      <PrimaryButton text="确定" height={pixel(38)} style={styles.button} onPress={close} />
    </View>
  );
});

const layers = layersOf({ kind: 'pop' });

/**
 * show takes no arguments, so it can be given directly as an onPress handler, as the stage card
 * does.
 */
export const StageTargetTips = {
  show: (): void => layers.show((close) => <Card close={close} />),
  hide: layers.hide,
};

const styles = StyleSheet.create({
  card: { width: 0.75 * Device.width, padding: pixel(18), borderRadius: pixel(10) },
  title: { marginBottom: pixel(6), fontSize: font(17), fontWeight: 'bold', textAlign: 'center' },
  point: { marginTop: pixel(8), fontSize: font(13), lineHeight: font(20) },
  button: { marginTop: pixel(18) },
});
