import { TabPage } from '#/components/list/ScrollTabView';
import { TabbedPage } from '#/components/list/TabbedPage';
import type { ScreenProps } from '#/navigation/routeParams';
import { Contributes } from './Contributes';
import { MyPostsTab } from './MyPostsTab';

/** What the user has published: posts and questions. */
export const MyPublish = ({ route }: ScreenProps<'MyPublish'>) => (
  <TabbedPage initialPage={route.params?.initialPage}>
    <TabPage tabLabel="动态">
      <MyPostsTab />
    </TabPage>
    <TabPage tabLabel="出题">
      <Contributes />
    </TabPage>
  </TabbedPage>
);
