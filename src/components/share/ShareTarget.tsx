import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';

type Props = {
  name: string;
  /** The address of its picture. */
  icon: string;
  onPress: () => void;
};

/** One of the places in a row to which something is sent. */
export const ShareTarget = observer(function ShareTarget({ name, icon, onPress }: Props) {
  return (
    <TouchFeedback style={styles.target} onPress={onPress}>
      <MvImage source={{ uri: icon }} size={pixel(42)} />
      <MvText style={[styles.name, { color: Theme.defaultTextColor }]}>{name}</MvText>
    </TouchFeedback>
  );
});

const styles = StyleSheet.create({
  target: { alignItems: 'center', width: Device.width / 4 },
  name: { marginTop: pixel(6), fontSize: font(12) },
});
