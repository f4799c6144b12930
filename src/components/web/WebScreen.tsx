import { type ReactNode, type Ref, Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { webRoot } from '#/base/sites';
import { LoadingView } from '#/components/layout/LoadingView';
import { PageContainer } from '#/components/layout/PageContainer';
import { lazy } from '#/helpers/lazy';
import type { WebPageHandle } from '#/platform/webPage.types';

const WebPage = lazy(() => import('#/platform/webPage').then((m) => ({ default: m.WebPage })));

export type PageMessage = { name: string; data?: Record<string, unknown> };

type Props = {
  /** The page's place on the site, after "/#/". */
  path: string;
  /** Without one the page fills the screen, and has a bar only while it loads or has failed. */
  title?: string;
  /** What the page is told after each load. */
  greeting?: () => object;
  /** Without it nothing that the page says is heard. */
  onMessage?: (message: PageMessage) => void;
  /** Where the page has come to, also within itself. */
  onAddress?: (address: string) => void;
  /** So much of the page's head lies hidden under the bar. */
  hiddenHead?: number;
  /** Lies over the page. */
  children?: ReactNode;
  /** `post` hands the page a message event. */
  ref?: Ref<WebPageHandle>;
};

function read(text: string): PageMessage | null {
  try {
    const message = JSON.parse(text);
    return typeof message?.name === 'string' ? message : null;
  } catch {
    return null;
  }
}

/** A page of our own site. It talks with the app only as long as it stays on that site. */
export function WebScreen(props: Props) {
  const { path, title, greeting, onMessage, onAddress, hiddenHead = 0, children, ref } = props;
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const hear = (text: string) => {
    const message = read(text);
    if (message) onMessage?.(message);
  };
  return (
    <PageContainer
      title={title}
      white
      hiddenNavBar={!title && state === 'shown'}
      contentViewStyle={styles.content}
      error={state === 'failed'}
      refetch={() => setState('loading')}
    >
      <Suspense>
        <View style={[styles.page, { marginTop: -hiddenHead }]}>
          <WebPage
            ref={ref}
            uri={`${webRoot}/#/${path}`}
            greeting={greeting && (() => JSON.stringify(greeting()))}
            onMessage={onMessage && hear}
            onAddress={onAddress}
            // A page of an error loads too.
            onLoad={() => setState((now) => (now === 'failed' ? now : 'shown'))}
            onError={() => setState('failed')}
          />
        </View>
      </Suspense>
      {state === 'loading' && <LoadingView />}
      {children}
    </PageContainer>
  );
}

const styles = StyleSheet.create({ content: { overflow: 'hidden' }, page: { flex: 1 } });
