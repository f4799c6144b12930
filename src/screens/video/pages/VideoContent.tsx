import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { nativeDriver } from '#/platform/nativeDriver';
import type { Playback } from './usePlayback';
import { useVideoPages } from './VideoPageContext';
import type { ShownPost } from './VideoPagesStore';

type Props = {
  media: ShownPost;
  /** What lies over the foot of the page: the text makes room for a movie, and goes for a question. */
  covered: 'question' | 'movie' | null;
  /** The video's: a text that scrolls lies over it and hands it on. */
  touch: Playback['touch'];
};

/** Who shows the video, and what he says about it. */
export const VideoContent = observer(function VideoContent({ media, covered, touch }: Props) {
  const { isFeed, store } = useVideoPages();
  const [moved] = useState(() => new Animated.Value(0));
  const [by, setBy] = useState(covered);
  if (covered && covered !== by) setBy(covered);
  useEffect(() => {
    if (!by) return;
    Animated.timing(moved, {
      toValue: covered ? 1 : 0,
      duration: 900,
      useNativeDriver: nativeDriver,
    }).start();
  }, [covered, by, moved]);

  const far = by === 'movie' ? -pixel(52) : -pixel(150);
  const style = {
    opacity: by === 'question' ? moved.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) : 1,
    transform: [{ translateY: moved.interpolate({ inputRange: [0, 1], outputRange: [0, far] }) }],
  };
  const words = isFeed ? media.description || media.content : media.content;
  const text = !!words && (
    <MvText shadowText style={styles.text} numberOfLines={isFeed ? 3 : undefined}>
      {words}
    </MvText>
  );
  // Outside of the feed the whole text shows. A long one scrolls, and leaves half of the page to the video.
  const most = store.viewportHeight / 2;
  const [scrolls, setScrolls] = useState(false);
  return (
    <Animated.View style={[styles.block, style, scrolls ? styles.touched : styles.untouched]}>
      <View style={styles.untouched}>
        <MvText shadowText style={styles.name} numberOfLines={1}>
          @{media.user?.name} {isFeed && <MvText style={styles.time}>{media.created_at}</MvText>}
        </MvText>
      </View>
      {isFeed || !text ? (
        text
      ) : (
        <ScrollView
          style={{ maxHeight: most }}
          onContentSizeChange={(_, height) => setScrolls(height > most)}
          bounces={false}
          nestedScrollEnabled
        >
          {/* Around the scroll view it would keep iPhones from scrolling. */}
          <Pressable {...touch}>{text}</Pressable>
        </ScrollView>
      )}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  block: { gap: pixel(10) },
  touched: { pointerEvents: 'box-none' },
  untouched: { pointerEvents: 'none' },
  name: { color: 'rgba(255,255,255,0.9)', fontSize: font(16), fontWeight: 'bold' },
  time: { color: 'rgba(255,255,255,0.6)', fontSize: font(12), fontWeight: 'normal' },
  text: { color: 'rgba(255,255,255,0.9)', fontSize: font(15), lineHeight: font(21) },
});
