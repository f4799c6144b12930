/*
 * Collects a store, an account and screenshots, and sends them as the reply to a task. The
 * pictures go first, since the reply carries what the server answered to their upload; if that
 * fails, no reply is sent. The store is kept in state under its raw name and shown under a cleaned
 * one. Once the reply is accepted the page closes and the task list is fetched again.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { DropdownMenu } from '#/components/from/DropdownMenu';
import { ImagePickerViewer } from '#/components/from/ImagePickerViewer';
import { MvTextInput } from '#/components/from/MvTextInput';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { PageContainer } from '#/components/layout/PageContainer';
import { inTime } from '#/helpers/clock';
import { exceptionCapture, refusalText } from '#/helpers/errors';
import { requireSignIn } from '#/helpers/requireSignIn';
import { useThrottle } from '#/hooks/useThrottle';
import type { ScreenProps } from '#/navigation/routeParams';
import { Loading } from '#/overlay/Loading';
import { openOwnStorePage } from '#/services/ownStorePage';
import { appStore } from '#/stores';

// The staff's tools know two of them with a control character, which users needn't see.
const appstores = ['OPPO', 'VIVO', '小米', '华为', '魅族', '\b百度', '豌豆荚', '\b应用宝'];
/**
 * In a string '\b' is the backspace character, not a word boundary, so '\b百度' is shown as '百度'.
 * Only the first one is removed, which is enough while a name holds no more than one.
 */
const seen = (store: string) => store.replace('\b', '');
/**
 * The picker's limit, its message and the counter above the pictures all take it from here.
 */
const maximum = 6;
const uploadTime = 30_000;

/** Where the server keeps the pictures. An answer that comes too late counts no more. */
async function upload(image: string[]) {
  // Not awaited here, so that inTime can hold the running request against the limit. Nothing here
  // cancels the request when the time is up: the server may still receive the pictures.
  const sending = appStore.client.mutate({ mutation: GQL.UploadImageMutation, variables: { image } });
  const answer = await inTime(sending, uploadTime);
  // Throwing makes a late answer look like any other failed upload, so the caller has a single
  // path for errors.
  if (!answer) throw new Error('网络超时');
  return answer;
}

/** Shows the staff that the user has reviewed the app in a store. */
export const SubmitTask = observer(function SubmitTask({ navigation, route }: ScreenProps<'SubmitTask'>) {
  const { task } = route.params;
  // Undefined until a store is chosen; until then the menu shows its prompt and the submit button
  // stays disabled. The menu's handler looks the name up by position in appstores, so the list it
  // is given must keep the same order.
  const [appstore, setAppstore] = useState<string>();
  const [content, setContent] = useState('');
  const [pictures, setPictures] = useState<string[]>([]);

  // The reply is a JSON text inside the variable. With 小米 and the account abc its content field
  // reads 小米(abc); for 百度 the control character goes along, escaped by JSON.stringify. The
  // screenshots are passed on just as the upload returned them.
  const submitTask = (screenshots: unknown) =>
    mutateMiddleware({
      mutation: GQL.ReplyTaskMutation,
      variables: {
        id: task.id,
        content: JSON.stringify({ screenshots, content: `${appstore}(${content})` }),
      },
      options: { refetchQueries: [{ query: GQL.TasksQuery, variables: { refetch: 1 } }] },
      showLoading: true,
      // The page is left only here, so after a refused reply the user still has his text and
      // pictures in front of him.
      onCompleted() {
        Toast.show({ content: '提交成功,工作人员会尽快审核您的答复信息' });
        navigation.goBack();
      },
    });
  const startUploadImage = useThrottle(async () => {
    Keyboard.dismiss();
    // Asked before anything is sent or covered by the loading layer. What was entered stays in
    // state, so the user can press again afterwards.
    if (!requireSignIn()) return;
    Loading.show();
    // A failure comes back as the first of the pair instead of being thrown, the timeout included.
    // Were it thrown, Loading.hide below would be skipped and the layer would stay up.
    const [error, answer] = await exceptionCapture(() => upload(pictures));
    // Another try uploads all the pictures again, as nothing of the failed one is kept.
    if (error) Toast.show({ content: refusalText(error, '上传失败') });
    else submitTask(answer.data?.uploadImage);
    Loading.hide();
  }, 1500);

  // Read at each render and not put into the stylesheet, which is built once and wouldn't follow
  // the theme.
  const ink = { color: Theme.defaultTextColor };
  return (
    <PageContainer title="提交任务" white>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={[styles.header, { backgroundColor: Theme.backgroundColor }]}>
          <MvText style={[styles.text, ink]}>请认真填写15字以上好评！</MvText>
          <TouchFeedback style={styles.market} onPress={openOwnStorePage}>
            <MvText style={[styles.text, { color: Theme.primaryColor }]}>去应用商店评价</MvText>
            <SvgIcon name={SvgPath.right} size={pixel(12)} color={Theme.primaryColor} />
          </TouchFeedback>
        </View>
        <DropdownMenu
          lable={<MvText style={[styles.text, ink]}>应用商店</MvText>}
          lables={[appstore ? seen(appstore) : '请选择应用商店']}
          data={appstores.map(seen)}
          handler={(_, i) => setAppstore(appstores[i])}
          bgColor={Theme.backgroundColor}
          activityTintColor={Theme.primaryColor}
          dropStyle={styles.bar}
        >
          <View style={styles.form}>
            <MvTextInput
              style={[styles.account, { backgroundColor: Theme.cardColor }]}
              multiline
              placeholder="应用商店账号(手机号或邮箱)"
              value={content}
              onChangeText={setContent}
            />
            <MvText style={[styles.heading, ink]}>
              评论内容截图（{pictures.length}/{maximum}）
            </MvText>
            <ImagePickerViewer
              horizontal={false}
              maximum={maximum}
              tooMany={`最多选择${maximum}张图片`}
              pickerStyle={styles.picture}
              onResponse={setPictures}
            />
            <PrimaryButton
              text="提交"
              style={styles.submit}
              disabled={!appstore || !content || pictures.length === 0}
              onPress={startUploadImage}
            />
          </View>
        </DropdownMenu>
      </ScrollView>
    </PageContainer>
  );
});

/**
 * Three pictures fill a row: 60 is the form's padding of 15 at both sides plus a right margin of
 * 10 for each picture. On a width of 390 the side is 110, and 3 × (110 + 10) = 360 is just what
 * the padding leaves. These measures are plain numbers, not pixel(); scaling one of them alone
 * would break the sum.
 */
const side = (Device.width - 60) / 3;

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pixel(44),
    paddingHorizontal: pixel(15),
    boxShadow: `0 1px ${pixel(4)}px rgba(0,0,0,0.1)`,
  },
  market: { flexDirection: 'row', alignItems: 'center', gap: pixel(2), height: '100%' },
  text: { fontSize: font(14) },
  bar: { justifyContent: 'space-between', paddingHorizontal: pixel(15) },
  form: { paddingHorizontal: 15, paddingBottom: pixel(30) + Device.bottomInset },
  account: {
    height: pixel(90),
    padding: pixel(12),
    borderRadius: pixel(6),
    fontSize: font(14),
    textAlignVertical: 'top',
  },
  heading: { marginVertical: pixel(15), fontSize: font(14) },
  picture: { width: side, height: side, marginRight: 10, marginBottom: 10 },
  submit: { marginTop: pixel(20) },
});
