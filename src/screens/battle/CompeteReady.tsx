import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { useLinearAnimation } from '#/hooks/useLinearAnimation';
import { BattlePage } from './BattlePage';

/** Shown while the questions are on their way. */
export function CompeteReady() {
  const [opacity, appear] = useLinearAnimation({ initValue: 0, duration: 500 });
  useEffect(() => appear(), [appear]);
  return (
    <BattlePage>
      <Animated.View style={[styles.group, { opacity }]}>
        <MvImage source={{ uri: cdnUri('bg_compete_vs.png') }} width={pixel(180)} height={pixel(135)} />
        <MvText style={styles.text}>ready...</MvText>
      </Animated.View>
    </BattlePage>
  );
}

const styles = StyleSheet.create({
  group: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: pixel(10), color: '#FFF', fontSize: font(20), fontWeight: 'bold' },
});
