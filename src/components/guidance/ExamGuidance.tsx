/*
 * Lays the explanation of an exam over a darkened screen, in a column with the title at its top
 * and the hint at its bottom. Nothing in it handles a press, and the box is merely drawn like a
 * button. The request therefore has to set `dismissEnabled`, or no tap on the layer would end it.
 */
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';

/** How an exam works. The layer behind takes the tap that ends it. */
export const ExamGuidance = () => (
  <>
    <View style={styles.ground} />
    <View style={styles.column}>
      <View style={styles.top}>
        <MvText style={styles.title}>考试模式</MvText>
        <MvText style={styles.text}>
          由答题官方为您个性化推荐的练习题组，每5~10题为1组，考试结束系统自动提醒交卷
        </MvText>
      </View>
      <View style={styles.bottom}>
        <MvText style={styles.text}>左右滑动可切上一题、下一题哦</MvText>
        <View style={styles.box}>
          <MvText style={styles.text}>知道了</MvText>
        </View>
      </View>
    </View>
  </>
);

const width = Device.width - pixel(60);

/**
 * The ground adds to the layer's own shade of 0.6: 0.4 * 0.25 leaves a tenth of the screen's
 * light.
 */
const styles = StyleSheet.create({
  // Else the question would show through the words.
  ground: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0,0,0,0.75)' },
  column: { height: 0.6 * Device.height, alignItems: 'center', justifyContent: 'space-between' },
  top: { width, alignItems: 'center', gap: pixel(40) },
  bottom: { alignItems: 'center', gap: pixel(50) },
  title: { color: '#FFF', fontSize: pixel(20), fontWeight: 'bold' },
  text: { color: '#FFF', fontSize: pixel(15), textAlign: 'center' },
  box: {
    width,
    height: pixel(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixel(1),
    borderRadius: pixel(6),
    borderColor: '#FFF',
  },
});
