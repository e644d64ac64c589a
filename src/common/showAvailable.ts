import { Label, type Node, Sprite } from '#engine'

const AVAILABLE = { color: '#fff7dd', outline: '#a15e2a' }
const UNAVAILABLE = { color: '#ffffff', outline: '#565857' }

/** Greys a yellow button that still takes taps, or gives it its colours back. `caption` names its label. */
export function showAvailable(button: Node, caption: string, isAvailable: boolean): void {
  const { color, outline } = isAvailable ? AVAILABLE : UNAVAILABLE
  const label = button.need(caption, Label)
  button.need('', Sprite).grey = !isAvailable
  label.node.color = color
  label.outline = outline
}
