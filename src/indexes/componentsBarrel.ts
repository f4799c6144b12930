/** The whole UI kit in one place, for callers outside the app's own code. */
export { shareTaskReport } from '#/components/share/shareTaskReport';
export * from './BaseComponents';
export * from './BusinessComponents';
export * from './FormComponents';
export * from './feedbackBarrel';
export * from './LayoutComponents';
