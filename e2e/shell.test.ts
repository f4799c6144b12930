/*
 * Checks the outer frame of the app: the tabs switch on a phone, and on a wide screen app and
 * dialogs share one centred frame.
 */
import { expect, test } from './harness';

test('each tab opens', async ({ open }) => {
  const page = await open();
  for (const name of ['Video', 'Task', 'Profile', 'Home']) {
    await page.getByTestId(`tab-${name}`).tap();
    await expect(page.getByTestId(`tab-${name}`)).toHaveAttribute('aria-selected', 'true');
  }
  await expect(page.getByTestId('category-1').first()).toBeVisible();
});

test.describe('on a desktop', () => {
  test.use({ viewport: { width: 1280, height: 1000 }, isMobile: false, hasTouch: false });

  test('the app stands in a phone-shaped frame, and so do its dialogs', async ({ open }) => {
    const page = await open({ first: true });
    // Centred in the 1280 by 1000 window: (1280 - 430) / 2 = 425 and (1000 - 932) / 2 = 34. Four
    // tabs share the 430 pixels, which makes 107.5 each.
    const frame = { x: 425, y: 34, width: 430, height: 932 };
    expect(await page.locator('#root').boundingBox()).toEqual(frame);
    expect(await page.getByTestId(/^overlay/).boundingBox()).toEqual(frame);
    await expect(page.getByTestId('tab-Home')).toHaveCSS('width', '107.5px');
  });
});
