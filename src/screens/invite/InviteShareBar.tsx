import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { InviteActions } from './InviteActions';
import { InviteShareCard } from './InviteShareCard';

/** The ways to invite, always at hand. They send the first card, which is drawn out of sight. */
export const InviteShareBar = observer(function InviteShareBar({
  inviteCode,
}: {
  inviteCode?: string | null;
}) {
  const card = useRef<View>(null);
  return (
    <View style={[styles.bar, { backgroundColor: Theme.backgroundColor }]}>
      <InviteActions card={() => card.current} />
      <View style={styles.unseen} aria-hidden>
        <InviteShareCard card={1} inviteCode={inviteCode} ref={card} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    paddingBottom: Device.bottomInset,
    borderTopLeftRadius: pixel(15),
    borderTopRightRadius: pixel(15),
  },
  // Above the page: what lies below it could be scrolled to.
  unseen: { position: 'absolute', top: -2 * Device.height, pointerEvents: 'none' },
});
