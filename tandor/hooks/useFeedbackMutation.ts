/*
 * Creates a feedback through the debounced mutation, has the user's own list fetched again, and
 * opens the new entry with the data that the mutation returned. The list's `user_id` is read from
 * the store while rendering, not when the feedback is sent.
 */
import { GQL } from '../gql';
import type { createFeedbackMutationVariables } from '../operations.gen';
import { userStore } from '../stores';
import { errorMessage, tellFailure } from '../utils/errorMessage';
import { navigate } from '../utils/navigationService';
import { useDebouncedMutation } from './useDebouncedMutation';

/** Sends feedback and opens it. */
export const useFeedbackMutation = (variables: createFeedbackMutationVariables) =>
  useDebouncedMutation(GQL.createFeedbackMutation, {
    options: {
      variables,
      refetchQueries: [{ query: GQL.userFeedbacksQuery, variables: { user_id: Number(userStore.me.id) } }],
    },
    successful({ data }) {
      Toast.show({ content: '发布成功' });
      navigate('FeedbackDetail', { feedback: data?.createFeedback });
    },
    failure: (message) => tellFailure(errorMessage(message), '发布失败'),
  });
