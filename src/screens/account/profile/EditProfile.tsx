/*
 * Lets the signed-in user change his profile and saves only the parts that differ. useKnownFields
 * supplies the values from outside, edits holds what was touched here, and shown lays the second
 * over the first; the form and saveProfile both read shown. Saving compares shown with known, runs
 * the needed requests together and leaves the screen if none of them failed. After a failure the
 * screen stays open with the remaining edits, ready for another try.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { hintColor } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { MvTextInput } from '#/components/from/MvTextInput';
import { TickBox } from '#/components/from/TickBox';
import { WheelPicker } from '#/components/from/WheelPicker';
import { PageContainer } from '#/components/layout/PageContainer';
import { avatarOf } from '#/components/social/avatar';
import { exceptionCapture, refusalText } from '#/helpers/errors';
import type { ScreenProps } from '#/navigation/routeParams';
import { Loading } from '#/overlay/Loading';
import { pickAvatar } from '#/services/avatarPicker';
import { useStores } from '#/stores';
import { MenuArrow } from './MenuArrow';
import { saveAvatar, saveInfo, saveName } from './saveProfile';

/**
 * A flat view of the user, with the profile's fields lifted to the top level. Null marks a
 * picture, gender or age that isn't known.
 */
type Fields = {
  avatar: string | null;
  name: string;
  introduction: string;
  /**
   * 1 is 女 and 0 is 男, so 0 is a real answer and mustn't be tested by truthiness.
   */
  gender: number | null;
  birthday: string;
  age: number | null;
};

/** What the user may change, as it is known: by the server, the screen before, or the app. */
function useKnownFields(given?: ScreenProps<'EditProfile'>['route']['params']): Fields {
  const { me } = useStores().userStore;
  // Skipped while the store has no id, when there is nobody to ask about.
  const { data } = useQueryMiddleware({
    query: GQL.MeQuery,
    options: { fetchPolicy: 'cache-first', skip: !me.id },
  });
  // One source is chosen here, then each field it lacks is taken from the store. The fallbacks use
  // ??, which keeps a gender of 0 and an empty introduction. The picture comes from the store
  // alone.
  const user = data?.me ?? given?.user;
  // A missing age becomes NaN in Number, and || turns that into null, as it does a 0.
  const profile = user?.profile;
  // It is saved as a whole: what the server has failed to tell mustn't be emptied.
  return {
    avatar: me.avatar ?? null,
    name: user?.name ?? me.name ?? '',
    introduction: profile?.introduction ?? me.profile?.introduction ?? '',
    gender: user?.gender ?? me.gender ?? null,
    birthday: profile?.birthday ?? me.profile?.birthday ?? '',
    age: Number(profile?.age ?? me.profile?.age) || null,
  };
}

/** The user's picture, name, signature, gender and birthday. */
export const EditProfile = observer(function EditProfile({ route, navigation }: ScreenProps<'EditProfile'>) {
  const known = useKnownFields(route.params);
  // Since it holds touched fields only, an answer that arrives late still fills in the others
  // without overwriting what was typed.
  const [edits, setEdits] = useState<Partial<Fields>>({});
  const shown = { ...known, ...edits };
  // Merges into the latest state, so a picker that calls back long after it was opened doesn't
  // undo edits made since.
  const edit = (fields: Partial<Fields>) => setEdits((before) => ({ ...before, ...fields }));

  const saveProfile = async () => {
    const { avatar, name, introduction, gender, birthday, age } = shown;
    // Compares values, so a name that was changed and then typed back is not a change.
    const isNew = (field: keyof Fields) => shown[field] !== known[field];
    // Functions and not promises, so that no request starts before the check for an empty list and
    // the loading overlay.
    const changes: (() => Promise<void>)[] = [];
    // Once the picture is saved its edit is dropped, and the known value shows again. If another
    // save fails, the next try doesn't send the picture a second time.
    if (avatar && isNew('avatar'))
      changes.push(() => saveAvatar(avatar).then(() => setEdits(({ avatar: _, ...rest }) => rest)));
    if (isNew('name')) changes.push(() => saveName(name));
    // One changed field sends all four, the others with their shown values. The age needs no test
    // of its own, because pickBirthday sets it together with the birthday.
    if (isNew('gender') || isNew('introduction') || isNew('birthday'))
      changes.push(() => saveInfo({ gender, introduction, birthday, age }));
    if (changes.length === 0) return Toast.show({ content: '您还没有修改任何信息哦' });

    Loading.show();
    // The saves run side by side, and each outcome is read as a tuple with its error first, so
    // every refusal can be collected below.
    const outcomes = await Promise.all(changes.map(exceptionCapture));
    Loading.hide();
    // A success adds an empty list, which flatMap drops. The Set below joins equal messages: two
    // saves refused with the same words give one line.
    const refusals = outcomes.flatMap(([error]) => (error ? refusalText(error, '保存失败') : []));
    if (refusals.length) return Toast.show({ content: [...new Set(refusals)].join('\n') });
    navigation.goBack();
    Toast.show({ content: '修改成功' });
  };

  // The picker starts from the runs of digits in the birthday: 1990年5月1日 gives 1990, 5 and 1. A
  // birthday without digits makes match return null, and the picker gets an empty list.
  const pickBirthday = () =>
    new WheelPicker({
      // The age is the difference between calendar years, whatever the month: parseInt reads a
      // first part such as 1990年 as 1990, which in 2020 gives 30.
      onPickerConfirm: (parts) =>
        edit({
          birthday: parts.join(''),
          age: new Date().getFullYear() - Number.parseInt(parts[0], 10),
        }),
    })._showDatePicker(shown.birthday.match(/\d+/g) ?? []);

  return (
    <PageContainer
      title="编辑资料"
      white
      rightView={
        <TouchFeedback style={styles.save} onPress={saveProfile} authenticated>
          <MvText style={{ color: Theme.primaryColor, fontSize: font(14) }}>保存修改</MvText>
        </TouchFeedback>
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" bounces={false}>
        <TouchFeedback
          style={[styles.avatar, { borderColor: Theme.cardColor }]}
          onPress={() => pickAvatar((avatar) => edit({ avatar }))}
        >
          <MvImage source={avatarOf(shown)} size={pixel(76)} round />
          <MvText style={{ color: Theme.textColor, fontSize: font(12) }}>点击上传头像</MvText>
        </TouchFeedback>
        <Field label="昵称:">
          <Line
            placeholder="8个字以内"
            maxLength={8}
            value={shown.name}
            onChangeText={(name) => edit({ name })}
          />
        </Field>
        <Field label="签名:">
          <Line
            placeholder="20字以内"
            maxLength={20}
            value={shown.introduction}
            onChangeText={(introduction) => edit({ introduction })}
          />
        </Field>
        <Field label="性别:">
          <View style={styles.genders} accessibilityRole="radiogroup">
            <Gender label="女" chosen={shown.gender === 1} onPress={() => edit({ gender: 1 })} />
            <Gender label="男" chosen={shown.gender === 0} onPress={() => edit({ gender: 0 })} />
          </View>
        </Field>
        <TouchFeedback onPress={pickBirthday} testID="birthday">
          <Field label="年龄:">
            <MvText
              style={[styles.text, styles.fill, { color: shown.age ? Theme.defaultTextColor : hintColor() }]}
            >
              {shown.age ?? '请选择日期'}
            </MvText>
            <MenuArrow />
          </Field>
        </TouchFeedback>
      </ScrollView>
    </PageContainer>
  );
});

/**
 * Sets a label and its control side by side in a row of fixed height.
 */
const Field = observer(function Field({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={[styles.field, { borderColor: Theme.borderColor }]}>
      <MvText style={[styles.text, { color: Theme.textColor }]}>{label}</MvText>
      {children}
    </View>
  );
});

/**
 * The props are spread last, so a caller may override the style or autoCorrect. Being defined
 * outside the screen, it stays the same component between renders, and the input keeps its focus
 * while one types.
 */
const Line = (props: ComponentProps<typeof MvTextInput>) => (
  <MvTextInput style={[styles.text, styles.input]} autoCorrect={false} {...props} />
);

type GenderProps = { label: string; chosen: boolean; onPress: () => void };

/**
 * Keeps no state: the tick follows chosen, and a press only tells the screen. While the gender is
 * null, neither of the two is ticked.
 */
const Gender = observer(function Gender({ label, chosen, onPress }: GenderProps) {
  return (
    <TouchFeedback
      style={styles.gender}
      onPress={onPress}
      // One may change one's mind quickly.
      waitTime={1}
      accessibilityRole="radio"
      aria-checked={chosen}
    >
      <TickBox ticked={chosen} kind="radio" />
      <MvText style={[styles.text, { color: Theme.defaultTextColor }]}>{label}</MvText>
    </TouchFeedback>
  );
});

/**
 * The fill and input styles take the width that the label leaves over; input also takes the full
 * height, so that a tap anywhere beside the label reaches the text.
 */
const styles = StyleSheet.create({
  save: { height: '100%', justifyContent: 'center' },
  avatar: { alignItems: 'center', gap: pixel(10), paddingVertical: pixel(24), borderBottomWidth: pixel(8) },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(12),
    height: pixel(54),
    marginHorizontal: pixel(15),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  text: { fontSize: font(15) },
  fill: { flex: 1 },
  input: { flex: 1, height: '100%' },
  genders: { flexDirection: 'row', gap: pixel(30) },
  gender: { flexDirection: 'row', alignItems: 'center', gap: pixel(8), height: pixel(44) },
});
