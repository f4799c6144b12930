/*
 * Lets the viewer pick an episode from a side panel of numbered tiles. PlayerStore holds
 * everything it works on: the flag that shows the panel, the episodes and the current index. A tap
 * sets the episode and asks the panel to close, and the panel's onClosed then clears the flag.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { PlayerStore } from './PlayerStore';
import { SidePanel } from './SidePanel';

const width = 0.46 * Device.height;
/**
 * Five tiles share what two paddings of 20 and four gaps of 10 leave. With a width of 368 and
 * pixel changing nothing, that is 288 / 5 = 57.6. The styles round it down to 57, because a row
 * even slightly too wide would wrap after four tiles.
 */
const side = (width - 2 * pixel(20) - 4 * pixel(10)) / 5;

export const EpisodeChooser = observer(function EpisodeChooser() {
  const { seriesChooserVisible, series, currentEpisodeIndex } = PlayerStore;
  if (!seriesChooserVisible) return null;
  return (
    <SidePanel width={width} shade={0.2} onClosed={() => PlayerStore.toggleSeriesChooserVisible(false)}>
      {(close) => (
        <>
          <MvText style={styles.title}>选集({series.length})</MvText>
          <ScrollView showsVerticalScrollIndicator={false}>
            <View style={styles.tiles}>
              {series.map(({ url }, index) => (
                <TouchableOpacity
                  // biome-ignore lint/suspicious/noArrayIndexKey: episodes keep their places
                  key={`${index} ${url}`}
                  style={styles.tile}
                  onPress={() => {
                    // The flag is left to onClosed; clearing it here would unmount the panel at
                    // once, before it could close by itself.
                    PlayerStore.setCurrentEpisode(index);
                    close();
                  }}
                  accessibilityRole="button"
                  aria-selected={index === currentEpisodeIndex}
                >
                  <MvText
                    style={[
                      styles.number,
                      { color: index === currentEpisodeIndex ? Theme.primaryColor : '#FFF' },
                    ]}
                  >
                    {index + 1}
                  </MvText>
                </TouchableOpacity>
              ))}
            </View>
          </ScrollView>
        </>
      )}
    </SidePanel>
  );
});

const styles = StyleSheet.create({
  title: { padding: pixel(20), color: '#FFF', fontSize: font(16), fontWeight: 'bold' },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: pixel(10),
    paddingHorizontal: pixel(20),
    paddingBottom: pixel(20),
  },
  tile: {
    width: Math.floor(side),
    height: Math.floor(side),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(6),
    backgroundColor: 'rgba(255,255,255,0.15)',
  },
  number: { fontSize: font(15) },
});
