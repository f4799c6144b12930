import { observable } from 'mobx';

export const Colors = {
  theme: '#FF7D35',
  themeRed: '#EF514A',
  primaryColor: '#FF7D35',
  primaryColorRgb: '255,187,4',
  secondaryColor: '#FE4342',
  secondaryColorRgb: '254,67,66',
  secondaryTextColor: '#414A52',
  tintTextColor: '#CBD7E1',
  groundColour: '#f9f9f9',
  navBarBackground: '#FF6757',
  navBarTitleColor: '#FFF',
  navBarSeparatorColor: 'transparent',
  watermelon: '#FF5E7D',
  boyColor: '#0588FF',
  girlColor: '#FF5C9D',
  linkColor: '#407FCF',
  cancelColor: '#b6c2e1',
  confirmColor: '#3E65E8',
  correctColor: '#1CACF9',
  errorColor: '#FF4C4C',
  teaGreen: '#12E2BB',
  backColor: '#CCD5E0',
  slateGray1: '#C4BFCF',
  slateGray2: '#ECEAF3',
  white: '#FFF',
  orange: '#CD6839',
  black: '#000',
  pink: '#FF9DC6',
  blue: '#407FCF',
  primaryFont: '#363636',
  tintGray: '#F0F0F0',
  lightGray: '#F6F6F6',
  grey: '#969696',
  weixin: '#47D850',
  buttonMainColor: '#623605',
};

export const lightColor = {
  backgroundColor: '#FFF',
  cardColor: '#FAFAFA',
  defaultTextColor: '#333333',
  textColor: '#999999',
  borderColor: '#F1EFFA',
  TouchTextColor: '#FFF',
  shadowColor: '#E8E8E8',
  lightBorder: '#F4F4F4',
};

export const darkColor: typeof lightColor = {
  backgroundColor: '#14141D',
  cardColor: '#111111',
  defaultTextColor: '#949494',
  textColor: '#BDBDBD',
  borderColor: '#404046',
  TouchTextColor: '#FFF',
  shadowColor: '#19191F',
  lightBorder: '#16161D',
};

export type ThemeColors = typeof Colors & typeof lightColor;

/** The colours in force. An observer that reads the global `Theme` while drawing redraws when they change. */
const current = observable.box<ThemeColors>({ ...Colors, ...lightColor }, { deep: false });

export const currentTheme = (): ThemeColors => current.get();
export const setTheme = (dark: boolean): void =>
  current.set({ ...Colors, ...(dark ? darkColor : lightColor) });

const isLight = () => currentTheme().backgroundColor === lightColor.backgroundColor;

/** A colour made for the light look. In the dark the text colour stands for it, or another. */
export const inLight = (color: string, inDark = currentTheme().defaultTextColor): string =>
  isLight() ? color : inDark;

/** Fainter than the dark look's text. */
export const faintInDark = '#6B6B75';

/** Of what an empty field asks for: nobody shall take it for his own words. */
export const hintColor = (): string => inLight(lightColor.textColor, faintInDark);

/** A dialog's ground. In the dark it has the colour of the page that it covers, so there an edge tells them apart. */
export const dialogGround = () => {
  const { backgroundColor, borderColor } = currentTheme();
  return { backgroundColor, borderWidth: isLight() ? 0 : 1, borderColor };
};

/** The light colours, whatever is in force. */
export const Theme: ThemeColors = { ...Colors, ...lightColor };
