/*
 * Leaves its children unmounted while hide is truthy, so they lose their state.
 */
import type { ReactNode } from 'react';

export const HideView = ({ hide, children }: { hide?: unknown; children?: ReactNode }) =>
  hide ? null : children;
