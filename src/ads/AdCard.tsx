import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dialogGround } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { useStores } from '#/stores';
import { expectFeedAd, FeedAd } from './FeedAd';

const width = Device.width - pixel(48);

/** Draws an ad, which tells when it shows or no longer does. */
export type RenderAd = (setShown: (shown: boolean) => void) => ReactNode;

type Props = {
  /** Which dialog this is. Once an ad has hung below it, it opens with the place for one. */
  name: string;
  /** A picture that rises above the card's upper edge. */
  top?: { picture: string; height: number; ratio: number; rise: number };
  /** In place of a feed ad. */
  renderAd?: RenderAd;
  children: ReactNode;
};

const hadAd = new Set<string>();

/** The ad comes when the dialog stands, in ms: loading it takes the time of a few frames. */
const adDelay = 800;

/** A dialog's card with a feed ad hanging below it. Its buttons keep their places when the ad arrives. */
export const AdCard = observer(function AdCard({ name, top, renderAd, children }: Props) {
  const { adEnable } = useStores().appStore;
  const [expected] = useState(() => Boolean(renderAd) || expectFeedAd(adEnable));
  const [shown, setShown] = useState(expected && hadAd.has(name));
  const tell = (now: boolean) => {
    if (now) hadAd.add(name);
    setShown(now);
  };
  const [stands, setStands] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setStands(true), adDelay);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.column}>
      <View style={[styles.card, shown && styles.joined, dialogGround()]} testID="dialog-card">
        {top && (
          <MvImage
            source={{ uri: cdnUri(top.picture) }}
            width={top.height * top.ratio}
            height={top.height}
            resizeMode="contain"
            style={{ marginTop: -top.rise }}
          />
        )}
        {children}
      </View>
      {expected && (
        <View style={styles.place}>
          {shown && (
            <MvImage
              source={{ uri: cdnUri('bg_feed_overlay_line.png') }}
              width={width}
              height={(width * 30) / 640}
            />
          )}
          <View style={[styles.ad, shown && [styles.box, dialogGround()]]}>
            {stands &&
              (renderAd ? (
                renderAd(tell)
              ) : (
                <FeedAd
                  adWidth={Device.width - pixel(50)}
                  onShow={() => tell(true)}
                  onError={() => tell(false)}
                  onClose={() => tell(false)}
                />
              ))}
          </View>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { width, alignItems: 'center' },
  card: { width, alignItems: 'center', paddingBottom: pixel(22), borderRadius: 10 },
  joined: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  place: { width, minHeight: width * 0.7 },
  box: { minHeight: width * 0.62 },
  ad: {
    width,
    alignItems: 'center',
    overflow: 'hidden',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
});
