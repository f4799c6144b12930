/*
 * Opens a layer over the app in which the invitation cards can be swiped, with the sharing actions
 * below. Scrolling records which slide is in view, and the actions get a function that looks up
 * that slide's view when it is called. Opening and closing both go through one set of layers held
 * by the module.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CancelRow } from '#/components/operateFeedback/ShareSheet/SheetOptions';
import { layersOf } from '#/overlay/layersOf';
import { useStores } from '#/stores';
import { InviteActions } from './InviteActions';
import { cards, InviteShareCard } from './InviteShareCard';

type Props = { inviteCode?: string | null };

/** The cards side by side: one swipes to the one to send. */
const InviteShareSheet = observer(function InviteShareSheet({
  inviteCode,
  close,
}: Props & { close: () => void }) {
  // Indexed by slide position, not by card number: card 1 sits in slot 0.
  const drawn = useRef<(View | null)[]>([]);
  // A ref and not state, so that scrolling causes no render; its value is read when the actions
  // call card().
  const shown = useRef(0);
  const { screenWidth: width } = useStores().deviceStore;
  return (
    <View style={styles.sheet}>
      <ScrollView
        style={styles.cards}
        contentContainerStyle={styles.row}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // The choice flips halfway between slides: at width 400, an offset of 150 gives 0 and
          // 390 gives 1. The divisor must equal the slide width set below.
          shown.current = Math.round(nativeEvent.contentOffset.x / width);
        }}
        testID="invite-cards"
      >
        {cards.map((card, i) => (
          <View key={card} style={[styles.slide, { width }]}>
            <InviteShareCard
              card={card}
              inviteCode={inviteCode}
              ref={(view) => {
                // This callback is new at each render, so React clears the slot with null and
                // fills it again; writing by index keeps the order.
                drawn.current[i] = view;
              }}
            />
          </View>
        ))}
      </ScrollView>
      <View style={[styles.panel, { backgroundColor: Theme.backgroundColor }]}>
        <InviteActions codeFirst card={() => drawn.current[shown.current]} onDone={close} />
        <CancelRow onPress={close} />
      </View>
    </View>
  );
});

const layers = layersOf({ backdrop: 'rgba(0,0,0,0.5)' });

export const InviteShareOverlay = {
  show: (props: Props): void => layers.show((close) => <InviteShareSheet {...props} close={close} />),
  hide: layers.hide,
};

const styles = StyleSheet.create({
  sheet: { flex: 1, justifyContent: 'flex-end' },
  cards: { flexGrow: 1 },
  row: { alignItems: 'center' },
  slide: { alignItems: 'center', justifyContent: 'center' },
  panel: {
    paddingBottom: Device.bottomInset,
    borderTopLeftRadius: pixel(15),
    borderTopRightRadius: pixel(15),
  },
});
