/*
 * Draws a cover of fixed proportions on a themed shadow, with a dark gradient at its foot that
 * holds the children.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';

type Props = {
  uri?: string | null;
  width: number /** Stands at its foot on the right. */;
  children?: ReactNode;
};

/**
 * Keeps 308 to 220: a width of 110 gives a height of 154.
 */
export const coverHeight = (width: number) => (width * 308) / 220;

export const MovieCover = observer(function MovieCover({ uri, width, children }: Props) {
  const size = { width, height: coverHeight(width) };
  return (
    <View style={[styles.cover, size, { boxShadow: `0 2px 8px ${Theme.shadowColor}` }]}>
      <MvImage source={{ uri }} {...size} radius={pixel(5)} />
      <LinearGradient style={styles.shade} colors={['#00000000', '#00000099']}>
        {children}
      </LinearGradient>
    </View>
  );
});

/**
 * The shade repeats the radius at its lower corners because the cover does not clip its children;
 * without it, dark square corners would stick out.
 */
const styles = StyleSheet.create({
  cover: { borderRadius: pixel(5), backgroundColor: '#C8CDD2' },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'flex-end',
    paddingTop: pixel(20),
    paddingBottom: pixel(5),
    paddingHorizontal: pixel(6),
    borderBottomLeftRadius: pixel(5),
    borderBottomRightRadius: pixel(5),
  },
});
