/*
 * Shows what an account loses when it is cancelled and starts the cancellation once the user
 * confirms. A tap on the submit button runs through the throttled ask, which notes the current
 * user id and opens a confirmation; confirming hands that id to deleteAccount, which sends the
 * mutation. On success the local session is ended before the login screen replaces the current
 * one. The agreement is reached from a link under the button and needs no tick box.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { SubmitButton } from '#/components/from/SubmitButton';
import { PageContainer } from '#/components/layout/PageContainer';
import { PopOverlay } from '#/components/operateFeedback/PopOverlay';
import { useThrottle } from '#/hooks/useThrottle';
import { appStore, userStore } from '#/stores';

/**
 * Built once when the module loads, so Config must be in place by then. The lines also serve as
 * React keys and have to stay distinct.
 */
const lost = [
  `1.${Config.AppName}将再也无法使用此账号登录`,
  '2.身份、账户信息、等级及权益信息',
  '3.智慧点以及余额',
  '4.交易记录',
];

/**
 * Takes the id that was current when the dialog opened, because the dialog can outlive the
 * session: if user 7 was asked and user 9 is signed in at the time of confirming, nothing is sent.
 */
function deleteAccount(id: typeof userStore.me.id) {
  // The question was put to somebody else.
  if (userStore.me.id !== id) return;
  mutateMiddleware({
    mutation: GQL.DeRegisterUserMutation,
    client: appStore.client,
    showLoading: true,
    onCompleted: ({ data }) => {
      // A reply without a truthy result leaves the user signed in and on this screen, with no
      // toast from here.
      if (!data?.deRegistserUser) return;
      Toast.show({ content: '注销账号成功' });
      userStore.signOut();
      Helper.rootReplace('Login');
    },
  });
}

export const CancellationAccount = observer(function CancellationAccount() {
  const { navigate } = useNavigation();
  const ask = useThrottle(() => {
    // Read at the moment of the tap rather than at render, so the id belongs to the account the
    // question is about.
    const { id } = userStore.me;
    PopOverlay({ content: '确定注销账号吗?', onConfirm: () => deleteAccount(id) });
  }, 1500);
  // Theme colours are read during render; the stylesheet below is evaluated once at load and would
  // keep the colours of that moment.
  const color = { color: Theme.defaultTextColor };
  const faint = { color: Theme.textColor };
  return (
    <PageContainer title="注销账号" white>
      <ScrollView contentContainerStyle={styles.content}>
        <MvImage source={{ uri: cdnUri('ic_logout.png') }} size={pixel(80)} round style={styles.picture} />
        <MvText style={[styles.title, color]}>{`将用户· ${userStore.me.name ?? ''} ·的账号注销`}</MvText>
        <MvText style={[styles.small, faint]}>注意，注销账号后以下信息将被清空且无法找回</MvText>
        <View style={[styles.panel, { backgroundColor: Theme.cardColor }]}>
          {lost.map((line) => (
            <MvText key={line} style={[styles.line, color]}>
              {line}
            </MvText>
          ))}
          <View style={[styles.notice, { borderColor: Theme.borderColor }]}>
            <MvText style={[styles.small, faint]}>
              请确保所有交易已完结且无纠结，账户删除后的历史交易可能产生的资金等将视作自动放弃
            </MvText>
          </View>
        </View>
        <SubmitButton text="下一步" onPress={ask} />
        <MvText style={[styles.small, styles.agreement, faint]}>
          点击【下一步】即代表你已经同意
          <MvText
            style={{ color: Theme.linkColor }}
            onPress={() => navigate('CancellationAgreement')}
            accessibilityRole="link"
          >
            《用户注销协议》
          </MvText>
        </MvText>
      </ScrollView>
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  content: { padding: pixel(20), paddingBottom: pixel(30) + Device.bottomInset },
  picture: { alignSelf: 'center', marginVertical: pixel(15) },
  title: { marginBottom: pixel(8), fontSize: font(17), fontWeight: 'bold', textAlign: 'center' },
  small: { fontSize: font(12), lineHeight: font(20), textAlign: 'center' },
  panel: { marginTop: pixel(20), padding: pixel(15), borderRadius: pixel(8) },
  line: { fontSize: font(14), lineHeight: font(30) },
  notice: { marginTop: pixel(10), paddingTop: pixel(10), borderTopWidth: StyleSheet.hairlineWidth },
  agreement: { marginTop: pixel(12) },
});
