/*
 * The bar under the form, from which a picture, a video or an explanation is added. The pickers
 * hand their choice straight to the store's `setMedia`, and the changed media then decide which
 * tools stay open.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import type { ContributeStore } from './ContributeStore';
import { pickPicture, pickVideo } from './pickMedia';

/** What can be added to a question. It has a picture or a video. */
export const ContributeToolbar = observer(function ContributeToolbar({ store }: { store: ContributeStore }) {
  const navigation = useNavigation();
  // Each kind of media locks the other's tool, while its own stays open, so a picture can be
  // exchanged for another picture. With empty media both are open.
  const { picture, video } = store.media;
  return (
    <View style={[styles.bar, { borderColor: Theme.borderColor, backgroundColor: Theme.backgroundColor }]}>
      <Tool
        text="相册"
        icon={video ? 'ic_publish_video_or_img_disabled.png' : 'ic_publish_video_or_img.png'}
        onPress={() => pickPicture(store.setMedia)}
        disabled={!!video}
      />
      <Tool
        text="视频"
        icon={picture ? 'ic_add_video_disabled.png' : 'ic_add_video.png'}
        onPress={() => pickVideo(store.setMedia, 'quesiton')}
        disabled={!!picture}
      />
      <Tool text="解析" icon="ic_add_vote.png" onPress={() => navigation.navigate('EditExplain')} />
    </View>
  );
});

type ToolProps = { text: string; icon: string; onPress: () => void; disabled?: boolean };

/**
 * `disabled` blocks the tap and greys the text but doesn't touch the icon, so the caller must pass
 * the matching one. Left out, as for the explanation, the tool is open.
 */
const Tool = observer(function Tool({ text, icon, onPress, disabled }: ToolProps) {
  return (
    <TouchFeedback style={styles.tool} onPress={onPress} disabled={disabled} waitTime={500}>
      <MvImage source={{ uri: cdnUri(icon) }} size={pixel(22)} />
      <MvText style={[styles.text, { color: disabled ? Theme.grey : Theme.defaultTextColor }]}>{text}</MvText>
    </TouchFeedback>
  );
});

/**
 * The bottom inset is padding of the bar itself, so its ground reaches the screen's edge while the
 * tools stay above the system's area.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingBottom: Device.bottomInset,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  tool: { flex: 1, alignItems: 'center', gap: pixel(4), paddingVertical: pixel(10) },
  text: { fontSize: font(12) },
});
