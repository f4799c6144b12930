/*
 * Shows short notices one at a time inside the view that renders it. A parent calls `show` through
 * the ref; a notice that finds the place taken sets a timer and calls `show` again later.
 * `ToastView` reports the end through `onHide`, which frees the place.
 */
import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { ToastView } from '#/overlay/ToastView';

type Notice = Pick<ComponentProps<typeof ToastView>, 'content' | 'duration'> & {
  layout?: keyof typeof places;
  /** Called when the notice has gone. */
  callback?: () => void;
};

type Props = Pick<
  ComponentProps<typeof ToastView>,
  'style' | 'textStyle' | 'fadeInDuration' | 'fadeOutDuration'
> & {
  ref?: Ref<{ show(notice: Notice): void }>;
  showDuration?: number;
};

const places = {
  top: { top: Device.navBarHeight + 100 },
  center: { top: pixel(Device.height - 120) / 2 },
  bottom: { bottom: Device.bottomInset + 100 },
} satisfies Record<string, ViewStyle>;

/** How long, in ms, a notice waits before it tries again while another one shows. */
const patience = 1900;

/** A toast for a view of its own, where the global `Toast` doesn't reach. One notice follows the other. */
export function Toast({ ref, style, textStyle, showDuration = 1800, ...fades }: Props) {
  const [notice, setNotice] = useState<Notice & { key: number }>();
  const last = useRef(0);
  // A ref and not state, because a second `show` in the same tick has to see at once that the
  // place is taken.
  const showing = useRef(false);
  const waiting = useRef(new Set<ReturnType<typeof setTimeout>>());
  // Timers left over at unmounting would go on calling `show` for a view that is gone.
  useEffect(() => () => waiting.current.forEach(clearTimeout), []);

  const show = (next: Notice) => {
    // There is no queue: each waiting notice has its own timer, so a fresh one that comes in a gap
    // gets ahead.
    if (showing.current) {
      const timer = setTimeout(() => {
        waiting.current.delete(timer);
        show(next);
      }, patience);
      waiting.current.add(timer);
      return;
    }
    showing.current = true;
    // The new key mounts a fresh `ToastView` even when the same text comes again.
    setNotice({ ...next, key: ++last.current });
  };
  useImperativeHandle(ref, () => ({ show }));

  if (!notice) return null;
  const { content, layout = 'center', duration, callback } = notice;
  return (
    <ToastView
      key={notice.key}
      {...fades}
      content={content}
      place={{ ...places[layout], zIndex: 10_000 }}
      duration={duration || showDuration}
      style={[{ maxWidth: '70%' }, style]}
      textStyle={[{ lineHeight: 24 }, textStyle]}
      numberOfLines={4}
      onHide={() => {
        // The place is freed before the callback, so a notice shown from there appears without
        // waiting.
        showing.current = false;
        setNotice(undefined);
        callback?.();
      }}
    />
  );
}
