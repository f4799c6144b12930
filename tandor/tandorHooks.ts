export { useBounceAnimation } from '#/hooks/useBounceAnimation';
export { useKeyboardListener } from '#/hooks/useKeyboardListener';
export { useStatusBarHeight } from '#/hooks/useStatusBarHeight';
export * from './hooks/appHooks';
export { useApolloApi } from './hooks/useApolloApi';
export { useFetchApi } from './hooks/useFetchApi';
export { useKeyboard } from './hooks/useKeyboard';
export { useNavigationListener } from './hooks/useNavigationListener';
export { useTimeout } from './hooks/useTimeout';
