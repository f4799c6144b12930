/*
 * Shows pictures as pages of a sideways list, each with its own zoom. The gestures come from
 * `useZoom`, whose values move and scale the picture and fade the ground behind it. A page reports
 * upward whether it is zoomed, and the list then stops paging. Loading, success and failure are
 * kept per page, so one broken picture doesn't disturb the others.
 */
import { Image, type ImageLoadEventData } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ActivityIndicator, Animated, FlatList, StyleSheet, View, type ViewStyle } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { protect } from '#/helpers/url';
import { useStores } from '#/stores';
import { useZoom } from './useZoom';

export type Picture = { url: string };
type Props = { imageUrls: readonly Picture[]; onSwipeDown: () => void };

/** Pictures side by side on black, each of which can be zoomed. A swipe down calls `onSwipeDown`. */
export const ZoomViewer = observer(function ZoomViewer({ imageUrls, onSwipeDown }: Props) {
  // Pages are as wide as the screen, so at a width of 400 the page with index 2 starts at 800.
  // List and pages take the same width, or paging would stop between two pictures.
  const { screenWidth: width, screenHeight: height } = useStores().deviceStore;
  // One flag serves all pages. While it is set the list doesn't scroll, so that a sideways drag
  // can move the enlarged picture instead of turning the page.
  const [zoomed, setZoomed] = useState(false);
  return (
    <FlatList
      data={imageUrls}
      keyExtractor={(_, i) => String(i)}
      renderItem={({ item }) => (
        <ZoomPicture {...item} width={width} height={height} onSwipeDown={onSwipeDown} onZoom={setZoomed} />
      )}
      getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
      horizontal
      pagingEnabled
      scrollEnabled={!zoomed && imageUrls.length > 1}
      showsHorizontalScrollIndicator={false}
    />
  );
});

type Size = { width: number; height: number };

/** Where a picture lies in the middle of its page. */
function fitted(picture: Size, page: Size): ViewStyle {
  // The smaller ratio lets the whole picture fit, as `contentFit="contain"` does, so both cover
  // the same area. A picture of 4000 × 3000 on a page of 400 × 800 gets the scale 0.1, becomes 400
  // × 300 and lies at left 0, top 250.
  const scale = Math.min(page.width / picture.width, page.height / picture.height);
  // Rounding down keeps the white paper from jutting out beyond the picture.
  const width = Math.floor(picture.width * scale);
  const height = Math.floor(picture.height * scale);
  return { width, height, left: (page.width - width) / 2, top: (page.height - height) / 2 };
}

type PictureProps = Picture & {
  width: number;
  height: number;
  onSwipeDown: () => void;
  onZoom: (zoomed: boolean) => void;
};

function ZoomPicture({ url, width, height, onSwipeDown, onZoom }: PictureProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [picture, setPicture] = useState<ImageLoadEventData['source']>();
  // A failure takes the `Image` out of the tree; going back to loading mounts a new one, and that
  // starts the next attempt.
  const retry = () => setState('loading');
  // `y` also fades the ground: on a page 800 high, a pull of 200 down gives an opacity of 0.65,
  // and from 400 on it stays at 0.3. Upward it stays at 1.
  const { panHandlers, scale, x, y } = useZoom({ width, height, onSwipeDown, onZoom });
  // What lies below shines through while the picture is pulled away.
  const ground = y.interpolate({
    inputRange: [0, height / 2],
    outputRange: [1, 0.3],
    extrapolate: 'clamp',
  });
  // The size is known only after loading, so the white paper can't be drawn earlier.
  const show = ({ source }: ImageLoadEventData) => {
    setState('shown');
    setPicture(source);
  };
  return (
    <View style={[styles.page, { width, height }]} {...panHandlers} testID="zoom">
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, { opacity: ground }]} />
      <Animated.View style={{ transform: [{ translateX: x }, { translateY: y }, { scale }] }}>
        {picture && <View style={[styles.paper, fitted(picture, { width, height })]} />}
        {state !== 'failed' && (
          <Image
            source={protect(url)}
            style={{ width, height }}
            contentFit="contain"
            onLoad={show}
            onError={() => setState('failed')}
            draggable={false}
          />
        )}
      </Animated.View>
      {state === 'loading' && <ActivityIndicator style={StyleSheet.absoluteFill} size="large" color="#FFF" />}
      {state === 'failed' && (
        <TouchFeedback style={[StyleSheet.absoluteFill, styles.failed]} onPress={retry}>
          <MvText style={styles.failedText}>图片加载失败，点击重试</MvText>
        </TouchFeedback>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { overflow: 'hidden', touchAction: 'pan-x' } as ViewStyle,
  ground: { backgroundColor: '#000' },
  // A drawing on a clear ground is meant for it.
  paper: { position: 'absolute', backgroundColor: '#FFF' },
  failed: { alignItems: 'center', justifyContent: 'center' },
  failedText: { color: '#FFF', fontSize: font(14) },
});
