/*
 * Shows the task centre to a signed-in user and a hint to log in to others.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { EmptyView } from '#/components/layout/EmptyView';
import { PageContainer } from '#/components/layout/PageContainer';
import { useDetainment } from '#/hooks/useDetainment';
import { useStores } from '#/stores';
import { TaskCenter } from './TaskCenter';

/** The tab of tasks and rewards. */
export const Task = observer(function Task() {
  // `me.id` is the key of `TaskCenter`: another user gets a new instance, so the task list and the
  // failed sign-in held in refs don't carry over.
  const { login, me } = useStores().userStore;
  // Called ahead of the branch on `login`, since hooks must run in the same order at each render.
  useDetainment(useNavigation());
  return (
    <PageContainer hiddenNavBar>
      <FocusAwareStatusBar barStyle="dark-content" />
      {login ? (
        <>
          <TaskCenter key={me.id} />
          <View style={{ height: pixel(56) + Device.bottomInset }} />
        </>
      ) : (
        <EmptyView imageSource={cdnUri('bg_default_message.png')} description="登录之后才能查看任务哦" />
      )}
    </PageContainer>
  );
});
