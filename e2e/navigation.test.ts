import { expect, test } from './harness';

// The app's own handle for opening screens from anywhere.
declare const Helper: {
  rootNavigate(route: string, params?: object): void;
  rootReplace(route: string, params?: object): void;
};

test('screens are opened and left from outside, and the tabs stay as they are', async ({ open }) => {
  const page = await open();
  const tab = (name: string) => page.getByTestId(`tab-${name}`);
  await tab('Task').tap();

  await page.evaluate(() => Helper.rootNavigate('GradeDescription'));
  await expect(tab('Task')).toBeHidden();
  await page.evaluate(() => Helper.rootNavigate('AboutUs'));
  await page.evaluate(() => Helper.rootNavigate('GradeDescription'));
  // It was open already: back leads to the tabs, not to the screen that lay above it.
  await page.goBack();
  await expect(tab('Task')).toHaveAttribute('aria-selected', 'true');

  await page.evaluate(() => Helper.rootNavigate('AboutUs'));
  await page.evaluate(() => Helper.rootNavigate('Profile'));
  await expect(tab('Profile')).toHaveAttribute('aria-selected', 'true');

  await page.evaluate(() => Helper.rootNavigate('AboutUs'));
  await page.evaluate(() => Helper.rootReplace('GradeDescription'));
  await page.goBack();
  await expect(tab('Profile')).toHaveAttribute('aria-selected', 'true');
});
