import { type EditBox, editor } from '#engine'
import { fontOf } from './fonts.ts'
import type { Screen } from './Screen.ts'
import { lineHeightOf } from './texts.ts'

/** Keyboards of phones, as browsers name them. */
const keyboards = { text: 'text', number: 'decimal', phone: 'tel' } as const

/**
 * Lays a real input field over the box that is edited: the machine's own keyboards and input methods work in it. It
 * follows the box wherever that moves.
 */
export function editTexts(screen: Screen): void {
  let field: HTMLInputElement | HTMLTextAreaElement | undefined
  editor.begin = box => {
    const made = fieldFor(box)
    field = made
    document.body.append(made)
    const follow = () => {
      if (field !== made) return
      lay(screen, box, made)
      requestAnimationFrame(follow)
    }
    follow()
    made.focus()
  }
  editor.change = ({ text }) => {
    if (field && field.value !== text) field.value = text
  }
  editor.end = () => {
    const ended = field
    field = undefined
    ended?.remove()
  }
}

function fieldFor(box: EditBox): HTMLInputElement | HTMLTextAreaElement {
  const field = document.createElement(box.multiline ? 'textarea' : 'input')
  if (field instanceof HTMLInputElement) field.type = box.password ? 'password' : 'text'
  field.inputMode = keyboards[box.keyboard]
  field.value = box.text
  field.autocomplete = 'off'
  field.spellcheck = false
  const take = () => {
    box.type(field.value)
    // the box may have shortened it
    if (field.value !== box.text) field.value = box.text
  }
  // what an input method is still composing is nobody's text yet
  field.addEventListener('input', event => (event as InputEvent).isComposing || take())
  field.addEventListener('compositionend', take)
  field.addEventListener('keydown', event => {
    const key = event as KeyboardEvent
    if (key.isComposing) return
    if (key.key === 'Enter') box.enter()
    if (key.key === 'Escape') box.blur()
  })
  field.addEventListener('blur', () => box.blur())
  return field
}

/** In the box's own units, under the same turns and scales as the box. */
function lay(screen: Screen, { node, style, align, multiline }: EditBox, field: HTMLElement): void {
  const { x, y, width, height } = node.box
  const { a, b, c, d } = node.worldMatrix
  const corner = screen.toWindow(node.toWorld(x, y + height))
  const { scale } = screen
  Object.assign(field.style, {
    position: 'fixed',
    left: '0',
    top: '0',
    width: `${width}px`,
    height: `${height}px`,
    transformOrigin: '0 0',
    transform: `matrix(${a * scale}, ${-b * scale}, ${-c * scale}, ${d * scale}, ${corner.x}, ${corner.y})`,
    font: fontOf(style),
    lineHeight: `${multiline ? lineHeightOf(style) : height}px`,
    textAlign: align,
    color: node.color,
    boxSizing: 'border-box',
    padding: '0',
    margin: '0',
    border: 'none',
    outline: 'none',
    background: 'none',
    resize: 'none',
    scrollbarWidth: 'none',
  })
}
