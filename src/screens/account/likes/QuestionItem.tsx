/*
 * Draws one liked question or post as a row that leads to the question's page or plays the post's
 * video. The state of its heart is kept outside the component, in a map shared by the rows, so a
 * row that is unmounted and drawn again finds it as it was left.
 */
import { useNavigation } from '@react-navigation/native';
import { observable } from 'mobx';
import type { LikesQuery } from '#/api/types';
import { AnsweredCount, AuthoredItem, CategoryLink } from '#/components/social/AuthoredItem';
import { openPosts } from '#/components/social/openPosts';

type Liked = NonNullable<LikesQuery['likes']>['data'][number];

type Hearted = { id: number; liked: boolean; count_likes: number | null; count_comments: number | null };
/**
 * The key is the like object itself: the heart can be collected along with it, and a new object
 * for the same like starts with a new heart.
 */
const hearts = new WeakMap<Liked, Hearted>();

/** What is listed here is liked until the user takes that back. The row may come and go meanwhile. */
function heartOf(like: Liked, item: Omit<Hearted, 'liked'>): Hearted {
  // Only the fields themselves are observable; with `deep` left on, nested objects such as the
  // author would be turned into observables too.
  const heart = hearts.get(like) ?? observable({ ...item, liked: true }, undefined, { deep: false });
  hearts.set(like, heart);
  return heart;
}

/** Something that the user likes: a question or a post. */
export function QuestionItem({ like }: { like: Liked }) {
  const { question, post, created_at } = like;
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
        item={heartOf(like, question)}
        isQuestion
        onPress={() => navigation.navigate('Question', { question })}
      />
    );
  if (!post) return null;
  const heart = heartOf(like, post);
  const play = () => {
    // The heart is spread last, so its present `liked` and counts win over those that the list was
    // loaded with.
    const shown = { ...post, ...heart };
    openPosts([shown], shown);
  };
  return (
    <AuthoredItem
      {...row}
      author={post.user}
      text={post.content}
      media={post.video}
      item={heart}
      onPress={post.video ? play : undefined}
    />
  );
}
