import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StatusBarStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EmptyView } from './EmptyView';
import { LoadingView } from './LoadingView';
import { NavigatorBar, type NavigatorBarProps } from './NavigatorBar';

type Props = Omit<NavigatorBarProps, 'style'> & {
  hiddenNavBar?: boolean;
  /** In place of the bar that the other props describe. */
  navBar?: ReactNode;
  /** A bar on the page's colour with a line below it. */
  white?: boolean;
  navBarStyle?: StyleProp<ViewStyle>;
  statusBarStyle?: StatusBarStyle;
  containerStyle?: StyleProp<ViewStyle>;
  contentViewStyle?: StyleProp<ViewStyle>;
  /** Anything that counts as true shows the error view, with a button that calls `refetch`. */
  error?: unknown;
  errorDescription?: string;
  refetch?: () => void;
  loading?: boolean;
  customLoading?: ReactNode;
  empty?: boolean;
  emptyDescription?: string;
};

/** The frame of a page: a top bar, and below it the error, the loading, the empty view or the children. */
export const PageContainer = observer(function PageContainer(props: Props) {
  const {
    hiddenNavBar,
    navBar,
    white,
    navBarStyle,
    statusBarStyle,
    containerStyle,
    contentViewStyle,
    error,
    errorDescription,
    refetch,
    loading,
    customLoading,
    empty,
    emptyDescription,
    children,
    ...bar
  } = props;

  const content = () => {
    if (error)
      return (
        <EmptyView type="error" description={errorDescription} showReload reloadAction={() => refetch?.()} />
      );
    if (loading) return customLoading ?? <LoadingView />;
    if (empty) return <EmptyView description={emptyDescription} />;
    return children;
  };
  const whiteBar: NavigatorBarProps = {
    style: [
      {
        backgroundColor: Theme.backgroundColor,
        borderBottomWidth: pixel(0.3),
        borderBottomColor: Theme.borderColor,
      },
      navBarStyle,
    ],
    statusBarStyle,
    titleStyle: { color: Theme.defaultTextColor },
  };

  return (
    <View style={[styles.fill, { backgroundColor: Theme.backgroundColor }, containerStyle]}>
      {!hiddenNavBar &&
        (navBar ?? <NavigatorBar {...bar} {...(white ? whiteBar : { style: navBarStyle })} />)}
      <View style={[styles.fill, contentViewStyle]}>{content()}</View>
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
