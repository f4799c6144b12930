import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { ScrollTab } from './ScrollTab';
import type { TabBarProps } from './ScrollTabView';

/** Tabs that share the width. */
export const DefaultTabBar = observer(function DefaultTabBar(bar: TabBarProps & { tabWidth?: number }) {
  return <ScrollTab {...bar} underlineHeight={pixel(2)} underLineColor={Theme.primaryColor} />;
});

/** Tabs that scroll, for more of them than the width holds. */
export const ScrollableTabBar = (bar: TabBarProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={{ flexGrow: 0 }}>
    <DefaultTabBar {...bar} tabWidth={pixel(90)} />
  </ScrollView>
);
