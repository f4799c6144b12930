import type { StandIn } from '../nativeAds';
import { ads } from './ads';

/** Browsers have no advertisers' modules. */
export const standIn: StandIn | null = ads;
