import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { MvButton } from '#/components/base/MvButton';
import type { ErrorDialogPayload } from '#/stores/modalStore';

type ButtonProps = Pick<ComponentProps<typeof MvButton>, 'text' | 'animate'> & {
  close: () => void;
  onPress?: () => void;
  outlined?: boolean;
};

/** Closes its dialog, and then acts. */
export const DialogButton = observer(function DialogButton(props: ButtonProps) {
  const { text, animate, close, onPress, outlined } = props;
  return (
    <MvButton
      text={text}
      animate={animate}
      onPress={() => {
        close();
        onPress?.();
      }}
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

/** What an entry offers to do, if anything, and the button that only closes. */
export function DialogButtons({ buttonName, action, hideButtonName, hideAction, close }: Props) {
  return (
    <>
      {!!buttonName && <DialogButton text={buttonName} close={close} onPress={action} />}
      <DialogButton text={hideButtonName || '知道了'} close={close} onPress={hideAction} />
    </>
  );
}
