/*
 * Shows a user's medals in a grid, under a header that counts those already owned. The user comes
 * from the route, so it need not be the one who is logged in. A tap on a cell opens the medal's
 * card in a layer above the screen, and the card's callback leads on to the place that belongs to
 * the medal's name. The spinner and the error take the grid's place only while there is no data,
 * so a later reading leaves the medals in view.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { BackButton } from '#/components/layout/BackButton';
import { PageContainer } from '#/components/layout/PageContainer';
import { mayAuthor } from '#/components/social/mayAuthor';
import { useStatusBarHeight } from '#/hooks/useStatusBarHeight';
import type { ScreenProps } from '#/navigation/routeParams';
import { layersOf } from '#/overlay/layersOf';
import { destinationOf } from './destinations';
import { MedalIntroCard, type MedalRecord } from './MedalIntroCard';

/**
 * One set of layers for the whole module, so that `open` can be called from outside any component.
 */
const cards = layersOf({ kind: 'pop' });

const open = (medal: MedalRecord) =>
  cards.showOne((hide) => (
    <MedalIntroCard
      medal={medal}
      hide={hide}
      callback={({ name_cn }) => {
        const destination = destinationOf(name_cn);
        // `mayAuthor` is asked only when the way leads to `Contribute`, and a false answer ends it
        // there; other destinations are opened without asking.
        if (destination !== 'Contribute' || mayAuthor()) Helper.rootNavigate(destination);
      }}
    />
  ));

/** All medals, and how far a user has come with each. */
export const Medal = observer(function Medal({ route }: ScreenProps<'Medal'>) {
  const user_id = Number(route.params.user.id);
  const { data, loading, error, refetch } = useQueryMiddleware({
    query: GQL.MedalsQuery,
    variables: { user_id },
  });
  // The list may hold nulls, and the code below reads fields of each entry. Before the data has
  // come the list is empty, and the header leaves out the count instead of showing 0.
  const medals = (data?.medals ?? []).filter((medal) => medal !== null);
  const top = useStatusBarHeight();
  // The header's height follows the device's width by 687 to 1080: at a width of 360 it is 229,
  // with the padding for the status bar included.
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <View style={{ height: (Device.width * 687) / 1080, paddingTop: top }}>
        <MvImage source={{ uri: cdnUri('bg_medal.png') }} style={StyleSheet.absoluteFill} />
        <View style={styles.bar}>
          <BackButton color="#FFF" />
          <MvText style={styles.title} accessibilityRole="header">
            勋章中心
          </MvText>
        </View>
        {data && (
          <MvText style={styles.count}>
            {medals.filter(({ owned }) => owned).length}
            <MvText style={styles.unit}>个</MvText>
          </MvText>
        )}
      </View>
      <PageContainer hiddenNavBar loading={loading && !data} error={!data && error} refetch={refetch}>
        <ScrollView contentContainerStyle={styles.grid} showsVerticalScrollIndicator={false}>
          {medals.map((medal) => (
            <MedalCell key={medal.id} medal={medal} />
          ))}
        </ScrollView>
      </PageContainer>
    </View>
  );
});

/**
 * The state below the name has three forms: a label when the medal is owned, whatever its
 * progress; another label when there is no progress; otherwise a bar. The bar's share is held
 * between 0.1 and 1, so that a beginning can be seen and nothing goes past the end: 0.03 fills a
 * tenth of the track, 0.5 a half, 1.2 all of it.
 */
const MedalCell = observer(function MedalCell({ medal }: { medal: MedalRecord }) {
  const { owned, name_cn, done_icon_url, undone_icon_url, progress } = medal;
  return (
    <TouchFeedback style={styles.cell} onPress={() => open(medal)} testID={`medal-${name_cn}`}>
      <MvImage source={{ uri: owned ? done_icon_url : undone_icon_url }} size={side} />
      <MvText style={[styles.name, { color: Theme.defaultTextColor }]}>{name_cn || '才高八斗'}</MvText>
      <View style={styles.state}>
        {owned ? (
          <Label text="已达成" color="#809FFB" />
        ) : isEmpty(progress) ? (
          <Label text="挑战" color="#C7ACFA" />
        ) : (
          <View style={[styles.track, { backgroundColor: '#F2F2F2' }]}>
            <View style={[styles.fill, { width: side * Math.min(1, Math.max(0.1, Number(progress))) }]} />
          </View>
        )}
      </View>
    </TouchFeedback>
  );
});

const Label = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.label, { backgroundColor: color }]}>
    <MvText style={styles.labelText}>{text}</MvText>
  </View>
);

/**
 * Width of the icon and of the track: 79.2 on a device 360 wide, within a cell of 90. It has to
 * stand above `styles`, which reads it while the module loads; the cell reads it only when it is
 * drawn.
 */
const side = 0.22 * Device.width;

/**
 * A cell takes a quarter of the device's width, but the grid's padding on both sides leaves too
 * little for four. On a grid as wide as the device three stand in a row, with the remaining space
 * between them.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center' },
  title: {
    flex: 1,
    marginRight: pixel(48),
    color: '#FFF',
    fontSize: font(18),
    fontWeight: 'bold',
    textAlign: 'center',
  },
  count: { color: '#FFF', fontSize: font(44), fontWeight: 'bold', textAlign: 'center' },
  unit: { fontSize: font(16) },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: pixel(15),
    paddingBottom: pixel(20),
  },
  cell: { width: Device.width / 4, alignItems: 'center', marginTop: pixel(24) },
  name: { marginTop: pixel(8), fontSize: font(14) },
  state: { height: pixel(24), justifyContent: 'center', marginTop: pixel(8) },
  label: { paddingHorizontal: pixel(14), paddingVertical: pixel(4), borderRadius: pixel(12) },
  labelText: { color: '#FFF', fontSize: font(12) },
  track: { width: side, height: 6, overflow: 'hidden', borderRadius: 3 },
  fill: { height: 6, borderRadius: 3, backgroundColor: '#C7ACFA' },
});
