/*
 * Makes a guidance of one card, placed by its height.
 */
import { onePicture, picture } from './PictureSteps';

const card = picture('bg_task_guide.png', 0.95 * Device.width, [917, 886]);

export const TaskGuidance = onePicture({ ...card, place: { top: 0.65 * card.height } });
