/*
 * Shows a newer release in a modal layer, from which it can be installed or put off. `show` opens
 * the layer and hands its `close` to the card, which passes it on to the install button. The layer
 * thus goes either when the user puts the release off or when the installer has the package.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { dialogGround } from '#/base/theme';
import { layersOf } from '#/overlay/layersOf';
import type { UpdateRecord } from './CheckUpdate';
import { UpdateInstallButton } from './UpdateInstallButton';

type Props = { VersionInfo: UpdateRecord; name: string; onIgnore?: () => void };

const dialogs = layersOf({ kind: 'pop', modal: true, backdrop: 'transparent' });

/** Shows a newer release and installs it. */
export const UpdateDialog = {
  show(props: Props): void {
    dialogs.show((close) => <Card {...props} close={close} />);
  },
  hide: dialogs.hide,
};

/**
 * A forced release gets no cross, so the card then offers only installing. A missing `is_force`
 * counts as not forced. `CheckUpdate` sets it to false when the user asked for the check, so that
 * dialog can be closed.
 */
const Card = observer(function Card({ VersionInfo, name, onIgnore, close }: Props & { close: () => void }) {
  const { version, size, description, apk = '', is_force } = VersionInfo;
  const text = [styles.text, { color: Theme.defaultTextColor }];
  // Only the cross leads here and so has the version remembered as ignored; closing after an
  // install doesn't.
  const putOff = () => {
    close();
    onIgnore?.();
  };
  return (
    <View style={[styles.card, dialogGround()]} testID="update">
      {!is_force && (
        <Pressable style={styles.close} onPress={putOff} accessibilityRole="button" accessibilityLabel="关闭">
          <Text style={[styles.cross, { color: Theme.textColor }]}>×</Text>
        </Pressable>
      )}
      <Text style={[styles.title, { color: Theme.defaultTextColor }]}>检测到新版本</Text>
      <Text style={text}>建议在WLAN环境下进行升级</Text>
      <Text style={text}>版本：{version}</Text>
      <Text style={text}>大小：{size}</Text>
      <Text style={text}>更新说明：</Text>
      <ScrollView style={styles.description}>
        <Text style={text}>{description}</Text>
      </ScrollView>
      <UpdateInstallButton url={apk} name={name} hide={close} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    width: Device.width - 60,
    maxHeight: Device.height * 0.7,
    padding: 14,
    borderRadius: 10,
    boxShadow: '0 4px 30px rgba(0,0,0,0.25)',
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { fontSize: 26, lineHeight: 28 },
  title: { marginTop: 16, marginBottom: 14, fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 22 },
  description: { flexGrow: 0, flexShrink: 1, marginBottom: 16 },
});
