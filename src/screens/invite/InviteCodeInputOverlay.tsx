/*
 * Shows a dialog with one field for a friend's invite code and sends the code to the server. The
 * layer holder mounts the card and gives it its close function. Confirming, by the button or from
 * the keyboard, closes the card and hands the text to a function outside the component, which
 * reports by toast.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { mutateMiddleware, queryMiddleware } from '#/api/middleware';
import { dialogGround } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { MvTextInput } from '#/components/from/MvTextInput';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { layersOf } from '#/overlay/layersOf';
import { userStore } from '#/stores';

/**
 * Runs when the card has already been told to close, so it takes the code as an argument and
 * touches no component state. An empty code ends in a toast, without a request.
 */
function bind(inviteCode: string) {
  if (!inviteCode) return Toast.show({ content: '请填写邀请码' });
  mutateMiddleware({
    mutation: GQL.BindInvitationMutation,
    variables: { inviteCode },
    showLoading: true,
    onCompleted({ data }) {
      // Without a binding in the answer there is neither the success message nor the query after
      // it.
      if (!data.bindInvitation) return;
      Toast.show({ content: '受邀成功~' });
      // Whether this user has been invited has just changed, so it is asked again after the
      // binding; the result isn't read here.
      queryMiddleware({ query: GQL.SelfIsInvitedQuery, variables: { user_id: userStore.me.id ?? '' } });
    },
  });
}

const Card = observer(function Card({ close }: { close: () => void }) {
  const [text, setText] = useState('');
  const ink = { color: Theme.defaultTextColor };
  // Both the button and the keyboard's submit key end here. The card closes for an empty field
  // too, so the user has to open it again to enter a code.
  const confirm = () => {
    close();
    bind(text);
  };
  // One element, used on both sides of the title.
  const mark = <MvImage source={{ uri: cdnUri('ic_invite_code_title.png') }} size={pixel(8)} />;
  return (
    <KeyboardAvoidingView behavior="padding">
      <View style={[styles.card, dialogGround()]} testID="invite-code">
        <TouchFeedback style={styles.close} onPress={close} accessibilityLabel="关闭">
          <SvgIcon name={SvgPath.close} size={pixel(14)} color={Theme.grey} />
        </TouchFeedback>
        <View style={styles.titleRow}>
          {mark}
          <MvText style={[styles.title, ink]}>填写邀请码</MvText>
          {mark}
        </View>
        <MvText style={[styles.line, { color: Theme.grey }]}>填写好友邀请码，领更多奖励</MvText>
        <View style={[styles.field, { borderColor: Theme.borderColor }]}>
          <MvTextInput
            style={styles.input}
            placeholder="输入邀请码(向介绍人索取)"
            value={text}
            onChangeText={setText}
            onSubmitEditing={confirm}
            autoCapitalize="characters"
            autoCorrect={false}
            autoFocus
          />
        </View>
        <PrimaryButton text="确定" height={size.height} style={{ width: size.width }} onPress={confirm} />
      </View>
    </KeyboardAvoidingView>
  );
});

/**
 * Shared by show and hide, so that hiding reaches the card that was shown.
 */
const layers = layersOf({ kind: 'pop', modal: true });

/** Where an invited user names the friend who invited him. */
export const InviteCodeInputOverlay = {
  show: (): void => layers.show((close) => <Card close={close} />),
  hide: layers.hide,
};

/**
 * Used by the field and the button, which keeps them equally large: on a screen 360 wide, 216 by
 * about 35.4. The card reads it at render, but the styles below read it while the module loads, so
 * it must stay above them. Half the height as radius makes the field's ends round.
 */
const size = { width: 0.6 * Device.width, height: (0.6 * Device.width * 80) / 488 };

const styles = StyleSheet.create({
  card: { alignItems: 'center', width: 0.8 * Device.width, padding: pixel(20), borderRadius: pixel(10) },
  close: { position: 'absolute', top: 0, right: 0, padding: pixel(14) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: pixel(8) },
  title: { fontSize: font(17), fontWeight: 'bold' },
  line: { marginTop: pixel(10), fontSize: font(13) },
  field: { ...size, marginVertical: pixel(16), borderWidth: 1, borderRadius: size.height / 2 },
  input: { flex: 1, paddingHorizontal: pixel(14), fontSize: font(13), textAlign: 'center' },
});
