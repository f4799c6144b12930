/*
 * Draws a button that turns into a progress bar while another app's package is fetched. A press
 * goes to `handler` together with a download action, so the handler decides whether that action
 * runs at all. The hook's `share` drives the rest: null gives the plain label, a number gives the
 * bar with its percentage and makes the same action cancel instead of start.
 */
import { observer } from 'mobx-react-lite';
import { AppUtil } from 'norvo-app-utils';
import { checkAppStatus, type DownloadAppInfo } from 'norvo-app-utils/otherApps';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useRunningNumber } from '#/hooks/useRunningNumber';
import { usePackageDownload } from '#/services/usePackageDownload';

type Props = {
  appInfo: DownloadAppInfo;
  buttonText?: string;
  style: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Called after every press. */
  onPress?: () => void;
  /** Decides what a press does. */
  handler?: (request: { appInfo: DownloadAppInfo; downLoadAction: () => void }) => void;
  /** The package has come, and the installer has it. */
  onInstall?: () => void;
};

/** Opens another app of the maker, leads to its store page, or downloads and installs it. */
export const DownLoadProgress = observer(function DownLoadProgress(props: Props) {
  const { appInfo, buttonText = '立即安装', style, textStyle, onPress } = props;
  const { handler = checkAppStatus, onInstall } = props;
  const { appId } = appInfo;
  const [installed, setInstalled] = useState(false);
  useEffect(() => {
    // The answer changes just the label; a press goes to `handler` whether the app is there or
    // not.
    if (appId) AppUtil.isInstalled(appId, setInstalled);
  }, [appId]);

  const { share, install, cancel } = usePackageDownload();
  const downloading = share !== null;
  // A share of 0.456 becomes 46. Null counts as 0, because the hook has to run on every drawing,
  // with or without a download.
  const percent = useRunningNumber(Math.round(100 * (share ?? 0)), { duration: 1000 });
  const press = () => {
    // `installed` in the callback is the result of this one install and hides the state of the
    // same name. A falsy result leaves `onInstall` uncalled.
    const download = () => {
      if (downloading) cancel();
      else install(appInfo.downLoadUrl ?? '', appInfo.name).then((installed) => installed && onInstall?.());
    };
    handler({ appInfo, downLoadAction: download });
    onPress?.();
  };

  // While a download runs, this colour moves from the button to the bar and grey takes its place
  // behind.
  const color = StyleSheet.flatten(style).backgroundColor ?? Theme.primaryColor;
  return (
    <TouchFeedback
      style={[styles.button, style, { backgroundColor: downloading ? '#F0F0F0' : color }]}
      onPress={press}
    >
      {downloading && <View style={[styles.bar, { width: `${percent}%`, backgroundColor: color }]} />}
      <MvText style={[styles.text, { color: StyleSheet.flatten(textStyle)?.color ?? '#000' }]}>
        {downloading ? `${percent}%` : installed ? '打开App' : buttonText}
      </MvText>
    </TouchFeedback>
  );
});

const styles = StyleSheet.create({
  button: {
    width: Device.width - pixel(88),
    height: pixel(42),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: pixel(5),
  },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  text: { fontSize: font(13) },
});
