/*
 * Tests the drawn screen in a real browser, on pages of the component sheet: its recovery from a
 * lost WebGL context, the place of the canvas in windows of several sizes, and text entry through
 * an input element. Each test opens a page of its own through sheet(), so no state passes between
 * them.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openClient } from './harness.ts'

const sheet = async (page: number) => {
  const client = await openClient(`?shot=prefab/dev/Sheet&case=${page}`)
  await client.page.waitForFunction(() => window.__shot)
  await client.page.evaluate(() => window.__shot)
  return client
}

/** How many pixels differ so much that one sees it. */
function difference(page: Page, ...pictures: readonly [Buffer, Buffer]): Promise<number> {
  // Buffers cross into the page as base64. The count is of colour channels rather than pixels: a
  // pixel whose red and green are both off by 25 adds 2, one that is off by 24 adds nothing.
  return page.evaluate(
    async files => {
      const pixels = async (file: string) => {
        const bitmap = await createImageBitmap(await (await fetch(`data:image/png;base64,${file}`)).blob())
        const context = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d')
        context?.drawImage(bitmap, 0, 0)
        return context?.getImageData(0, 0, bitmap.width, bitmap.height).data ?? []
      }
      const [a, b] = await Promise.all(files.map(pixels))
      return Array.from(a ?? []).filter((value, i) => Math.abs(value - (b?.[i] ?? 0)) > 24).length
    },
    pictures.map(picture => picture.toString('base64')),
  )
}

test('after the graphics card was lost, the screen looks as before', async () => {
  const { page, step, picture } = await sheet(0)
  const before = await picture()
  await page.evaluate(async () => {
    const canvas = document.querySelector('canvas')
    const card = canvas?.getContext('webgl2')?.getExtension('WEBGL_lose_context')
    // The listener has to be there before the context is lost or restored, and the timeout lets
    // the other listeners for the event run first.
    const heard = (type: string) =>
      new Promise(resolve => canvas?.addEventListener(type, () => setTimeout(resolve), { once: true }))
    const lost = heard('webglcontextlost')
    card?.loseContext()
    await lost
    // A step while there is no context must not throw.
    window.__game?.step(0)
    const back = heard('webglcontextrestored')
    card?.restoreContext()
    await back
  })
  await step(0)
  expect(await difference(page, before, await picture())).toBe(0)
})

test('the whole design stays in sight on every window, pixel for pixel', async () => {
  const { page, step } = await sheet(2)
  /** The canvas in the window: its place, its size, its pixels. */
  const look = async () => {
    // A step of no time lets the game take up the new window size before it is measured.
    await step(0)
    return page.evaluate(() => {
      const canvas = document.querySelector('canvas')!
      const { x, y, width, height } = canvas.getBoundingClientRect()
      return [x, y, width, height, canvas.width, canvas.height]
    })
  }
  // At 800 by 600 the full width leaves 800 * 9 / 16 = 450 in height, with 75 free above and
  // below.
  for (const [width, height, seen] of [
    [1600, 720, [0, 0, 1600, 720, 1600, 720]],
    [1000, 400, [50, 0, 900, 400, 900, 400]],
    [800, 600, [0, 75, 800, 450, 800, 450]],
  ] as const) {
    await page.setViewportSize({ width, height })
    // the browser tells the page a little later
    await expect.poll(look, { timeout: 10_000 }).toEqual(seen)
  }
})

test('Chinese is written in the box that was tapped', async () => {
  const { page, step } = await sheet(2)
  const field = page.locator('input')
  await page.mouse.click(225, 605)
  const keyboard = await page.context().newCDPSession(page)
  await keyboard.send('Input.imeSetComposition', { text: 'shan', selectionStart: 4, selectionEnd: 4 })
  // This Enter belongs to the composition and must not close the field; the one after the text
  // does.
  await page.keyboard.press('Enter')
  await page.keyboard.insertText('山海')
  const { x, y, width, height } = (await field.boundingBox())!
  expect([x + width / 2, y + height / 2]).toEqual([225, 605])
  await page.keyboard.press('Enter')
  await step(0.1)
  expect(await field.count()).toBe(0)
  await page.mouse.click(225, 605)
  expect(await field.inputValue()).toBe('山海')
  await page.mouse.click(640, 20)
  expect(await field.count()).toBe(0)
})
