/*
 * Edits the explanation of a question as text plus a picture or a video, all of it held in the
 * question store. Typing and picking write to the store through setExplain straight away, and the
 * fields draw what the store holds. The confirm button therefore saves nothing: it just goes back.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { MvTextInput } from '#/components/from/MvTextInput';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';
import { type Media, useQuestionStore } from './ContributeStore';
import { MediaPickerBox } from './MediaPickerBox';
import { pickPicture, pickVideo } from './pickMedia';

/** Explains the answer of a question that is being written. What one enters is kept at once. */
export const EditExplain = observer(function EditExplain({ navigation }: ScreenProps<'EditExplain'>) {
  const { explain, setExplain } = useQuestionStore();
  // Both keys are named even when one is undefined, so picking a picture passes video as
  // undefined, and an empty object from the box's remove button clears both. The text is not among
  // the keys, as it has its own call below.
  const change = ({ picture, video }: Media) => setExplain({ picture, video });
  return (
    <PageContainer title="题目解析" white>
      <ScrollView
        style={{ backgroundColor: Theme.cardColor }}
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
      >
        <MvTextInput
          style={[styles.text, { borderColor: Theme.borderColor, backgroundColor: Theme.backgroundColor }]}
          value={explain.text}
          onChangeText={(text) => setExplain({ text })}
          multiline
          placeholder="请填写题目解析......"
        />
        <MvText style={[styles.hint, { color: Theme.textColor }]}>* 插入图片或者视频</MvText>
        <MediaPickerBox
          style={{ backgroundColor: Theme.backgroundColor }}
          media={explain}
          change={change}
          pick={(kind) => {
            // A video goes with 'explain', which selects the explanation's length limit (the
            // user's own or 100 seconds) instead of the question's. A video that is too long or
            // fails to upload calls change with an empty object.
            if (kind === '图片') pickPicture(change);
            else pickVideo(change, 'explain');
          }}
        />
        <PrimaryButton text="确认" onPress={navigation.goBack} style={styles.done} />
      </ScrollView>
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  page: { padding: pixel(15) },
  text: {
    height: pixel(120),
    padding: pixel(12),
    borderWidth: 1,
    borderRadius: pixel(8),
    textAlignVertical: 'top',
  },
  hint: { marginVertical: pixel(12), fontSize: font(12) },
  done: { marginTop: pixel(40) },
});
