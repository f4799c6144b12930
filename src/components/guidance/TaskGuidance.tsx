import { Pictures, picture } from './PictureSteps';

const card = picture('bg_task_guide.png', 0.95 * Device.width, [917, 886]);
const pictures = [{ ...card, place: { top: 0.65 * card.height } }];

/** The layer behind takes the tap that ends it. */
export const TaskGuidance = () => <Pictures of={pictures} />;
