/*
 * Shows the privacy policy and handles the links its page hands out. A message counts only if it
 * is named `link` and its address begins with http or https; the address is opened once the reader
 * confirms.
 */
import { Linking } from 'react-native';
import { PopOverlay } from '#/components/operateFeedback/PopOverlay';
import type { PageMessage } from '#/components/web/WebScreen';
import type { ScreenProps } from '#/navigation/routeParams';
import { LegalPage } from './LegalPage';

/** The page asks for its outside links to be opened; the reader decides. */
function follow({ name, data }: PageMessage): void {
  // Without data this is the text 'undefined', which the pattern below turns away.
  const url = String(data?.url);
  if (name !== 'link' || !/^https?:\/\//i.test(url)) return;
  PopOverlay({
    content: '正在跳转外部链接，是否访问？',
    onConfirm: () => void Linking.openURL(url).catch((error) => Log('openURL failed', error.message)),
  });
}

export const PrivacyPolicy = ({ route }: ScreenProps<'PrivacyPolicy'>) => (
  <LegalPage title="隐私政策" page="privacyPolicy" onMessage={follow} callback={route.params?.callback} />
);
