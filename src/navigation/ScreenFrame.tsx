import { Component, type ReactNode, Suspense } from 'react';
import { PageContainer } from '#/components/layout/PageContainer';
import { NotLoaded } from '#/helpers/lazy';
import { ScreenLoading } from './ScreenLoading';

type Props = { children: ReactNode; tab?: boolean };

/** Around every screen: shows that its code is on its way, or lets the user ask again for what didn't come. */
export class ScreenFrame extends Component<Props, { error?: unknown }> {
  state: { error?: unknown } = {};

  static getDerivedStateFromError = (error: unknown) => ({ error });

  render() {
    const { error } = this.state;
    if (error instanceof NotLoaded)
      return (
        <PageContainer
          white
          isTopNavigator={this.props.tab}
          title="加载失败"
          error
          refetch={() => {
            error.forget();
            this.setState({ error: undefined });
          }}
        />
      );
    // Any other failure is the whole app's.
    if (error) throw error;
    return <Suspense fallback={<ScreenLoading />}>{this.props.children}</Suspense>;
  }
}
