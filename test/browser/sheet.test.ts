/*
 * Checks input, drawing and layout of the component sheet in a real browser. The mouse, text,
 * context and window tests work on one shared page and leave their traces there, such as typed
 * text and a scrolled list, while the touch and texture tests open their own. Resizing comes last,
 * because the fixed window coordinates of the other tests would miss in the 800 by 600 window that
 * it leaves behind. Closing a page also checks that it reported no errors.
 */
import { beforeAll, expect, onTestFinished, test } from 'vitest'
import { type Client, openSheet } from './harness.ts'

/** The page of controls, which the tests share: to open it takes longer than all that they do. */
let sheet: Client
beforeAll(async () => {
  sheet = await openSheet(2)
  return sheet.close
})

/** From the turned and scaled box on the page to the window, in pixels. */
function inTiltedBox(x: number, y: number): [number, number] {
  // The box is turned by 12 degrees and scaled by 0.9, with its origin at (1020, 585) in the
  // window. Its y axis points up and the window's down, hence the minus. The point (90, 0) turns
  // to about (88.0, 18.7) and lands at about (1099.2, 568.2).
  const turn = (12 * Math.PI) / 180
  const [right, up] = [x * Math.cos(turn) - y * Math.sin(turn), x * Math.sin(turn) + y * Math.cos(turn)]
  return [640 + 380 + right * 0.9, 360 + 225 - up * 0.9]
}

async function pressAll({ page, step }: Client, tap: (x: number, y: number) => Promise<void>): Promise<string[]> {
  const heard: string[] = []
  page.on('console', message => message.type() === 'info' && heard.push(message.text()))
  const at = async (x: number, y: number) => {
    await tap(x, y)
    await step(0.2)
  }
  await at(130, 60)
  await at(...inTiltedBox(90, 0))
  // the mask cuts this part of the button off, further than a fingertip reaches
  await at(...inTiltedBox(189, 0))
  await at(925, 105)
  await page.mouse.move(925, 300)
  // The wheel acts where the mouse is. The list moves so far that the same point, which hit row1
  // before, now hits row2.
  await page.mouse.wheel(0, 62)
  await step(0.2)
  await at(925, 105)
  return heard
}

/**
 * Five presses but four names: the one on the masked part must stay silent.
 */
const buttons = ['click yellow', 'click deep', 'click row1', 'click row2']

test('a mouse presses the button that is seen there', async () => {
  const { mouse } = sheet.page
  expect(await pressAll(sheet, (x, y) => mouse.click(x, y))).toEqual(buttons)
})

test('a finger presses the button that is seen there, and two do not zoom the page', async () => {
  const client = await openSheet(2, { hasTouch: true })
  onTestFinished(client.close)
  const { page } = client
  expect(await pressAll(client, (x, y) => page.touchscreen.tap(x, y))).toEqual(buttons)

  // the picture leaves a bar free above and below
  await page.setViewportSize({ width: 500, height: 720 })
  const hand = await page.context().newCDPSession(page)
  const spread = (type: 'touchStart' | 'touchMove', y: number, way: number) =>
    hand.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [
        { x: 200 - way, y, id: 0 },
        { x: 300 + way, y, id: 1 },
      ],
    })
  // One pinch starts on the free bar, one on the picture. Each spreads the fingers from 100 to 340
  // pixels apart.
  for (const y of [50, 360]) {
    await spread('touchStart', y, 0)
    for (const way of [40, 80, 120]) await spread('touchMove', y, way)
    await hand.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  }
  expect(await page.evaluate(() => visualViewport?.scale)).toBe(1)
})

test('Chinese is written in the box that was tapped', async () => {
  const { page, step } = sheet
  const field = page.locator('input')
  await page.mouse.click(225, 605)
  const keyboard = await page.context().newCDPSession(page)
  await keyboard.send('Input.imeSetComposition', { text: 'shan', selectionStart: 4, selectionEnd: 4 })
  // Enter during a composition belongs to the input method, so the field must still be there for
  // the text.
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

/** How many pixels differ so much that one sees it. */
function difference(...pictures: readonly [Buffer, Buffer]): Promise<number> {
  return sheet.page.evaluate(
    async files => {
      const pixels = async (file: string) => {
        const bitmap = await createImageBitmap(await (await fetch(`data:image/png;base64,${file}`)).blob())
        const context = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d')
        context?.drawImage(bitmap, 0, 0)
        return context?.getImageData(0, 0, bitmap.width, bitmap.height).data ?? []
      }
      const [a, b] = await Promise.all(files.map(pixels))
      // Walks the four channels of each pixel, so one pixel can count up to four times; a
      // difference of 24 is still let pass.
      return Array.from(a ?? []).filter((value, i) => Math.abs(value - (b?.[i] ?? 0)) > 24).length
    },
    pictures.map(picture => picture.toString('base64')),
  )
}

test('textures that are shown no more end, and drawing goes on', async () => {
  const client = await openSheet(6)
  onTestFinished(client.close)
  // Without the hook both counts would be 0, and the comparison below would fail rather than pass.
  const textureCount = () => client.page.evaluate(() => window.__game?.textureCount() ?? 0)
  const before = await textureCount()
  // by then the first of the two texts has become the second
  for (let second = 0; second < 12; second++) await client.step(1)
  expect(await textureCount()).toBeLessThan(before)
})

test('after the graphics card was lost, the screen looks as before', async () => {
  const { page, step } = sheet
  await step(1)
  const before = await page.screenshot()
  await page.evaluate(async () => {
    const canvas = document.querySelector('canvas')
    const card = canvas?.getContext('webgl2')?.getExtension('WEBGL_lose_context')
    const heard = (type: string) =>
      new Promise(resolve => canvas?.addEventListener(type, () => setTimeout(resolve), { once: true }))
    // A context can be restored only after its loss has been handled, so the event is awaited
    // before going on.
    const lost = heard('webglcontextlost')
    card?.loseContext()
    await lost
    window.__game?.step(0)
    const back = heard('webglcontextrestored')
    card?.restoreContext()
    await back
  })
  // Only steps of no time lie between the two pictures, so the game's clock has not moved on.
  await step(0)
  expect(await difference(before, await page.screenshot())).toBe(0)
})

test('the whole design stays in sight with the width of its launch, on every window, pixel for pixel', async () => {
  const { page, step } = sheet
  /** The canvas in the window: its place, its size, its pixels. */
  const look = async () => {
    await step(0)
    return page.evaluate(() => {
      const canvas = document.querySelector('canvas')!
      const { x, y, width, height } = canvas.getBoundingClientRect()
      return [x, y, width, height, canvas.width, canvas.height]
    })
  }
  // A window of 1000 by 360 gets a canvas of 640 by 360, with (1000 - 640) / 2 = 180 free on each
  // side. The last two numbers are the canvas's own pixels, equal to its size on the page.
  for (const [width, height, seen] of [
    [1600, 720, [160, 0, 1280, 720, 1280, 720]],
    [1000, 360, [180, 0, 640, 360, 640, 360]],
    [800, 600, [0, 75, 800, 450, 800, 450]],
  ] as const) {
    await page.setViewportSize({ width, height })
    // the browser tells the page a little later
    await expect.poll(look, { timeout: 30_000 }).toEqual(seen)
  }
})
