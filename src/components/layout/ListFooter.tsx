import { observer } from 'mobx-react-lite';
import { StyleSheet, Text, View } from 'react-native';
import { LoadingAnimation } from './LoadingAnimation';

type Props = { hidden?: boolean; finished?: boolean; finishedText?: string; loadingText?: string };

/** The last row of a paged list. */
export const ListFooter = observer(function ListFooter(props: Props) {
  const { hidden, finished, finishedText = '没有更多了哦', loadingText = '加载中' } = props;
  if (hidden) return null;
  return (
    <View style={styles.row}>
      <Text style={[styles.text, { color: Theme.defaultTextColor }]}>
        {finished ? finishedText : loadingText}
      </Text>
      {!finished && <LoadingAnimation size={0.1 * Device.width} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: pixel(15) },
  text: { marginHorizontal: pixel(5), fontSize: pixel(13) },
});
