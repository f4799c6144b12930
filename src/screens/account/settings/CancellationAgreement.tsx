/*
 * Renders the cancellation agreement as a scrolling list of paragraphs held in a constant. The
 * shape of an entry decides its look: a plain string is body text, an object with a text field is
 * a bold clause.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { PageContainer } from '#/components/layout/PageContainer';

const app = Config.AppName;

/**
 * Wrap an entry in an object to make it bold. Texts must differ from one another, since the text
 * is the key in the list.
 */
const paragraphs = [
  '在您注销账号之前，请仔细阅读并充分理解以下内容。您确认注销，即表示您已阅读并接受本协议的全部内容。',
  '账号注销后，我们会删除您的个人信息，或对其进行匿名化处理，法律法规另有规定的除外。',
  { text: '1、申请注销的账号需要同时满足以下条件：' },
  '（1）您已了解并同意本协议；',
  '（2）账号内没有正在处理的提现申请；',
  '（3）账号没有涉及任何争议、投诉或举报。',
  {
    text: `2、在注销过程中，如果账号涉及争议、投诉、举报或国家机关的调查，${app}有权自行终止本次注销，无需另行征得您的同意。`,
  },
  {
    text: `3、${app}账号注销后无法恢复。账号内的智慧点、余额、个人资料和历史记录都会消失，即使您用同一个手机号重新注册，也无法找回。`,
  },
  { text: `4、注销${app}账号，并不免除您对注销之前的行为应当承担的责任。` },
];

export const CancellationAgreement = observer(function CancellationAgreement() {
  const color = Theme.defaultTextColor;
  return (
    <PageContainer title="注销协议" white>
      <ScrollView contentContainerStyle={styles.content}>
        <MvText style={[styles.heading, { color }]}>用户注销协议</MvText>
        {paragraphs.map((paragraph) => {
          // Kept as a const so that TypeScript carries the narrowing into the next line, where
          // paragraph.text is allowed only for the object form.
          const bold = typeof paragraph === 'object';
          const text = bold ? paragraph.text : paragraph;
          return (
            <MvText key={text} style={[styles.text, bold && styles.bold, { color }]}>
              {text}
            </MvText>
          );
        })}
      </ScrollView>
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  content: { padding: pixel(20), paddingBottom: pixel(30) + Device.bottomInset },
  heading: { marginBottom: pixel(15), fontSize: font(18), fontWeight: 'bold', textAlign: 'center' },
  text: { marginBottom: pixel(10), fontSize: font(14), lineHeight: font(24) },
  bold: { fontWeight: 'bold' },
});
