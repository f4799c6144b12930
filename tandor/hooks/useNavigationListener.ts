import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Tells when the screen that holds the view comes to the front and leaves it. */
export function useNavigationListener({ onFocus, onBlur }: { onFocus?: () => void; onBlur?: () => void }) {
  const navigation = useNavigation();
  useEffect(() => navigation.addListener('focus', () => onFocus?.()), [navigation, onFocus]);
  useEffect(() => navigation.addListener('blur', () => onBlur?.()), [navigation, onBlur]);
}
