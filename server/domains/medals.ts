/*
 * Works out how far a user has come towards each medal and tells him once when he reaches one.
 * Both the display and the telling read the same table, and measure the user's present figures
 * against its goals. What is stored with the user is merely the set of table positions he has been
 * told of; whether a medal shows as owned is computed afresh at each request.
 */
import { battlesWon } from '../rules/battles';
import { address, type Caller, signedIn } from '../rules/caller';
import { acceptedQuestions, publicPosts, rightAnswers, withdrawn } from '../rules/figures';
import { tellOfMedal } from '../rules/news';
import { tiesTo } from '../rules/ties';
import type { Resolvers } from '../schema.gen';
import { db, type User } from '../state';

/**
 * The position in this table is an identity: it is stored in user.medals, handed to the news and
 * used to look the medal up again. Moving or removing an entry would give stored positions another
 * meaning.
 */
const medals: {
  name: string;
  introduction: string;
  picture: string;
  goal: number;
  reached: (user: User) => number;
}[] = [
  {
    name: '答题王者',
    introduction: '累计答对1000题',
    picture: 'answer_king',
    goal: 1000,
    reached: (user) => rightAnswers(user.answers),
  },
  {
    name: '腰缠万贯',
    introduction: '累计提现100元',
    picture: 'wealth',
    goal: 100,
    reached: (user) => withdrawn(user),
  },
  { name: '独孤求败', introduction: '答题PK获胜10场', picture: 'invincible', goal: 10, reached: battlesWon },
  {
    name: '才高八斗',
    introduction: '10道题目通过审核',
    picture: 'talent',
    goal: 10,
    reached: acceptedQuestions,
  },
  {
    name: '文人墨客',
    introduction: '发布10个动态',
    picture: 'scholar',
    goal: 10,
    reached: (user) => publicPosts(user).length,
  },
  {
    name: '名扬四海',
    introduction: '拥有100名粉丝',
    picture: 'fame',
    goal: 100,
    reached: (user) => tiesTo('follow', 'users', user.id).length,
  },
];

export const medalsOf = (user: User, caller: Caller) =>
  medals.map(({ name, introduction, picture, goal, reached }, index) => {
    // Rounded down to hundredths, so that 995 of 1000 gives 0.99 and doesn't pass for owned;
    // anything beyond the goal stays at 1.
    const progress = Math.min(1, Math.floor((reached(user) / goal) * 100) / 100);
    return {
      id: user.id * medals.length + index,
      name_cn: name,
      introduction,
      done_icon_url: address(`/assets/medal/ic_medal_${picture}.png`, caller),
      undone_icon_url: address(`/assets/medal/ic_medal_${picture}_undone.png`, caller),
      owned: progress === 1 ? 1 : 0,
      progress: progress || null,
    };
  });

/** Tells a user of the medals that he has earned since he was last told. */
export function awardMedals(user: User) {
  medals.forEach(({ name, goal, reached }, place) => {
    if (user.medals.has(place) || reached(user) < goal) return;
    // Remembered by position, so the medal isn't told again even if the figure falls below the
    // goal and rises once more.
    user.medals.add(place);
    tellOfMedal(user, place, name);
  });
}

export const medalHall: Resolvers = {
  Query: {
    medals(_, { user_id }, caller) {
      // Without an id the caller must be signed in; an unknown id gives an empty list.
      const user = user_id == null ? signedIn(caller) : db.users.get(user_id);
      return user ? medalsOf(user, caller) : [];
    },
  },
};
