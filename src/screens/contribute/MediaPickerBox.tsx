/*
 * Shows a square box that holds one picture, one video or a camera icon when it is empty. The box
 * keeps no state: it draws the media it is given and reports changes through change, so the owner
 * must pass the new media back for them to show. A press views what is there, or asks for the kind
 * to add when there is nothing.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { ActionSheet } from '#/components/operateFeedback/ActionSheet';
import { ImagePreview } from '#/components/operateFeedback/ImagePreview';
import { OverlayViewer } from '#/components/operateFeedback/OverlayViewer';
import type { Media } from './ContributeStore';
import { LocalVideo } from './LocalVideo';

type Props = {
  media: Media;
  /**
   * Gets an empty object when the user removes what is there, so the owner has to take missing
   * keys as cleared.
   */
  change: (media: Media) => void;
  /** Picks one or the other. Without it the box only shows what there is. */
  pick?: (kind: '视频' | '图片') => void;
  style?: StyleProp<ViewStyle>;
};

/** One picture or one video, or the place for it. */
export const MediaPickerBox = observer(function MediaPickerBox({ media, change, pick, style }: Props) {
  const { picture, video } = media;
  const path = video?.path;
  // The `as const` keeps each name a literal type, so that the chosen name fits the parameter of
  // pick.
  const add = () =>
    ActionSheet.show({
      data: [{ name: '视频' as const }, { name: '图片' as const }],
      callback: ({ name }) => pick?.(name),
    });
  // The picture is tested before the path, in the same order as in the drawing below. Keep the two
  // alike, or a press would open something other than what is seen.
  const open = () => {
    if (picture) ImagePreview.show({ imageUrls: [{ url: picture }] });
    else if (path) OverlayViewer.show(<LocalVideo path={path} />);
    else add();
  };
  // Decides both the label read aloud and whether the remove button is drawn.
  const filled = picture || path;
  return (
    <View style={[styles.box, { backgroundColor: Theme.cardColor }, style]}>
      <TouchFeedback
        style={styles.content}
        onPress={open}
        waitTime={500}
        accessibilityLabel={filled ? '查看' : '添加图片或视频'}
      >
        {picture ? (
          <MvImage source={{ uri: picture }} size={size} onPaper />
        ) : path ? (
          <LocalVideo path={path} muted />
        ) : (
          <MvImage source={{ uri: cdnUri('ic_camera.png') }} size={pixel(32)} />
        )}
      </TouchFeedback>
      {filled && (
        <TouchFeedback style={styles.remove} onPress={() => change({})} accessibilityLabel="删除">
          <View style={styles.cross}>
            <SvgIcon name={SvgPath.close} size={pixel(10)} color="#FFF" />
          </View>
        </TouchFeedback>
      )}
    </View>
  );
});

/**
 * Declared after the component that uses it, which works because the component runs only once the
 * module has loaded.
 */
const size = pixel(90);

const styles = StyleSheet.create({
  box: { width: size, height: size, overflow: 'hidden', borderRadius: pixel(6) },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  remove: { position: 'absolute', top: 0, right: 0, padding: pixel(5) },
  cross: {
    width: pixel(18),
    height: pixel(18),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(9),
    backgroundColor: 'rgba(32,30,51,0.8)',
  },
});
