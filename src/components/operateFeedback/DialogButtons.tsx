/*
 * Draws the buttons of a dialog: an optional one that acts and, below it, one that is there in any
 * case. Both close the dialog first and then run their own callback, if they have one.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import type { ErrorDialogPayload } from '#/stores/modalStore';

type ButtonProps = Pick<ComponentProps<typeof PrimaryButton>, 'text' | 'animate'> & {
  close: () => void;
  onPress?: () => void;
  outlined?: boolean;
};

/** Closes its dialog, and then acts. */
export const DialogButton = observer(function DialogButton(props: ButtonProps) {
  const { text, animate, close, onPress, outlined } = props;
  return (
    <PrimaryButton
      text={text}
      animate={animate}
      onPress={() => {
        // Closing comes first, so whatever `onPress` opens is asked for after this dialog was told
        // to go.
        close();
        onPress?.();
      }}
      height={pixel(38)}
      style={{
        width: Device.width * 0.6,
        marginTop: pixel(15),
        ...(outlined && {
          borderWidth: pixel(1),
          borderColor: Theme.borderColor,
          backgroundColor: Theme.backgroundColor,
        }),
      }}
      textStyle={outlined && { color: Theme.defaultTextColor }}
    />
  );
});

type Props = Pick<ErrorDialogPayload, 'buttonName' | 'action' | 'hideButtonName' | 'hideAction'> & {
  close: () => void;
};

/** What an entry offers to do, if anything, and the button that only closes. */
export function DialogButtons({ buttonName, action, hideButtonName, hideAction, close }: Props) {
  // Without a `buttonName` there is no button for `action`, and it can't run from here. An empty
  // `hideButtonName` also gets the default text, as `||` is used.
  return (
    <>
      {!!buttonName && <DialogButton text={buttonName} close={close} onPress={action} />}
      <DialogButton text={hideButtonName || '知道了'} close={close} onPress={hideAction} />
    </>
  );
}
