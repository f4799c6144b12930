import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '#/base/Text';
import { LoadingAnimation } from './LoadingAnimation';

type Props = {
  hidden?: boolean;
  finished?: boolean;
  finishedText?: string;
  loadingText?: string;
  /** The next page didn't come; a tap asks for it again. */
  onRetry?: () => void;
};

/** The last row of a paged list. It keeps its height, so that the list's end stays where it is. */
export const ListFooter = observer(function ListFooter(props: Props) {
  const { hidden, finished, finishedText = '没有更多了哦', loadingText = '加载中', onRetry } = props;
  if (hidden) return null;
  const text = finished ? finishedText : onRetry ? '加载失败，点击重试' : loadingText;
  return (
    <Pressable
      style={styles.row}
      onPress={onRetry}
      disabled={!onRetry}
      accessibilityRole={onRetry && 'button'}
      testID="list-footer"
    >
      <Text style={[styles.text, { color: Theme.defaultTextColor }]}>{text}</Text>
      {!finished && !onRetry && <LoadingAnimation size={0.1 * Device.width} />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: pixel(50) },
  text: { marginHorizontal: pixel(5), fontSize: pixel(13) },
});
