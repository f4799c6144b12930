import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { QuestionStem } from 'tandor/tandor_components/answer/QuestionStem';
import type { QuestionsSearchQuery } from '#/api/types';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { avatarOf } from '#/components/social/avatar';

type Found = NonNullable<QuestionsSearchQuery['questionsSearch']>['data'][number];

export const QuestionSearchItem = observer(function QuestionSearchItem({ question }: { question: Found }) {
  const navigation = useNavigation();
  const grey = { color: Theme.textColor };
  return (
    <TouchFeedback
      style={[styles.item, { borderColor: Theme.borderColor }]}
      onPress={() => navigation.navigate('Question', { question })}
      authenticated
      testID={`question-${question.id}`}
    >
      <View style={styles.row}>
        <View style={styles.author}>
          <MvImage source={avatarOf()} size={pixel(24)} round />
          <MvText style={[styles.name, { color: Theme.defaultTextColor }]}>{question.user?.name}</MvText>
        </View>
        <MvText style={[styles.small, grey]}>{question.created_at}</MvText>
      </View>
      <QuestionStem question={question} numberOfLines={2} />
      <View style={styles.row}>
        <MvText style={[styles.small, grey]}>{question.category?.name}</MvText>
        <MvText style={[styles.small, grey]}>
          {question.count_likes ?? 0}点赞·{question.count_comments ?? 0}评论
        </MvText>
      </View>
    </TouchFeedback>
  );
});

const styles = StyleSheet.create({
  item: { gap: pixel(8), padding: pixel(15), borderBottomWidth: StyleSheet.hairlineWidth },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  author: { flexDirection: 'row', alignItems: 'center', gap: pixel(8) },
  name: { fontSize: font(14) },
  small: { fontSize: font(12) },
});
