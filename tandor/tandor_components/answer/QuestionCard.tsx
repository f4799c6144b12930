import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { ImagePreview } from '#/components/operateFeedback/ImagePreview';
import { avatarOf } from '#/components/social/avatar';
import { singleImageResponse } from '#/helpers/media';
import { AnswerSelections } from './AnswerSelections';
import { QuestionStem } from './QuestionStem';
import type { QuestionStore } from './QuestionStore';
import type { Question } from './question';

type Props = { question: Question; store: QuestionStore };

/** The question itself: who asks, the stem, its picture or video, and the options. */
export function QuestionCard({ question, store }: Props) {
  return (
    <View>
      <Asker user={question.user} />
      <QuestionStem question={question} />
      <Media question={question} />
      <AnswerSelections question={question} store={store} />
    </View>
  );
}

/** The first user is the app itself. */
const Asker = observer(function Asker({ user }: Pick<Question, 'user'>) {
  const navigation = useNavigation();
  if (!user || user.id === 1) return null;
  return (
    <TouchFeedback style={styles.asker} onPress={() => navigation.navigate('User', { user })}>
      <MvImage source={avatarOf(user)} size={pixel(27)} round />
      <MvText style={[styles.name, { color: Theme.defaultTextColor }]}>{user.name}</MvText>
    </TouchFeedback>
  );
});

const side = Device.width - pixel(24);
const videoSize = { width: Device.width - pixel(40), height: 0.65 * (Device.width - pixel(40)) };

const QuestionVideoPlayer = lazy(() =>
  import('./video/QuestionVideoPlayer').then((m) => ({ default: m.QuestionVideoPlayer })),
);

function Media({ question: { image, video } }: Pick<Props, 'question'>) {
  if (!image?.path) {
    if (!video?.url) return null;
    return (
      <Suspense fallback={<View style={[styles.video, videoSize]} />}>
        <QuestionVideoPlayer video={video} size={videoSize} />
      </Suspense>
    );
  }
  const size = singleImageResponse(image.width || side, image.height || side, side);
  return (
    <TouchFeedback
      style={[styles.picture, size]}
      onPress={() => ImagePreview.show({ imageUrls: [{ url: String(image.path) }] })}
      accessibilityLabel="查看大图"
    >
      <MvImage source={{ uri: image.path }} {...size} radius={pixel(5)} />
      <View style={styles.enlarge}>
        <SvgIcon name={SvgPath.fullscreen} size={pixel(14)} color="#FFF" />
      </View>
    </TouchFeedback>
  );
}

const styles = StyleSheet.create({
  asker: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginVertical: pixel(8) },
  name: { marginLeft: pixel(8), fontSize: font(14) },
  video: { marginTop: pixel(20), backgroundColor: '#000' },
  picture: { alignSelf: 'center', marginTop: pixel(15) },
  enlarge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    padding: pixel(5),
    borderTopLeftRadius: pixel(5),
    borderBottomRightRadius: pixel(5),
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});
