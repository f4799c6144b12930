import { createServer, type IncomingMessage, type Server } from 'node:http';
import { type AddressInfo, createServer as createListener, type Server as Listener } from 'node:net';
import { fillState } from './sample';
import { answerApi, maintenance } from './web/api';
import { openBattles } from './web/battles';
import { answerDev } from './web/dev';
import { answerApp, answerMedia, sendFile } from './web/files';
import { answerGraphql } from './web/graphql';
import { type Call, send } from './web/http';
import { answerPage } from './web/pages';
import { openChannels } from './web/subscriptions';

/** A call's own headers are many and not fixed, so every answer allows those that were asked for. */
function allowOtherOrigins({ request, response }: Call) {
  response.setHeader('Access-Control-Allow-Origin', '*');
  const headers = request.headers['access-control-request-headers'];
  if (headers) response.setHeader('Access-Control-Allow-Headers', headers);
}

/** Null for a malformed address. */
function addressOf({ url = '/' }: IncomingMessage) {
  try {
    const address = new URL(url, 'http://localhost');
    return { url: address, path: decodeURIComponent(address.pathname) };
  } catch {
    return null;
  }
}

async function answer(call: Call, path: string) {
  allowOtherOrigins(call);
  if (call.request.method === 'OPTIONS')
    return call.response.writeHead(204, { 'Access-Control-Max-Age': 86400 }).end();
  const text = maintenance();
  if (text && (path === '/gql' || path === '/api/user')) return send(call, text, { status: 503 });
  switch (path.split('/')[1]) {
    case 'gql':
      return answerGraphql(call.request, call.response);
    case 'api':
    case 'upload':
      return answerApi(call, path);
    case 'assets':
    case 'media':
      return answerMedia(call, path);
    case 'dev':
      return answerDev(call, path);
    case 'h5':
    case 'share':
    case 'question':
    case 'download':
    case 'jdjr':
      return answerPage(call, path);
    default:
      // Pictures whose address has no folder of its own, such as the shared links' icon.
      if (await sendFile(call, `${__dirname}/assets/root`, path, 'max-age=3600')) return;
      return answerApp(call, path);
  }
}

const listen = (server: Listener, port: number, host?: string) =>
  new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));

/** Lets in this computer alone, at both addresses that `localhost` may stand for. */
async function listenHere(server: Server, port: number) {
  await listen(server, port, '127.0.0.1');
  const options = { allowHalfOpen: true, noDelay: true };
  const second = createListener(options, (socket) => server.emit('connection', socket)).unref();
  await listen(second, (server.address() as AddressInfo).port, '::1').catch((error) => {
    // Some computers have only the first.
    if (error.code === 'EADDRINUSE') throw error;
  });
}

/** Serves the back end and the app's web build on one origin; port 0 takes a free one. */
export async function start({ port, toNetwork = false }: { port: number; toNetwork?: boolean }) {
  fillState();
  const server = createServer(async (request, response) => {
    const address = addressOf(request);
    if (!address) return response.writeHead(400).end();
    try {
      await answer({ request, response, url: address.url }, address.path);
    } catch (error) {
      console.error(error);
      if (response.headersSent) response.destroy();
      else response.writeHead(500).end();
    }
  });
  const channels = openChannels(server);
  const battles = openBattles(server);
  await (toNetwork ? listen(server, port) : listenHere(server, port));
  const address = server.address() as AddressInfo;
  const stop = () => {
    battles.disconnectSockets(true);
    return channels.close();
  };
  return { url: `http://localhost:${address.port}`, stop };
}

if (require.main === module)
  start({ port: Number(process.env.PORT ?? 3000) }).then(({ url }) => console.log(`Velquo: ${url}`));
