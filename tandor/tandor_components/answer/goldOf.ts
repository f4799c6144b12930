import { GQL } from '#/api/gql';
import { appStore } from '../../stores/appStore';
import type { Question } from './question';

/** What a right answer brings: nothing once the user's energy is used up. */
export function goldOf(question: Question): number {
  const user = appStore.client.readQuery({ query: GQL.MeMetaQuery })?.me;
  return user?.ticket === 0 ? 0 : (question.gold ?? 0);
}
