/*
 * Shows the controls for liking, favouring and following, and the items that show posts and
 * questions, all on sample data. They stand inside SignedIn, so none of them mounts before there
 * is a user. One piece of state, the question's id, is shared by the third Like and both
 * Favorites, which shows whether they follow when their media changes.
 */
import { useState } from 'react';
import { MvButton } from '#/components/base/MvButton';
import { AnsweredCount, AuthoredItem } from '#/components/social/AuthoredItem';
import { Favorite } from '#/components/social/Favorite';
import { FollowButton } from '#/components/social/FollowButton';
import { Like } from '#/components/social/Like';
import { PostItem } from '#/components/social/PostItem';
import { QuestionSummary } from '#/components/social/QuestionSummary';
import { UserGenderAgeTag, UserLevelTag } from '#/components/social/UserTags';
import { Case } from './Case';
import { SignedIn } from './SignedIn';

/**
 * Size of the heart as a picture, given through imageStyle; the vector hearts take iconSize
 * instead.
 */
const heart = { width: 30, height: 30 };
/**
 * The radius is half the height, 28 / 2 = 14, which makes the ends fully round.
 */
const button = { width: 64, height: 28, borderRadius: 14 };

/**
 * The samples come in pairs that differ in one point: liked or not, followed or not, wide 16:9 or
 * tall 9:16. The second gender tag has no birthday, so it also tries a user whose age isn't known.
 */
export const Social = () => {
  // Goes between 1 and 2, as 3 - 1 = 2 and 3 - 2 = 1. For 1 the third Like gets liked false and a
  // count of 1, for 2 liked true and a count of 2. The controls have no key, so they stay mounted
  // and must take the new question from their props.
  const [id, setId] = useState(1);
  return (
    <SignedIn>
      <Case name="Like: vector and picture, not liked and liked; the third follows the question">
        <Like media={{ id: 2, liked: false, count_likes: 7 }} type="icon" isQuestion iconSize={20} />
        <Like media={{ id: 3, liked: true, count_likes: 8 }} isQuestion imageStyle={heart} />
        <Like media={{ id, liked: id > 1, count_likes: id }} type="icon" isQuestion iconSize={20} />
      </Case>
      <Case name="Favorite: with and without a label; both follow the question">
        <Favorite media={{ id }} favorited={false} favoriteType="QUESTION" />
        <Favorite media={{ id }} favorited={false} favoriteType="QUESTION" showText />
        <MvButton text={`题目 ${id}，换一题`} plain onPress={() => setId(3 - id)} />
      </Case>
      <Case name="FollowButton: not followed, followed; level and gender tags">
        <FollowButton id={8} style={button} />
        <FollowButton id={7} followedStatus={1} style={button} />
        <UserLevelTag user={{ level: { level: 3 } }} />
        <UserGenderAgeTag user={{ gender: 1, profile: { birthday: '1998年6月1日' } }} />
        <UserGenderAgeTag user={{ gender: 0 }} />
      </Case>
      <Case name="PostItem: wide, tall">
        <PostItem video={{ width: 16, height: 9 }} />
        <PostItem video={{ width: 9, height: 16 }} />
      </Case>
      <Case name="QuestionSummary: with a picture and a video">
        <QuestionSummary question={{ description: '图中的正方体一共有几条棱？', image: {}, video: {} }} />
      </Case>
      <Case name="AuthoredItem: a question">
        <AuthoredItem
          author={{ id: 7, name: '小红' }}
          avatarSize={46}
          corner={<AnsweredCount count={12300} />}
          text="小猫的胡须有什么用处？"
          media={{ width: 3, height: 2 }}
          createdAt="2024-03-04 05:06:07"
          item={{ id: 5, liked: true, count_likes: 3, count_comments: 0 }}
          isQuestion
        />
      </Case>
    </SignedIn>
  );
};
