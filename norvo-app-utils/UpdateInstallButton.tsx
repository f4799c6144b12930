import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { downloadPackage } from '#/services/packages';

type Props = { url: string; name: string; hide: () => void };

/** Downloads and installs a package; a tap meanwhile cancels. `hide` is called once the installer has it. */
export function UpdateInstallButton({ url, name, hide }: Props) {
  const [share, setShare] = useState<number | null>(null);
  const task = useRef<AbortController>(undefined);
  useEffect(() => () => task.current?.abort(), []);

  const install = async () => {
    task.current = new AbortController();
    const { signal } = task.current;
    setShare(0);
    try {
      await downloadPackage(url, name, {
        signal,
        onProgress: (received, total) => !signal.aborted && setShare(total > 0 ? received / total : 0),
      });
      hide();
    } catch (error) {
      if (signal.aborted) return;
      Log('update failed', String(error));
      Toast.show({ content: '下载失败，请稍后再试' });
    }
    setShare(null);
  };
  const cancel = () => {
    task.current?.abort();
    setShare(null);
  };

  return (
    <Pressable style={styles.track} onPress={share === null ? install : cancel} accessibilityRole="button">
      <View style={[styles.bar, { width: `${(share ?? 1) * 100}%` }]} />
      <Text style={styles.label}>{share === null ? '立即安装' : '取消'}</Text>
    </Pressable>
  );
}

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
