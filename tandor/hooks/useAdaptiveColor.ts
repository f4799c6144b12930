import { useColorScheme } from 'react-native';

/** In the dark, in the light. */
const colors = {
  title: ['#FFFFFF', '#000000'],
  body: ['#FAFAFA', '#191919'],
  caption: ['#999999', '#191919'],
  background: ['#000000', '#FFFFFF'],
  border: ['#2C2B2F', '#E0E0E1'],
  grayBackground: ['#323232', '#E5E5E5'],
  placeholder1: ['#DDDDDD', '#DDDDDD'],
  placeholder2: ['#CCCCCC', '#CCCCCC'],
  placeholder3: ['#AAAAAA', '#AAAAAA'],
};

type Own = { lightColor?: string; darkColor?: string };

/** The colour of a role that follows the system's appearance, or one of one's own without a role. */
export function useAdaptiveColor(
  { lightColor = 'white', darkColor = 'black' }: Own = {},
  role?: keyof typeof colors,
): string {
  const isDark = useColorScheme() === 'dark';
  const [dark, light] = (role && colors[role]) ?? [darkColor, lightColor];
  return isDark ? dark : light;
}
