/*
 * Draws a full-screen picture with a line of text over whatever lies beneath it. The text is read
 * from appStore inside an observer, so a message that arrives after the view is up replaces the
 * default.
 */
import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { useStores } from '#/stores';

/** Covers the app while the server is in maintenance. */
export const MaintenanceView = observer(function MaintenanceView() {
  // Stays without a server text if the 503 answer had an empty body; the built-in sentence then
  // shows.
  const { serverReposeText } = useStores().appStore;
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: Theme.backgroundColor }]} testID="maintenance">
      <Image
        source={{ uri: cdnUri('bg_server_maintenance.jpg') }}
        style={StyleSheet.absoluteFill}
        resizeMode="stretch"
      />
      <Text style={[styles.text, { color: Theme.defaultTextColor }]}>
        {Helper.handleException({ error: serverReposeText }) || '服务器维护中,先休息一会儿吧!'}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  text: {
    position: 'absolute',
    top: '65%',
    left: 0,
    right: 0,
    paddingHorizontal: pixel(20),
    fontSize: pixel(15),
    lineHeight: pixel(18),
    textAlign: 'center',
  },
});
