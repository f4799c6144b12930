/*
 * Lays out the help page: a row of three entries, a dividing band, and the frequent questions. The
 * first entry leaves the app for a QQ group, the other two navigate to the pages for writing a
 * feedback and for one's own. The route's `activeIndex` is only passed through to FaqList, which
 * decides whether an answer opens at once.
 */
import { observer } from 'mobx-react-lite';
import { Linking, StyleSheet, View } from 'react-native';
import { contact } from '#/base/contact';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';
import { FaqList } from './FaqList';

/**
 * Linking.openURL rejects when no installed app takes the mqqapi scheme. The catch turns that into
 * a hint to install QQ, and without it the rejection would go unhandled.
 */
const openGroup = () =>
  Linking.openURL(
    `mqqapi://card/show_pslcard?src_type=internal&version=1&card_type=group&uin=${contact.qqGroup}`,
  ).catch(() => Toast.show({ content: '请先安装QQ客户端' }));

/** The help centre: the ways to reach us, and answers to what is asked most. */
export const Feedback = observer(function Feedback({ route, navigation }: ScreenProps<'Feedback'>) {
  const ink = { color: Theme.defaultTextColor };
  // `picture` is just the middle of a file name: 'write' becomes ic_feedback_write.png. `name` is
  // both the label and the list key, so no two may be alike.
  const entries = [
    { name: '进群讨论', picture: 'questions', open: openGroup },
    { name: '提交反馈', picture: 'write', open: () => navigation.navigate('WriteFeedback') },
    { name: '我的反馈', picture: 'profile', open: () => navigation.navigate('MyFeedbacks') },
  ];
  return (
    <PageContainer title="反馈与帮助" white>
      <MvText style={[styles.heading, ink]}>自助服务</MvText>
      <View style={styles.entries}>
        {entries.map(({ name, picture, open }) => (
          <TouchFeedback key={name} style={styles.entry} onPress={open}>
            <MvImage source={{ uri: cdnUri(`ic_feedback_${picture}.png`) }} size={pixel(46)} round />
            <MvText style={[styles.name, ink]}>{name}</MvText>
          </TouchFeedback>
        ))}
      </View>
      <View style={[styles.band, { backgroundColor: Theme.borderColor }]} />
      <MvText style={[styles.heading, ink]}>常见问题</MvText>
      <FaqList activeIndex={route.params?.activeIndex} />
    </PageContainer>
  );
});

/**
 * Each entry takes a third of the device's width, which fits exactly three, so a fourth needs
 * another width.
 */
const styles = StyleSheet.create({
  heading: { marginTop: pixel(15), marginHorizontal: pixel(15), fontSize: font(17), fontWeight: 'bold' },
  entries: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: pixel(16) },
  entry: { alignItems: 'center', width: Device.width / 3 },
  name: { marginTop: pixel(8), fontSize: font(13) },
  band: { height: pixel(10) },
});
