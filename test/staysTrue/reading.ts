import { EditBox, inRect, Mask, type Node, type Rect, ScrollView, Sprite } from '#engine'
import { textOf } from '#src/dev/nodes.ts'

/** All texts, pictures and scrolled places that can be seen in a window, each as "path: what it shows". */
export type Reading = readonly string[]

/** What a window reads that isn't open. */
export const CLOSED: Reading = ['closed']

export function readWindow(window: Node): Reading {
  const counts = new Map<string, number>()
  return entriesOf(window, '').map(entry => {
    const count = (counts.get(entry) ?? 0) + 1
    counts.set(entry, count)
    return count > 1 ? `${entry} (${count})` : entry
  })
}

function entriesOf(node: Node, path: string, frames: readonly Rect[] = []): string[] {
  if (!node.active || node.opacity === 0) return []
  const { worldBounds } = node
  const { x, y, width, height } = worldBounds
  // a list keeps some cells beyond its edges, and what they hold depends on the way by which it was scrolled
  const isInSight = frames.every(frame => inRect(frame, x + width / 2, y + height / 2))
  const sprite = node.get(Sprite)
  const offset = node.get(ScrollView)?.offset
  const own = [
    textOf(node),
    sprite?.src && `[${sprite.src}]${sprite.grey ? ' grey' : ''}`,
    node.get(EditBox)?.editing && 'is being edited',
    offset && `scrolled by ${Math.round(offset.x)}, ${Math.round(offset.y)}`,
  ]
  const inner = node.get(Mask) ? [...frames, worldBounds] : frames
  return [
    ...own.filter(entry => entry && isInSight).map(entry => `${path}: ${entry}`),
    ...node.drawOrder.flatMap(child => entriesOf(child, `${path}/${child.name}`, inner)),
  ]
}

/**
 * What a window shows and a fresh one doesn't ("- path: text"), and the other way round. The fresh one was read in several
 * seconds, since the countdowns of the two may be a second apart. Of a window that has closed, only that is told.
 */
export function differences(shown: Reading, fresh: readonly Reading[]): string[] {
  if (shown === CLOSED) return fresh.includes(CLOSED) ? [] : ['- closed']
  const [first = [], ...others] = fresh
  const steady = first.filter(entry => others.every(reading => reading.includes(entry)))
  return [
    ...shown.filter(entry => !fresh.some(reading => reading.includes(entry))).map(entry => `- ${entry}`),
    ...steady.filter(entry => !shown.includes(entry)).map(entry => `+ ${entry}`),
  ]
}

/** The path of a difference, without what is shown there. Of a row of slots one stands for all. */
export const placeOf = (difference: string) => difference.slice(2).replace(/: .*/s, '').replace(/\d+/g, '')
