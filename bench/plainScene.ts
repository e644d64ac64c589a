import { Container, Sprite as PlainSprite, Text } from 'pixi.js'
import type { Look } from '#engine'
import { type Scene, smallRenderer, textureOf } from './frames.ts'
import 'pixi.js/text'

// The yardstick of the browser's benches: sprites and labels in plain PixiJS.

export const SPRITES = 1000
export const LABELS = 200
export const PICTURES = 20

/** Where sprite `i` stands in a frame. */
export const place = (i: number, frame: number) => ({
  x: (i * 37) % 1280,
  y: ((i * 91) % 720) + 20 * Math.sin(frame / 10 + i),
})
export const text = (i: number) => `第${i}名 ${i * 7}`
export const look = (i: number): Look => ({ kind: 'button', color: '#3d8572', text: String(i) })

/** All sprites stand in the first frame; then the second half of them moves. */
export function moveAll(frame: number, put: (i: number, x: number, y: number) => void): void {
  for (let i = frame > 0 ? SPRITES / 2 : 0; i < SPRITES; i++) {
    const { x, y } = place(i, frame)
    put(i, x, y)
  }
}

export async function plain(): Promise<Scene> {
  const renderer = await smallRenderer()
  const root = new Container({ scale: 0.05 })
  const pictures = Array.from({ length: PICTURES }, (_, i) => textureOf(look(i), 60, 40))
  const sprites = Array.from({ length: SPRITES }, (_, i) => {
    const sprite = root.addChild(new PlainSprite(pictures[i % PICTURES]))
    sprite.anchor.set(0.5)
    return sprite
  })
  for (let i = 0; i < LABELS; i++) {
    const label = root.addChild(new Text({ text: text(i), style: { fontSize: 20, fill: '#ffffff' } }))
    label.anchor.set(0.5)
    label.position.set(place(i, 0).x, place(i, 0).y)
  }
  moveAll(0, (i, x, y) => sprites[i]!.position.set(x, y))
  return { renderer, root, move: frame => moveAll(frame, (i, x, y) => sprites[i]!.position.set(x, y)) }
}
