/*
 * Draws the picture of a movie that is passed on to friends: cover, title, origin and a QR code
 * that holds the site's root. It can be drawn at once from the movie it is given. A query sent on
 * mount may bring another cover and title, which then take the place of the first ones.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { makeCoverClient } from '#/api/clients';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import type { ShareMovieQuery } from '#/api/types';
import { siteRoot } from '#/base/sites';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { QrCode } from '#/components/base/QrCode';
import { userStore } from '#/stores';
import { originOf } from './movieTexts';
import type { Movie } from './player/PlayerStore';

/**
 * The poster in the styles is wider by pixel(30), its padding of 15 on both sides, so the cover
 * fills the inside exactly. On a device 400 wide the cover is 248 by 322.4.
 */
const width = 0.62 * Device.width;

/** A movie as a picture for friends. */
export const MoviePoster = observer(function MoviePoster({ movie }: { movie: Movie }) {
  const [shared, setShared] = useState<ShareMovieQuery['shareMovie']>();
  useEffect(() => {
    // The client is made for the user of this moment; only another movie id asks again. If the
    // answer has no shareMovie, or its covers are empty, the movie's own cover stays.
    queryMiddleware({
      query: GQL.ShareMovieQuery,
      variables: { id: String(movie.id) },
      client: makeCoverClient(userStore.me),
    }).then(({ data }) => setShared(data?.shareMovie));
  }, [movie.id]);
  const ink = { color: Theme.defaultTextColor };
  const grey = { color: Theme.textColor };
  return (
    <View style={[styles.poster, { backgroundColor: Theme.backgroundColor }]}>
      <MvImage
        source={{ uri: shared?.covers[0] ?? movie.cover }}
        width={width}
        height={1.3 * width}
        radius={pixel(8)}
      />
      <View style={styles.foot}>
        <View style={styles.about}>
          <MvText style={[styles.name, ink]}>{shared?.title ?? movie.name}</MvText>
          <MvText style={[styles.small, grey]}>{originOf(movie)}</MvText>
          <MvText style={[styles.small, grey]}>扫码下载{Config.AppName}，一起看</MvText>
        </View>
        <View style={styles.code}>
          <QrCode value={siteRoot} size={50} />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  poster: { width: width + pixel(30), padding: pixel(15), borderRadius: pixel(12) },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: pixel(12) },
  about: { flex: 1, gap: pixel(4) },
  name: { fontSize: font(16), fontWeight: 'bold' },
  small: { fontSize: font(11) },
  // Cameras want a light ground.
  code: { padding: 4, backgroundColor: '#FFF' },
});
