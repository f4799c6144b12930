import { type ComponentProps, useState } from 'react';
import { Image, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useThrottle } from '#/hooks/useThrottle';
import type { GuidanceView } from './beginnerGuidance';

type Place = Pick<ViewStyle, 'top' | 'bottom' | 'left' | 'right'>;
export type Picture = { name: string; width: number; height: number; place?: Place };

export type Step = {
  pictures: Picture[];
  /** What takes the tap: the screen, the screen with a press feedback, or the picture alone. */
  touch?: 'screen' | 'card' | 'picture';
  /** The screen to which the tap leads. */
  open?: 'Withdraw' | 'Home' | 'Invite';
};

/** A remote picture, as wide as is said and in the proportions of its file. */
export const picture = (
  name: string,
  width: number,
  [fileWidth, fileHeight]: [number, number],
  place?: Place,
): Picture => ({ name, width, height: (width * fileHeight) / fileWidth, place });

/** Placed pictures lie where they are said to, others in the middle. */
export const Pictures = ({ of }: { of: Picture[] }) =>
  of.map(({ name, place, ...size }) => (
    <Image
      key={name}
      source={{ uri: cdnUri(name) }}
      style={[size, place && { position: 'absolute', ...place }]}
      resizeMode="contain"
    />
  ));

type Props = ComponentProps<GuidanceView> & { steps: () => Step[] };

function PictureSteps({ steps, onDismiss }: Props) {
  const [all] = useState(steps);
  const [step, setStep] = useState(0);
  const { pictures, touch = 'screen', open } = all[step];
  const Touch = touch === 'card' ? TouchFeedback : Pressable;
  const tap = useThrottle(() => {
    if (open) Helper.rootNavigate(open);
    if (step + 1 < all.length) setStep(step + 1);
    else onDismiss();
  }, 500);
  return (
    <Touch key={step} onPress={tap} accessibilityRole="button" accessibilityLabel="继续">
      <View style={touch !== 'picture' && styles.screen}>
        <Pictures of={pictures} />
      </View>
    </Touch>
  );
}

/** Pictures that point at the screen below. Each tap leads a step on, the last one ends the guidance. */
export const inSteps = (steps: () => Step[]): GuidanceView =>
  Object.assign((props: ComponentProps<GuidanceView>) => <PictureSteps {...props} steps={steps} />, {
    pictures: () => steps().flatMap(({ pictures }) => pictures.map(({ name }) => name)),
  });

/** A picture alone. The layer behind takes the tap that ends it. */
export const onePicture = (drawn: Picture): GuidanceView =>
  Object.assign(() => <Pictures of={[drawn]} />, { pictures: () => [drawn.name] });

const styles = StyleSheet.create({
  screen: { width: Device.width, height: Device.height, alignItems: 'center', justifyContent: 'center' },
});
