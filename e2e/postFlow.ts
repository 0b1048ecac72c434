import { expect, type Page } from '@playwright/test';
import { button } from './button';

/** Steps of posting take presses once they have settled: nobody shall post by a double tap. */
export async function leadOn(page: Page, name: string, heading: string) {
  await page.waitForTimeout(600);
  await button(page, name).tap();
  await expect(page.getByText(heading, { exact: true }).last()).toBeVisible();
}

export async function choosePhotos(page: Page, places: readonly number[]) {
  await button(page, 'Select photo').tap();
  await button(page, 'Allow').tap();
  for (const place of places) await page.getByTestId(`post-flow-select-photos-screen.item.${place}`).tap();
  await button(page, 'Done').tap();
  await expect(page.getByText(`${places.length} of 12`)).toBeVisible();
}

export async function chooseCategory(page: Page, ...names: string[]) {
  await page.getByTestId('category').tap();
  for (const name of names) await button(page, name).tap();
}
