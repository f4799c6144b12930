import { endChannels, sendEvent } from '../channels';
import { originOf } from '../rules/caller';
import { fillState } from '../sample';
import { db } from '../state';
import { type Call, readFields, send, textOf } from './http';

const clock = Date.now;
/** Lets the server's clock go ahead by as many ms. */
function moveClock(ahead: number) {
  Date.now = () => clock() + ahead;
}

/** Whether a call comes from this machine, and not from a page of somebody else in its browser. */
function isOwn({ request }: Call) {
  const { origin = originOf(request) } = request.headers;
  return /^(::1|(::ffff:)?127\.)/.test(request.socket.remoteAddress ?? '') && origin === originOf(request);
}

/** What only tests and developers on this machine may do. */
export async function answerDev(call: Call, path: string) {
  if (!isOwn(call)) return send(call, 'Forbidden', { status: 403 });
  switch (`${call.request.method} ${path}`) {
    case 'GET /dev/codes':
      return send(
        call,
        db.codes.map(({ account, action, code }) => ({ account, action, code })),
      );
    case 'POST /dev/event': {
      const { channel, event, data } = await readFields(call);
      sendEvent(textOf(channel), textOf(event), data);
      return send(call, {});
    }
    case 'POST /dev/clock': {
      const { ahead } = await readFields(call);
      moveClock(Number(textOf(ahead)) || 0);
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
