/*
 * Checks the volume without its native module: reading rejects, setting passes quietly.
 */
import { SystemSetting } from './levels';

jest.unmock('react-native-volume-manager');

test('a build without the native half of the volume still has its players', async () => {
  await expect(SystemSetting.getVolume()).rejects.toThrow('No volume');
  SystemSetting.setVolume(0.5);
});
