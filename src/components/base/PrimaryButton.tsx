import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import type { ViewStyle } from 'react-native';
import { MvButton } from './MvButton';

type Props = Omit<ComponentProps<typeof MvButton>, 'style' | 'plain'> & {
  height?: number;
  /** Its width and place; a colour of its own where the brand's doesn't fit. */
  style?: ViewStyle;
};

/** The one thing to do on a page or in a dialog: a pill in the brand colour, grey while it can't be done. */
export const PrimaryButton = observer(function PrimaryButton(props: Props) {
  const { height = pixel(46), style, textStyle, ...button } = props;
  return (
    <MvButton
      {...button}
      style={{
        height,
        borderRadius: height / 2,
        backgroundColor: button.disabled ? Theme.textColor : Theme.primaryColor,
        ...style,
      }}
      textStyle={[
        { color: button.disabled ? Theme.white : Theme.buttonMainColor, fontSize: font(15) },
        textStyle,
      ]}
    />
  );
});
