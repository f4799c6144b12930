import { type ReactNode, Suspense } from 'react';
import { Contained } from './Contained';

/** What a screen can do without: `fallback` keeps its place until its code is there, and for good if it fails. */
export const Optional = ({ children, fallback }: { children: ReactNode; fallback?: ReactNode }) => (
  <Contained fallback={fallback}>
    <Suspense fallback={fallback}>{children}</Suspense>
  </Contained>
);
