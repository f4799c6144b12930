/*
 * Makes a guidance of one card, placed by its own height.
 */
import { onePicture, picture } from './PictureSteps';

const card = picture('bg_withdraw_guidance.png', 0.8 * Device.width, [801, 370]);

export const WithdrawGuidance = onePicture({
  ...card,
  place: { top: 2.6 * card.height, left: pixel(10) },
});
