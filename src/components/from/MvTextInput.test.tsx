/*
 * Checks that the iOS field shows overlong text while it is being edited but reports only what
 * fits, and that an uncontrolled field keeps its native limit.
 */
import '#/base/installGlobals';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { MvTextInput } from './MvTextInput';

/**
 * Puts the reported text into the testID, so one query shows both what the field displays and what
 * its parent received.
 */
function Name() {
  const [name, setName] = useState('');
  return <MvTextInput testID={`taken: ${name}`} value={name} onChangeText={setName} maxLength={3} />;
}

test('iPhones compose as much pinyin as a name takes, and keep what fits', () => {
  render(<Name />);
  const field = () => screen.getByTestId(/taken/);
  fireEvent.changeText(field(), '王小ming');
  expect(field().props).toMatchObject({ value: '王小ming', testID: 'taken: 王小m' });
  expect(field().props.maxLength).toBeUndefined();
  fireEvent.changeText(field(), '王小明明');
  fireEvent(field(), 'blur');
  expect(field().props).toMatchObject({ value: '王小明', testID: 'taken: 王小明' });

  render(<MvTextInput testID="own" maxLength={3} />);
  expect(screen.getByTestId('own').props.maxLength).toBe(3);
});
