/*
 * Shows a small menu for a comment, with entries to report it, to quote it and, if the caller
 * passes `onDelete`, to delete it. `show` gives the layer's own `close` to Menu beside the
 * caller's callbacks. `show` and `hide` share one set of layers, so a caller can close from
 * outside what it opened.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { dialogGround } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { layersOf } from '#/overlay/layersOf';

type Props = {
  onReport: () => void;
  onQuote: () => void;
  /** Only for those who may. The menu stays until the comment has gone. */
  onDelete?: () => void;
};

const Menu = observer(function Menu({ onReport, onQuote, onDelete, close }: Props & { close: () => void }) {
  // Wraps an action so that the menu is closed before it runs and is not in the way of what the
  // action opens. Delete is not wrapped, so its caller has to call `hide`.
  const first = (act: () => void) => () => {
    close();
    act();
  };
  // The names serve as list keys too, so they must differ.
  const entries = [
    { name: '举报', act: first(onReport) },
    { name: '引用', act: first(onQuote) },
    ...(onDelete ? [{ name: '删除', act: onDelete }] : []),
  ];
  return (
    <View style={[styles.panel, dialogGround()]} testID="comment-menu">
      {entries.map(({ name, act }) => (
        <TouchFeedback key={name} style={styles.entry} onPress={act}>
          <MvText style={[styles.name, { color: Theme.defaultTextColor }]}>{name}</MvText>
        </TouchFeedback>
      ))}
    </View>
  );
});

const menus = layersOf({ kind: 'pop' });

/** What one can do about a comment. */
export const CommentActionSheet = {
  show: (props: Props): void => menus.show((close) => <Menu {...props} close={close} />),
  hide: menus.hide,
};

const styles = StyleSheet.create({
  panel: { width: Device.width - 100, paddingVertical: pixel(6), borderRadius: 10 },
  entry: { alignItems: 'center', paddingVertical: pixel(14) },
  name: { fontSize: font(15) },
});
