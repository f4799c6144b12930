/*
 * Clears the shared state and rebuilds the sample content in dependency order: questions need
 * categories, comments need questions, movies need the posts' videos. One seeded source passes
 * through the steps that take it, so moving a step changes what later ones draw.
 */
import { seeded } from '../rules/random';
import { clearState } from '../state';
import { addHistories } from './histories';
import { addInvitations } from './invitations';
import { addCategories, addOwnQuestions, addPeople, addReviews, addTags } from './library';
import { addMessages } from './messages';
import { addMovies } from './movies';
import { addPosts } from './posts';
import { addTalk } from './talk';

/** Fills the state anew: the same people, questions and histories at each start. */
export function fillState() {
  clearState();
  const random = seeded(20240304);
  const users = addPeople();
  addCategories(users, random);
  addTags();
  const [, xiaoming] = users.values();
  addOwnQuestions(xiaoming, random);
  addHistories(users, random);
  addInvitations(users);
  addTalk(users, random);
  addPosts(users, random);
  addMovies(users);
  addReviews(users, random);
  addMessages(users);
}
