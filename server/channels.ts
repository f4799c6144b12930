import type { Server } from 'node:http';

export function openChannels(_server: Server) {}
export function endChannelsOf(_token: string) {}
export function resetChannels() {}
export function sendEvent(_channel: string, _event: string, _data: unknown) {}
