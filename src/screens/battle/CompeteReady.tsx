/*
 * Fills the wait for the questions with a picture and a line of text that fade in together, and
 * lets other code load the pictures beforehand. The ground it loads is the one BattlePage takes by
 * default.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { MvImage, preloadPicture } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { useLinearAnimation } from '#/hooks/useLinearAnimation';
import { BattlePage } from './BattlePage';

/**
 * Preloading and display both take the address from here, so the picture fetched early is the one
 * shown.
 */
const versus = () => cdnUri('bg_compete_vs.png');

/** Fetches the pictures with which a battle begins. */
export const preloadBattle = (): void => [cdnUri('bg_compete.png'), versus()].forEach(preloadPicture);

/** Shown while the questions are on their way. */
export function CompeteReady() {
  const [opacity, appear] = useLinearAnimation({ initValue: 0, duration: 500 });
  useEffect(() => appear(), [appear]);
  return (
    <BattlePage>
      <Animated.View style={[styles.group, { opacity }]}>
        <MvImage source={{ uri: versus() }} width={pixel(180)} height={pixel(135)} resizeMode="contain" />
        <MvText style={styles.text}>ready...</MvText>
      </Animated.View>
    </BattlePage>
  );
}

const styles = StyleSheet.create({
  group: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: pixel(10), color: '#FFF', fontSize: font(20), fontWeight: 'bold' },
});
