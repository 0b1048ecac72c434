import { expect, type Locator } from '@playwright/test';

/** Presses are repeated: one while the screens still move, or just after another tab has opened, counts for nothing. */
export const tapUntil = (target: Locator, next: Locator) =>
  expect(async () => {
    if (!(await next.isVisible())) await target.tap({ timeout: 1000 });
    await expect(next).toBeVisible({ timeout: 1000 });
  }).toPass();
