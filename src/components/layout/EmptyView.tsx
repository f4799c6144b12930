/*
 * Fills its parent with a centred picture, a line of text and, on request, a reload button. A
 * table of states supplies the picture and text for each type, and the caller's own values replace
 * them one by one. The same table feeds the preloading, so a changed picture name reaches both.
 */
import { observer } from 'mobx-react-lite';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '#/base/Text';
import { MvImage, type MvImageProps, preloadPicture } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';

/**
 * The keys are also the allowed values of the type prop, so an entry added here can be used at
 * once. It is preloaded only if it is added to the list in preloadFailures too.
 */
const states = {
  empty: { picture: 'bg_default_content.png', text: '这里什么都没有哦~' },
  error: { picture: 'bg_default_error.png', text: '好像出了点问题，点击重试' },
  network: { picture: 'bg_default_network.png', text: '网络走丢了，请检查网络设置' },
};

/** Fetches the pictures of failures while there is a connection, as they show when there is none. */
export const preloadFailures = (): void => {
  for (const { picture } of [states.error, states.network]) preloadPicture(cdnUri(picture));
};

type Props = {
  type?: keyof typeof states;
  description?: string;
  /** An address or a picture. */
  imageSource?: string | MvImageProps['source'];
  imageSize?: number;
  imageStyle?: StyleProp<ImageStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  showReload?: boolean;
  reloadAction?: () => void;
};

/** Stands where there is nothing to show, and says why. */
export const EmptyView = observer(function EmptyView(props: Props) {
  // Without a size the picture takes two fifths of the screen's width, for example 160 on a width
  // of 400.
  const { type = 'empty', imageSize = 0.4 * Device.width, imageStyle, descriptionStyle } = props;
  // The default address is worked out at each render from the current type, and applies only when
  // imageSource is undefined.
  const { imageSource = cdnUri(states[type].picture), description } = props;
  const { showReload, reloadAction } = props;
  // A string source is wrapped as a uri, and other sources pass unchanged. An empty description
  // falls back to the text of the state, because || is used. The theme's text colour stands after
  // descriptionStyle and therefore wins over a colour given there. The button depends on
  // showReload alone, not on the type, and pressing it without a reloadAction does nothing.
  return (
    <View style={styles.view}>
      <MvImage
        source={typeof imageSource === 'string' ? { uri: imageSource } : imageSource}
        size={imageSize}
        resizeMode="contain"
        style={imageStyle}
      />
      <Text style={[styles.text, descriptionStyle, { color: Theme.defaultTextColor }]}>
        {Helper.handleException({ error: description || states[type].text })}
      </Text>
      {showReload && (
        <TouchFeedback
          style={[styles.button, { backgroundColor: Theme.primaryColor }]}
          onPress={() => reloadAction?.()}
        >
          <Text style={[styles.buttonText, { color: Theme.buttonMainColor }]}>重新加载</Text>
        </TouchFeedback>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginBottom: pixel(15), fontSize: pixel(12), textAlign: 'center' },
  button: { width: 96, height: 38, alignItems: 'center', justifyContent: 'center', borderRadius: 19 },
  buttonText: { fontSize: font(13) },
});
