/*
 * Lays a battle screen over a picture that fills it, with a white navigation bar on top when a
 * title is given. Without a title there is no bar, and `backButtonPress` and `rightView` have no
 * effect.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { NavigatorBar, type NavigatorBarProps } from '#/components/layout/NavigatorBar';

/**
 * The colour seen behind each picture while it isn't drawn yet. The keys also fix which grounds a
 * page may name.
 */
const grounds = {
  'bg_matching.png': '#2E6BE6',
  'bg_compete.png': '#151C5C',
};

type Props = Pick<NavigatorBarProps, 'backButtonPress' | 'rightView'> & {
  title?: string;
  ground?: keyof typeof grounds;
  children: ReactNode;
};

/** A page on one of the battle's pictures, which look the same by day and night. */
export function BattlePage({ title, ground = 'bg_compete.png', children, ...bar }: Props) {
  return (
    <View style={[styles.page, { backgroundColor: grounds[ground] }]}>
      <MvImage source={{ uri: cdnUri(ground) }} style={StyleSheet.absoluteFill} />
      {title && (
        <NavigatorBar
          {...bar}
          title={title}
          titleStyle={styles.title}
          backColor="#FFF"
          statusBarStyle="light-content"
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { color: '#FFF', fontWeight: 'bold' },
});
