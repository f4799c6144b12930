import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** Shown for the moment in which a screen's code arrives. */
export const ScreenLoading = observer(function ScreenLoading() {
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <ActivityIndicator color={Theme.primaryColor} />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
