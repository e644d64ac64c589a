import { expect, test } from 'vitest'
import { openClient } from './harness.ts'

/** From the turned and scaled box on the sheet's page of controls to the page, in pixels. */
function inTiltedBox(x: number, y: number): [number, number] {
  const turn = (12 * Math.PI) / 180
  const [right, up] = [x * Math.cos(turn) - y * Math.sin(turn), x * Math.sin(turn) + y * Math.cos(turn)]
  return [640 + 380 + right * 0.9, 360 + 225 - up * 0.9]
}

test.each([
  ['mouse', false],
  ['finger', true],
])('a %s presses the button that is seen there', async (_, hasTouch) => {
  const { page, step } = await openClient('?shot=prefab/dev/Sheet&case=2', { hasTouch })
  const heard: string[] = []
  page.on('console', message => message.type() === 'info' && heard.push(message.text()))
  await page.waitForFunction(() => window.__shot)
  await page.evaluate(() => window.__shot)
  const tap = async (x: number, y: number) => {
    if (hasTouch) await page.touchscreen.tap(x, y)
    else await page.mouse.click(x, y)
    await step(0.2)
  }
  await tap(130, 60)
  await tap(...inTiltedBox(90, 0))
  // the mask cuts this part of the button off
  await tap(...inTiltedBox(180, 0))
  await tap(925, 105)
  await page.mouse.move(925, 300)
  await page.mouse.wheel(0, 62)
  await step(0.2)
  await tap(925, 105)
  expect(heard).toEqual(['click yellow', 'click deep', 'click row1', 'click row2'])
})
