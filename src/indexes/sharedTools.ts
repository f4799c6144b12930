/** What every app of the maker has. */
export { accountRegular } from '#/helpers/account';
export { exceptionCapture, handleException } from '#/helpers/errors';
export { unitTenThousand } from '#/helpers/format';
export { syncGetter } from '#/helpers/record';
export { useBounceAnimation } from '#/hooks/useBounceAnimation';
export { useKeyboardListener } from '#/hooks/useKeyboardListener';
export { rewardTrack, track as trackEvent } from '#/services/tracking';
