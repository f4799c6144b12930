/*
 * Shows the terms with a tick box and two buttons, and reports the outcome only through its props.
 * Agreeing gets through once the box is ticked; until then it brings up a reminder. Closing the
 * dialog and opening a document are left to whoever passes the callbacks.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { AgreementRow } from '#/components/from/AgreementRow';
import { exitApp } from '#/platform/backKey';
import { introduction, points } from './agreementText';

/**
 * These values are handed to navigation as they are, so they must match the names of the routes.
 */
type Document = 'UserProtocol' | 'PrivacyPolicy';
type Props = { onAgree: () => void; onRead: (document: Document) => void };

export const UserAgreementView = observer(function UserAgreementView({ onAgree, onRead }: Props) {
  // Lives only as long as this view: a dialog shown anew after reading a document starts unticked.
  const [ticked, setTicked] = useState(false);

  const ask = () => Toast.show({ content: '请先勾选同意”用户协议“和”隐私政策' });
  const agree = () => (ticked ? onAgree() : ask());
  // Refusing never calls onAgree, so where the app can't end itself the dialog stays open.
  const refuse = () => {
    exitApp();
    // iPhones and browsers don't let an app end itself.
    ask();
  };
  return (
    <View style={styles.card}>
      <Text style={styles.title}>用户协议与隐私政策</Text>
      <ScrollView style={styles.body}>
        <Text style={[styles.text, styles.welcome]}>欢迎使用{Config.AppName}APP！</Text>
        <Text style={styles.text}>{introduction}</Text>
        {points.map((point, i) => (
          <Text key={point} style={styles.text}>
            {i + 1}.{point}
          </Text>
        ))}
      </ScrollView>
      <View style={styles.tick}>
        <AgreementRow ticked={ticked} onToggle={() => setTicked(!ticked)} onRead={onRead} />
      </View>
      <View style={styles.buttons}>
        <Button label="拒绝" color={Theme.cardColor} textColor={Theme.textColor} onPress={refuse} />
        <Button
          label="同意并继续"
          color={Theme.primaryColor}
          textColor={Theme.buttonMainColor}
          onPress={agree}
        />
      </View>
    </View>
  );
});

type ButtonProps = { color: string; textColor: string; onPress: () => void; label: string };

/**
 * The label's colour comes separately from the background, as the two buttons contrast: one blends
 * with a card, the other stands out.
 */
const Button = ({ color, textColor, onPress, label }: ButtonProps) => (
  <TouchFeedback
    style={[styles.button, { backgroundColor: color }]}
    activeOpacity={1}
    waitTime={300}
    onPress={onPress}
  >
    <Text style={[styles.buttonText, { color: textColor }]}>{label}</Text>
  </TouchFeedback>
);

/**
 * The card's height is capped at 60% of the device's, and only the body may shrink, so long terms
 * scroll while the tick box and buttons stay in view. The two buttons together take Percent(80) -
 * pixel(55) of an inner width of Percent(84) - pixel(40); space-between turns the rest into the
 * gap.
 */
const styles = StyleSheet.create({
  card: {
    width: Percent(84),
    maxHeight: Device.height * 0.6,
    paddingHorizontal: pixel(20),
    paddingVertical: pixel(15),
    borderRadius: 15,
    backgroundColor: '#FFF',
  },
  title: { marginTop: pixel(10), fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  body: { flexShrink: 1 },
  text: { color: '#797979', fontSize: font(13), lineHeight: font(20) },
  welcome: { marginTop: pixel(20), marginBottom: pixel(25), fontSize: font(15) },
  tick: { marginTop: pixel(10) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 20, marginBottom: 15 },
  button: {
    width: (Percent(80) - pixel(55)) / 2,
    paddingVertical: pixel(10),
    alignItems: 'center',
    borderRadius: 50,
  },
  buttonText: { fontSize: font(16), fontWeight: 'bold' },
});
