/*
 * Renders a question or a post as a row on its author's page. rowOf builds what both have in
 * common, and each component adds its own media and press: a question navigates to its screen,
 * while a post is opened together with the list it stands in.
 */
import { useNavigation } from '@react-navigation/native';
import type { UserInfoQuery, UserPostsQuery } from '#/api/types';
import { AnsweredCount, AuthoredItem, CategoryLink } from '#/components/social/AuthoredItem';
import { openPosts } from '#/components/social/openPosts';
import { UserGenderAgeTag, UserLevelTag } from '#/components/social/UserTags';
import type { Person } from './person';

type Question = NonNullable<NonNullable<UserInfoQuery['user']>['questions']>['data'][number];
type Post = NonNullable<UserPostsQuery['posts']>['data'][number];

/**
 * Two people come in here: the gender and age tag reads the page's person, while the author and
 * the level tag come from the row's own user.
 */
const rowOf = ({ user, created_at, description }: Question | Post, userInfo: Person) => ({
  author: user,
  avatarSize: pixel(46),
  tags: (
    <>
      <UserGenderAgeTag user={userInfo} />
      <UserLevelTag user={user} />
    </>
  ),
  text: description,
  createdAt: created_at,
});

/** A question on its author's page. */
export function UserQuestionItem({ question, userInfo }: { question: Question; userInfo: Person }) {
  const navigation = useNavigation();
  return (
    <AuthoredItem
      {...rowOf(question, userInfo)}
      corner={<AnsweredCount count={question.count} />}
      textEnd={<CategoryLink category={question.category} />}
      media={question.video ?? question.image}
      item={question}
      isQuestion
      onPress={() => navigation.navigate('Question', { question })}
    />
  );
}

/** A post on its author's page. */
export const UserPostItem = ({
  post,
  posts,
  userInfo,
}: {
  post: Post;
  /**
   * The rows around the post, handed to openPosts along with the one that was pressed.
   */
  posts: readonly Post[];
  userInfo: Person;
}) => (
  <AuthoredItem
    {...rowOf(post, userInfo)}
    media={post.video}
    item={post}
    onPress={() => openPosts(posts, post)}
  />
);
