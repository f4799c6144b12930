import { Pictures, picture } from './PictureSteps';

const card = picture('bg_withdraw_guidance.png', 0.8 * Device.width, [801, 370]);
const pictures = [{ ...card, place: { top: 2.6 * card.height, left: pixel(10) } }];

/** The layer behind takes the tap that ends it. */
export const WithdrawGuidance = () => <Pictures of={pictures} />;
