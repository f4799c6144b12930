import { Dimensions, StatusBar } from 'react-native';

export const windowSize = () => Dimensions.get('window');
export const screenSize = () => Dimensions.get('screen');
export const systemStatusBarHeight = () => StatusBar.currentHeight || 48;
