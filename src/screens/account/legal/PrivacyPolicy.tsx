import { Linking } from 'react-native';
import { PopOverlay } from '#/components/operateFeedback/PopOverlay';
import type { ScreenProps } from '#/navigation/routeParams';
import { LegalPage } from './LegalPage';

type Message = { name?: string; data?: { url?: string } } | null;

function read(text: string): Message {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** The page asks for its outside links to be opened; the reader decides. */
function follow(text: string): void {
  const message = read(text);
  const url = message?.data?.url;
  if (message?.name !== 'link' || !url || !/^https?:\/\//i.test(url)) return;
  PopOverlay({ content: '正在跳转外部链接，是否访问？', onConfirm: () => void Linking.openURL(url) });
}

export const PrivacyPolicy = ({ route }: ScreenProps<'PrivacyPolicy'>) => (
  <LegalPage title="隐私政策" page="privacyPolicy" onMessage={follow} callback={route.params?.callback} />
);
