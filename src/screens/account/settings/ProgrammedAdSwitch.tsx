/*
 * Connects SlideSwitch to the programmed-ad flag, which is stored negated in both directions.
 */
import { appStore } from '#/stores';
import { SlideSwitch } from './SlideSwitch';

export const ProgrammedAdSwitch = () => (
  <SlideSwitch
    label="程序化广告展示"
    on={!appStore.programmedAd}
    onChange={(on) => appStore.setProgrammedAd(!on)}
  />
);
