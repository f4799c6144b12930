import { useEffect, useRef } from 'react';
import { type PageMessage, WebScreen } from '#/components/web/WebScreen';

type Props = {
  title: string;
  /** The page's name; one store has an edition of its own. */
  page: 'userProtocol' | 'privacyPolicy';
  onMessage?: (message: PageMessage) => void;
  /** Learns that the reader has left. */
  callback?: () => void;
};

export function LegalPage({ title, page, onMessage, callback }: Props) {
  const left = useRef(callback);
  useEffect(() => () => left.current?.(), []);

  const edition = Config.AppStore === 'huawei' ? 'qnb_vlqo' : 'vlqo';
  return (
    <WebScreen
      title={title}
      path={`app/${page}_${edition}`}
      greeting={() => ({ appStore: Config.AppStore })}
      onMessage={onMessage}
    />
  );
}
