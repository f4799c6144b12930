/*
 * Shows the app's icon, name and version, a short description, ways to get in touch and the
 * company's details. It holds no state and runs no query: the texts come from `Config`, `contact`
 * and the constants here.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { contact } from '#/base/contact';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PageContainer } from '#/components/layout/PageContainer';

/**
 * In React Native, `require` on an image gives a numeric asset id. The bundled icon is used on
 * iOS; other platforms load theirs by address, so there it depends on the network or a cache.
 */
const iosIcon: number = require('#/assets/images/ic_dormeq.png');

/**
 * Built once when the module loads, so `Config.AppName` must be set by then.
 */
const description = `${Config.AppName}是一款轻松有趣的知识答题应用。【海量题库】从天文地理到生活常识，从诗词历史到各类考试，题目应有尽有；选出正确的答案，边答边学，还能获得奖励。【学习视频】答题累了，看看短视频，放松的时候也能长知识。`;

export const AboutUs = observer(function AboutUs() {
  const text = [styles.text, { color: Theme.defaultTextColor }];
  const heading = [styles.heading, { color: Theme.defaultTextColor }];
  const footer = [styles.footer, { color: Theme.textColor }];
  // The icon is a quarter of the screen's width, 100 on a screen 400 wide.
  return (
    <PageContainer title={`关于${Config.AppName}`} white>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.app}>
          <MvImage
            source={Device.IOS ? iosIcon : { uri: cdnUri('velquo/icon.png') }}
            size={Device.width / 4}
            round
          />
          <MvText style={text}>{`${Config.AppName} ${Config.VersionName}`}</MvText>
        </View>
        <MvText style={heading}>关于答题</MvText>
        <MvText style={text}>{description}</MvText>
        <MvText style={heading}>联系我们</MvText>
        <MvText style={text}>{`官网地址：${contact.site}`}</MvText>
        <MvText style={text}>{`新浪微博： ${Config.AppName}APP`}</MvText>
        <MvText style={text}>{`官方QQ群： ${contact.qqGroup}`}</MvText>
        <View style={styles.end}>
          <MvText style={footer}>{contact.company}</MvText>
          <MvText style={footer}>{contact.companySite}</MvText>
        </View>
      </ScrollView>
    </PageContainer>
  );
});

/**
 * `content` grows to at least the height of the view and `end` takes what is left, which pushes
 * the company lines to the bottom. When the texts are longer than the screen, those lines simply
 * follow them.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: pixel(20), paddingBottom: pixel(20) + Device.bottomInset },
  app: { alignItems: 'center', gap: pixel(10), marginVertical: pixel(10) },
  heading: { marginTop: pixel(20), marginBottom: pixel(8), fontSize: font(17), fontWeight: 'bold' },
  text: { fontSize: font(14), lineHeight: font(24) },
  end: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', marginTop: pixel(30) },
  footer: { fontSize: font(12), lineHeight: font(20) },
});
