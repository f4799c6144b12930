/*
 * Draws a card that praises the first withdrawal and names the rewards of tomorrow, with a button
 * that ends the guidance through `onDismiss`. It carries no `pictures` list, so `beginnerGuidance`
 * fetches nothing beforehand and the words can show before the images have come.
 */
import { Image, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { Row } from '#/components/base/Row';
import type { GuidanceView } from './beginnerGuidance';

/**
 * The background is read from `Theme` at each drawing, while the sheet below is made once, when
 * the module loads. The reward texts serve as keys too, so they have to differ.
 */
export const TomorrowWithdrawGuidance: GuidanceView = ({ onDismiss }) => (
  <View style={[styles.card, { backgroundColor: Theme.backgroundColor }]}>
    <Image source={{ uri: cdnUri('bg_withdraw_guide.png') }} style={styles.header} />
    <View style={styles.column}>
      <MvText style={styles.title}>恭喜您完成首次提现任务</MvText>
      <View style={styles.lines}>
        <MvText style={styles.small}>首次提现奖励已放入您的账户</MvText>
        <MvText style={styles.tomorrow}>明日登录</MvText>
        {['稳定提现0.5元', '最高提现10元'].map((text) => (
          <Row key={text} style={styles.reward}>
            <Image source={{ uri: cdnUri('ic_red_package.png') }} style={styles.packet} />
            <MvText style={styles.rewardText}>{text}</MvText>
          </Row>
        ))}
        <MvText style={[styles.small, styles.last]}>记得明天来提现哦~</MvText>
      </View>
    </View>
    <PrimaryButton
      text="知道了"
      onPress={onDismiss}
      height={pixel(38)}
      style={{ width: 0.6 * Device.width }}
    />
  </View>
);

const width = Device.width - pixel(68);

/**
 * The header is as wide as the card, at 319 / 720 of that in height, and its negative margin lifts
 * it by `pixel(73)` beyond the card's upper edge. Hiding the card's overflow would cut that part
 * off.
 */
const styles = StyleSheet.create({
  card: { width, alignItems: 'center', paddingBottom: pixel(15), borderRadius: pixel(20) },
  header: { width, height: (width * 319) / 720, marginTop: -pixel(73) },
  column: { alignSelf: 'stretch', marginTop: pixel(15), gap: pixel(10) },
  title: { paddingHorizontal: pixel(15), color: '#E35A42', fontSize: font(18), fontWeight: 'bold' },
  lines: { paddingHorizontal: pixel(15), paddingBottom: pixel(15) },
  small: { color: '#4C4C4C', fontSize: font(13) },
  tomorrow: { marginTop: pixel(15), color: '#666666', fontSize: font(16), fontWeight: 'bold' },
  reward: { alignItems: 'flex-end', marginTop: pixel(15) },
  packet: { width: 25.9, height: 30 },
  rewardText: { marginLeft: pixel(10), color: '#E35A42', fontSize: font(15), fontWeight: 'bold' },
  last: { marginTop: pixel(15), lineHeight: font(19) },
});
