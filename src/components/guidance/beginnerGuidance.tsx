import { runInAction } from 'mobx';
import type { ComponentType } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { layersOf } from '#/overlay/layersOf';
import { overlays } from '#/overlay/overlays';
import { appStore, Storage } from '#/stores';

export type GuidanceView = ComponentType<{
  /** Ends the guidance. */
  onDismiss: () => void;
  dismissAction?: () => void;
}> & {
  /** The remote pictures without which it would say nothing. */
  pictures?: () => string[];
};

export type Request = {
  guidanceKey: string;
  GuidanceView: GuidanceView;
  /** Whether the user still looks at what it points at. If not, it waits for the next request. */
  isInFront?: () => boolean;
  /** False: it shows again at every request. */
  recordable?: boolean;
  /** A tap beside the view's own touchables ends the guidance. */
  dismissEnabled?: boolean;
  skipEnabled?: boolean;
  /** The guidances that a skip ends for good. */
  skipGuidanceKeys?: string[];
  dismissAction?: () => void;
};

const storageKey = (guidanceKey: string) => `BeginnerGuidance_${guidanceKey}`;
const record = (guidanceKey: string) => Storage.setItem(storageKey(guidanceKey), '{}');

const layers = layersOf({ modal: true, animated: false });

/** Open, or waiting for their turn. */
const current = new Set<string>();

const arrived = (pictures: string[]) =>
  Promise.all(pictures.map((name) => Image.prefetch(cdnUri(name)))).then(
    () => true,
    () => false,
  );

/**
 * Lays a guidance over the screen as soon as its pictures are there and nothing else is, unless the user has
 * ended it before. Without its pictures it waits for the next time.
 */
export async function beginnerGuidance({
  guidanceKey,
  GuidanceView,
  isInFront = () => true,
  recordable = true,
  dismissEnabled = false,
  skipEnabled = false,
  skipGuidanceKeys = [guidanceKey],
  dismissAction,
}: Request): Promise<void> {
  const seen = await Storage.getItem(storageKey(guidanceKey));
  runInAction(() => {
    appStore.guides[guidanceKey] = seen;
  });
  if (!isEmpty(seen) || !appStore.adEnable || current.has(guidanceKey)) return;

  const end = (keys: string[]) => {
    if (recordable) keys.forEach(record);
    layers.hide();
  };
  const dismiss = () => {
    if (!current.has(guidanceKey)) return;
    runInAction(() => {
      appStore.guides[guidanceKey] = true;
    });
    end([guidanceKey]);
    dismissAction?.();
  };

  current.add(guidanceKey);
  if (!(await arrived(GuidanceView.pictures?.() ?? []))) return void current.delete(guidanceKey);
  overlays.whenClear(() => {
    if (!isInFront()) return void current.delete(guidanceKey);
    layers.show(
      () => (
        <Pressable
          style={styles.layer}
          onPress={dismissEnabled ? dismiss : undefined}
          testID={`guidance-${guidanceKey}`}
        >
          <GuidanceView onDismiss={dismiss} dismissAction={dismissAction} />
          {skipEnabled && (
            <View style={styles.header}>
              <Pressable style={styles.skip} onPress={() => end(skipGuidanceKeys)} accessibilityRole="button">
                <Text style={[styles.skipText, { color: Theme.backgroundColor }]}>跳过引导</Text>
              </Pressable>
            </View>
          )}
        </Pressable>
      ),
      { onClose: () => current.delete(guidanceKey) },
    );
  });
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.6)' },
  header: {
    position: 'absolute',
    top: pixel(Device.statusBarHeight + 10),
    left: 0,
    right: 0,
    alignItems: 'flex-end',
    paddingHorizontal: pixel(15),
    pointerEvents: 'box-none',
  },
  skip: {
    height: pixel(28),
    justifyContent: 'center',
    paddingHorizontal: pixel(10),
    borderRadius: pixel(14),
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
  skipText: { fontSize: pixel(15) },
});
