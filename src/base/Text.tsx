import { Text as SystemText, type TextProps } from 'react-native';

// On Android a font family of one blank stands for the phone's own font. Some makers' fonts cut texts otherwise.
const font = Device.Android && { fontFamily: ' ' };

/** Every text of the app. A style of its own may name another font. */
export const Text = ({ style, ...props }: TextProps & { ref?: React.Ref<SystemText> }) => (
  <SystemText {...props} style={font ? [font, style] : style} />
);
