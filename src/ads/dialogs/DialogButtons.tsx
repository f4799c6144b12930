/*
 * Draws the buttons at the foot of a dialog card: an optional filled one for the entry's action
 * and one that dismisses. Both handlers are built by `then`, which ties the card's `close` to the
 * action.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { MvButton } from '#/components/base/MvButton';
import type { ErrorDialogPayload } from '#/stores/modalStore';

type ButtonProps = Pick<ComponentProps<typeof MvButton>, 'text' | 'onPress' | 'animate'> & {
  outlined?: boolean;
};

export const DialogButton = observer(function DialogButton({ outlined, ...props }: ButtonProps) {
  return (
    <MvButton
      {...props}
      style={{
        width: Device.width * 0.6,
        height: pixel(38),
        marginTop: pixel(15),
        borderRadius: pixel(19),
        borderWidth: outlined ? pixel(1) : 0,
        borderColor: Theme.borderColor,
        backgroundColor: outlined ? Theme.backgroundColor : Theme.primaryColor,
      }}
      textStyle={{ fontSize: font(15), color: outlined ? Theme.defaultTextColor : Theme.buttonMainColor }}
    />
  );
});

type Props = Pick<ErrorDialogPayload, 'buttonName' | 'action' | 'hideButtonName' | 'hideAction'> & {
  close: () => void;
};

/** What an entry offers to do, if anything, and the button that only closes. Either closes first. */
export function DialogButtons({ buttonName, action, hideButtonName, hideAction, close }: Props) {
  // Builds a press handler. The card closes before `act` runs, so an action that opens something
  // else does not find it still there; without an `act` the button just closes.
  const then = (act?: () => void) => () => {
    close();
    act?.();
  };
  // The `!!` keeps an empty buttonName from being rendered as bare text, which React Native does
  // not allow outside a Text.
  return (
    <>
      {!!buttonName && <DialogButton text={buttonName} onPress={then(action)} />}
      <DialogButton text={hideButtonName || '知道了'} onPress={then(hideAction)} />
    </>
  );
}
