/*
 * Shows a pushed message as a page, with the app's icon and team name as its sender. Title, text
 * and time come from the route params and nothing is fetched, so whoever navigates here has to
 * pass all three.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';

/** One message that was pushed to the phone. */
export const PushNotification = observer(function PushNotification({
  route,
}: ScreenProps<'PushNotification'>) {
  const { content, name, time } = route.params;
  const ink = { color: inLight('#000') };
  return (
    <PageContainer title={name} white>
      <ScrollView contentContainerStyle={styles.row}>
        <MvImage source={{ uri: cdnUri('icon.png') }} size={pixel(42)} round />
        <View style={styles.texts}>
          <MvText style={[styles.sender, ink]}>{Config.AppName}官方团队</MvText>
          <MvText style={[styles.content, ink]}>{content}</MvText>
          <MvText style={[styles.time, { color: Theme.grey }]}>{time}</MvText>
        </View>
      </ScrollView>
    </PageContainer>
  );
});

/**
 * The text column is the screen less 85. Beside it stand 30 of padding and the icon's 42, which
 * leaves 13 that `space-between` puts between icon and text. A larger icon needs a narrower
 * column.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: pixel(25),
    paddingHorizontal: pixel(15),
  },
  texts: { width: Device.width - pixel(70) - pixel(15), gap: pixel(8) },
  sender: { fontSize: font(15), fontWeight: '500' },
  content: { fontSize: font(14), lineHeight: font(20) },
  time: { marginTop: pixel(7), fontSize: font(12) },
});
