import type { Ref } from 'react';
import { Platform, Text as SystemText, type TextProps } from 'react-native';

// A blank name stands for the phone's own font. Some makers have one that cuts texts which name none.
const ownFont = { fontFamily: ' ' };
const AndroidText = ({ style, ...props }: TextProps & { ref?: Ref<SystemText> }) => (
  <SystemText {...props} style={[ownFont, style]} />
);

/** Every text of the app. */
export const Text = Platform.OS === 'android' ? AndroidText : SystemText;
