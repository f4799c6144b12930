import { fillState } from '../sample';
import { db } from '../state';
import { endChannels, sendEvent } from './channels';
import { type Call, readFields, send } from './http';

const clock = Date.now;
/** Lets the server's clock go ahead by as many ms. */
function moveClock(ahead: number) {
  Date.now = () => clock() + ahead;
}

/** What only tests and developers on this machine may do. */
export async function answerDev(call: Call, path: string) {
  const from = call.request.socket.remoteAddress ?? '';
  if (!/^(::1|(::ffff:)?127\.)/.test(from)) return send(call, 'Forbidden', { status: 403 });
  switch (`${call.request.method} ${path}`) {
    case 'GET /dev/codes':
      return send(
        call,
        db.codes.map(({ account, action, code }) => ({ account, action, code })),
      );
    case 'POST /dev/event': {
      const { channel, event, data } = await readFields(call);
      sendEvent(String(channel), String(event), data);
      return send(call, {});
    }
    case 'POST /dev/clock': {
      const { ahead } = await readFields(call);
      moveClock(Number(ahead));
      return send(call, {});
    }
    case 'POST /dev/reset':
      moveClock(0);
      endChannels();
      fillState();
      return send(call, {});
  }
  send(call, 'Not found', { status: 404 });
}
