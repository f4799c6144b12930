/*
 * Holds one real-time connection per signed-in user and turns its events into banners, a fresh
 * unread count or an app event. It draws nothing: all the work sits in one effect, which connects
 * when there is a token and disconnects when the user changes or the component goes.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { GQL } from '#/api/gql';
import { reread } from '#/api/reread';
import { refreshUnread } from '#/api/unread';
import { events } from '#/base/events';
import { NoticeManager } from '#/overlay/NoticeManager';
import { Echo } from '#/platform/channels';
import { appStore, useStores } from '#/stores';

type Notice = { title?: string; content?: string };

const icon = require('#/assets/images/icon.png');

const showMessage = ({ title, content }: Notice) =>
  NoticeManager.message({ title, content, url: icon, handler() {} });

const showNews = (news: Notice) => {
  showMessage(news);
  refreshUnread();
};

/**
 * Unlike the other banners, this one sets its own duration and leads somewhere when tapped.
 */
const showNotice = ({ title, content }: Notice) => {
  NoticeManager.message({
    title,
    content,
    url: icon,
    duration: 15_000,
    handler() {
      Helper.rootNavigate('OfficialNotice');
      // The list may be open already.
      reread({ query: GQL.NoticesQuery });
    },
  });
  refreshUnread();
};

/**
 * The doubled backslashes are single ones in the result: own('NewLike') gives
 * .Morvane\Tandor\Events\NewLike.
 */
const own = (event: string) => `.Morvane\\Tandor\\Events\\${event}`;
const messages = ['WithdrawalDone', 'NewMedal', 'NewLike', 'NewFollow', 'NewComment', 'NewAudit'];

/** Connects the signed-in user to the real-time channels and shows what they tell him as banners. */
export const Socket = observer(function Socket() {
  const { me } = useStores().userStore;
  useEffect(() => {
    if (!me.token) return;
    const echo = new Echo({
      host: Config.SocketServer,
      auth: { headers: { Authorization: `Bearer ${me.token}` } },
    });
    appStore.setEcho(echo);
    echo.channel('notice').listen('NewNotice', showMessage);
    const user = echo.private(`App.User.${me.id}`);
    for (const event of messages) user.listen(own(event), showNews);
    // Counting once subscribed picks up what came in while there was no connection.
    user.listen('NewMessage', refreshUnread).subscribed(refreshUnread);
    // Second listener for this event: the loop above already shows its banner.
    user.listen(own('WithdrawalDone'), () => events.emit('withdrawalDone'));
    user.listen(own('NewNotice'), showNotice);
    echo.channel(`App.Notice.${Config.AppStore}`).listen('NewNotice', showNotice);
    return () => echo.disconnect();
  }, [me]);
  return null;
});
