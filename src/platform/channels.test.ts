/*
 * Checks how `Echo` calls a service again that accepts each connection and drops it at once. A
 * plain event emitter stands in for the socket, and ten minutes of faked time must bring more than
 * 8 but fewer than 20 calls.
 */
import { EventEmitter } from 'node:events';
import { io } from 'socket.io-client';
import { Echo } from './channels';

jest.mock('socket.io-client', () => ({ io: jest.fn() }));

test('a service that keeps hanging up is called less and less often, and not after the end', () => {
  jest.useFakeTimers();
  const connect = jest.fn();
  const socket = Object.assign(new EventEmitter(), { connect, disconnect() {} });
  jest.mocked(io).mockReturnValue(socket as never);
  const echo = new Echo({ host: '', auth: { headers: { Authorization: '' } } });
  connect.mockImplementation(() => {
    socket.emit('connect');
    // With this reason the socket.io client doesn't reconnect by itself, so further calls have to
    // come from `Echo`.
    socket.emit('disconnect', 'io server disconnect');
  });
  connect();
  jest.advanceTimersByTime(10 * 60_000);
  expect(connect.mock.calls.length).toBeGreaterThan(8);
  expect(connect.mock.calls.length).toBeLessThan(20);
  echo.disconnect();
  connect.mockClear();
  jest.advanceTimersByTime(10 * 60_000);
  expect(connect).not.toHaveBeenCalled();
});
