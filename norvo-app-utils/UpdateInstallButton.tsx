/*
 * A button that doubles as a progress bar: its state comes from `usePackageDownload`, and each tap
 * either starts or cancels.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { usePackageDownload } from '#/services/usePackageDownload';

type Props = { url: string; name: string; hide: () => void };

/** Downloads and installs a package; a tap meanwhile cancels. `hide` is called once the installer has it. */
export function UpdateInstallButton({ url, name, hide }: Props) {
  // `share` is null while nothing is downloading, which fills the bar; otherwise it is a fraction,
  // so 0.25 gives 25%.
  const { share, install, cancel } = usePackageDownload();
  const press = async () => {
    if (share !== null) cancel();
    else if (await install(url, name)) hide();
  };

  return (
    <Pressable style={styles.track} onPress={press} accessibilityRole="button">
      <View style={[styles.bar, { width: `${(share ?? 1) * 100}%` }]} />
      <Text style={styles.label}>{share === null ? '立即安装' : '取消'}</Text>
    </Pressable>
  );
}

/**
 * 88 is the card's margin of 60 plus its padding of 14 on both sides.
 */
const styles = StyleSheet.create({
  track: {
    width: Device.width - 88,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 21,
    backgroundColor: '#F0F0F0',
  },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: '#FECE4D' },
  label: { color: '#623605', fontSize: 16, fontWeight: 'bold' },
});
