export { Cell } from '#/components/base/Cell';
export { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
export { MvButton } from '#/components/base/MvButton';
export { MvImage } from '#/components/base/MvImage';
export { MvText } from '#/components/base/MvText';
export { Row } from '#/components/base/Row';
export { TouchFeedback } from '#/components/base/TouchFeedback';
export * from './iconSetBarrel';
