/*
 * Wraps the app and keeps a list of notices above it, which code outside React can change. `add`,
 * `remove` and `removeAll` only emit events; `NoticeHost` listens to them and holds the list as
 * its own state, so a change redraws the host and not the app beside it.
 */
import { observer } from 'mobx-react-lite';
import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type AppEvents, events } from '#/base/events';
import { Contained } from './Contained';
import { OverlayHost } from './OverlayHost';
import { outOfReach } from './outOfReach';
import { overlays } from './overlays';

type Notice = AppEvents['addNotice'];

/**
 * Counted up before use, so the first key is 1 and 0 never names a notice. `removeAll` doesn't
 * reset it, so a late `remove` can't hit a newer notice.
 */
let lastKey = 0;

function NoticeHost() {
  const [notices, setNotices] = useState<Notice[]>([]);
  // The listeners are registered once, so they change the list through updater functions; a list
  // captured here would stay the empty first one.
  useEffect(() => {
    const ends = [
      events.listen('addNotice', (notice) => setNotices((all) => [...all, notice])),
      events.listen('removeNotice', ({ key }) =>
        setNotices((all) => all.filter((notice) => notice.key !== key)),
      ),
      events.listen('removeAllNotice', () => setNotices([])),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, []);
  return notices.map(({ key, element }) => (
    <View key={`RootView${key}`} style={[StyleSheet.absoluteFill, styles.passThrough]}>
      <Contained>{element}</Contained>
    </View>
  ));
}

/**
 * Reads `overlays.front` in a component of its own: when it changes, this view gets new props
 * while `children` stays the same element, which React then doesn't draw again.
 */
const Covered = observer(({ children }: { children?: ReactNode }) => (
  <View style={styles.root} {...outOfReach(Boolean(overlays.front))}>
    {children}
  </View>
));

/** The app with everything that can lie over it: overlays first, notices on top. Neither redraws the app. */
function Root({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.root}>
      <Covered>{children}</Covered>
      <OverlayHost />
      <NoticeHost />
    </View>
  );
}

export const NoticeRoot = Object.assign(Root, {
  add(element: ReactElement): number {
    const key = ++lastKey;
    events.emit('addNotice', { key, element });
    return key;
  },
  remove(key: number): void {
    events.emit('removeNotice', { key });
  },
  removeAll(): void {
    events.emit('removeAllNotice');
  },
});

const styles = StyleSheet.create({ root: { flex: 1 }, passThrough: { pointerEvents: 'box-none' } });
