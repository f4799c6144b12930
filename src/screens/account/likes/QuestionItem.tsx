import { useNavigation } from '@react-navigation/native';
import type { LikesQuery } from '#/api/types';
import { AnsweredCount, AuthoredItem, CategoryLink } from '#/components/social/AuthoredItem';
import { openPosts } from '#/components/social/openPosts';

type Liked = NonNullable<LikesQuery['likes']>['data'][number];

/** Something that the user likes: a question or a post. */
export function QuestionItem({ like: { question, post, created_at } }: { like: Liked }) {
  const navigation = useNavigation();
  const row = { avatarSize: pixel(36), createdAt: created_at };
  if (question)
    return (
      <AuthoredItem
        {...row}
        author={question.user}
        corner={<AnsweredCount count={question.count} />}
        text={question.description}
        textEnd={<CategoryLink category={question.category} />}
        media={question.video ?? question.image}
        item={{ ...question, liked: true }}
        isQuestion
        onPress={() => navigation.navigate('Question', { question })}
      />
    );
  if (!post) return null;
  return (
    <AuthoredItem
      {...row}
      author={post.user}
      text={post.content}
      media={post.video}
      item={{ ...post, liked: true }}
      onPress={post.video ? () => openPosts([post], post) : undefined}
    />
  );
}
