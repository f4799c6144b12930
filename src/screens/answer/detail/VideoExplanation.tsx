import { StyleSheet, View } from 'react-native';
import { Player } from '#/components/video/Player';
import type { ScreenProps } from '#/navigation/routeParams';

/** A question's explanation as a film over the whole screen. */
export const VideoExplanation = ({ route: { params } }: ScreenProps<'VideoExplanation'>) => (
  <View style={styles.page}>{!!params.video?.url && <Player video={params.video} inScreen />}</View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#000' } });
