import type { Server } from 'node:http';
import type { User } from './state';

export function openChannels(_server: Server) {}
export function endChannelsOf(_token: string) {}
export function resetChannels() {}
export function sendEvent(_channel: string, _event: string, _data: unknown) {}
export function notify(_user: User, _event: string, _title: string, _content: string) {}
