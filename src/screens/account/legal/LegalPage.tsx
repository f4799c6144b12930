import { lazy, Suspense, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { webRoot } from '#/base/sites';
import { LoadingView } from '#/components/layout/LoadingView';
import { PageContainer } from '#/components/layout/PageContainer';
import type { WebPageHandle } from '#/platform/webPage.types';

const WebPage = lazy(() => import('#/platform/webPage').then((m) => ({ default: m.WebPage })));

type Props = {
  title: string;
  /** The page's name; one store has an edition of its own. */
  page: 'userProtocol' | 'privacyPolicy';
  onMessage?: (text: string) => void;
  /** Learns that the reader has left. */
  callback?: () => void;
};

export function LegalPage({ title, page, onMessage, callback }: Props) {
  const view = useRef<WebPageHandle>(null);
  const [loading, setLoading] = useState(true);
  const left = useRef(callback);
  useEffect(() => () => left.current?.(), []);

  const edition = Config.AppStore === 'huawei' ? 'qnb_vlqo' : 'vlqo';
  const greet = () => {
    setLoading(false);
    view.current?.send(JSON.stringify({ appStore: Config.AppStore }));
  };
  return (
    <PageContainer title={title} white>
      <Suspense>
        <WebPage
          ref={view}
          uri={`${webRoot}/#/app/${page}_${edition}`}
          onLoad={greet}
          onMessage={onMessage}
        />
      </Suspense>
      {loading && (
        <View style={StyleSheet.absoluteFill}>
          <LoadingView />
        </View>
      )}
    </PageContainer>
  );
}
