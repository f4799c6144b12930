/*
 * Scrolls short news lines upwards through a window one line high. A counter names the line in
 * view; when an animation finishes the counter grows, and that starts the next one.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { Text } from '#/base/Text';
import { useInFront } from '#/hooks/useInFront';
import { nativeDriver } from '#/platform/nativeDriver';

const line = (name: string, yuan: number) => `${name}又邀请了一位好友,累计提现${yuan}元`;
const examples = [line('爱笑的眼睛', 130), line('小太阳', 65), line('清风徐来', 126)];

const stay = 2500;
const height = pixel(15);

/** Others' news, line after line. */
export const WithdrawMarquee = observer(function WithdrawMarquee(props: {
  bgColor?: string;
  textColor?: string;
}) {
  const { bgColor = 'rgba(256,256,256,0.5)', textColor = Theme.grey } = props;
  const { data } = useQueryMiddleware({
    query: GQL.InvitationRewardsQuery,
    variables: { limit: 10 },
    options: { fetchPolicy: 'cache-first' },
  });
  // The examples stand in while the query has no answer and also when its list is empty, so the
  // modulo below has no zero length to deal with.
  const lines = data?.invitationRewards?.length ? data.invitationRewards : examples;
  const [shown, setShown] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  const inFront = useInFront();

  // One round lasts 2500 ms of rest and 1000 ms of rising. Then the counter moves on, the line
  // that has just risen becomes the first, and the offset returns to 0. Leaving the front stops
  // the animation with finished false, so the same line starts again on return.
  useEffect(() => {
    if (!inFront) return;
    offset.setValue(0);
    const rise = Animated.timing(offset, {
      toValue: -height,
      delay: stay,
      duration: 1000,
      useNativeDriver: nativeDriver,
    });
    rise.start(({ finished }) => finished && setShown(shown + 1));
    return () => rise.stop();
  }, [shown, inFront, offset]);

  return (
    <View style={[styles.window, { backgroundColor: bgColor }]} aria-live="off">
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {[shown, shown + 1].map((index) => (
          <Text key={index} style={[styles.line, { color: textColor }]} numberOfLines={1}>
            {lines[index % lines.length]}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  window: { width: Device.width - pixel(90), height, overflow: 'hidden' },
  line: { height, fontSize: font(13), lineHeight: font(15) },
});
