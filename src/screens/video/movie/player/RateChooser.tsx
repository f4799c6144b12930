/*
 * Lists the playback rates in a side panel while the store's flag is set. A choice goes to the
 * store, from where the player hands it to the video, and the panel then closes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { PlayerStore } from './PlayerStore';
import { SidePanel } from './SidePanel';

/**
 * Shown from top to bottom in this order; each rate is also its row's key, so none may occur
 * twice.
 */
const rates = [3, 2, 1.5, 1.25, 1, 0.5];

export const RateChooser = observer(function RateChooser() {
  // The flag is cleared in `onClosed`, so the panel stays mounted until it reports that it has
  // closed.
  if (!PlayerStore.rateChooserVisible) return null;
  return (
    <SidePanel
      width={0.4 * Device.height}
      shade={0.05}
      onClosed={() => PlayerStore.toggleRateChooserVisible(false)}
    >
      {(close) => (
        <View style={styles.rates}>
          {rates.map((rate) => (
            <Rate key={rate} rate={rate} close={close} />
          ))}
        </View>
      )}
    </SidePanel>
  );
});

const Rate = observer(function Rate({ rate, close }: { rate: number; close: () => void }) {
  const color = rate === PlayerStore.rate ? Theme.primaryColor : '#FFF';
  const choose = () => {
    PlayerStore.setRateValue(rate);
    // Dropped if another notice is still showing; the rate changes all the same.
    PlayerStore.sendNotice(`已切换${rate}倍数播放`);
    close();
  };
  return (
    <TouchableOpacity style={styles.rate} onPress={choose} accessibilityRole="button">
      <MvText style={[styles.number, { color }]}>
        {rate}
        <MvText style={[styles.times, { color }]}>X</MvText>
      </MvText>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  rates: { flex: 1, justifyContent: 'space-between', paddingVertical: pixel(20) },
  rate: { alignItems: 'center', paddingVertical: pixel(8) },
  number: { fontSize: font(18), fontWeight: 'bold' },
  times: { fontSize: font(12) },
});
