import { stage } from '#engine'
import type { Screen } from './Screen.ts'

/** Pixels that a wheel moves which counts in lines or pages. */
const WHEEL_UNITS = [1, 40, 600]

/** Brings fingers, mouse, wheel and keys to the stage. */
export function listen(screen: Screen): void {
  const { canvas } = screen
  const { touches } = stage
  const bring = (type: 'pointerdown' | 'pointermove' | 'pointerup', to: 'press' | 'move' | 'lift') =>
    canvas.addEventListener(type, event => {
      if (event.pointerType === 'mouse' && type !== 'pointermove' && event.button !== 0) return
      if (type === 'pointerdown') {
        // ends the edit of a text; the finger stays ours beyond the edge of the canvas
        if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
        canvas.setPointerCapture(event.pointerId)
      }
      const { x, y } = screen.toWorld(event.clientX, event.clientY)
      touches[to](event.pointerId, x, y, event.pointerType === 'touch')
    })
  bring('pointerdown', 'press')
  bring('pointermove', 'move')
  bring('pointerup', 'lift')
  canvas.addEventListener('pointercancel', event => touches.cancel(event.pointerId))
  // else the browser moves the focus away from the field of a text that was just tapped
  for (const type of ['mousedown', 'touchend'] as const) {
    // with several fingers it keeps the event to itself, and reports an error to whoever stops it
    canvas.addEventListener(type, event => event.cancelable && event.preventDefault())
  }
  canvas.addEventListener('contextmenu', event => event.preventDefault())
  canvas.addEventListener(
    'wheel',
    event => {
      event.preventDefault()
      const { x, y } = screen.toWorld(event.clientX, event.clientY)
      touches.wheel(x, y, event.deltaY * (WHEEL_UNITS[event.deltaMode] ?? 1))
    },
    { passive: false },
  )
  window.addEventListener('blur', () => touches.cancelAll())
  window.addEventListener('keydown', event => {
    const typing = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement
    if (!typing && !event.repeat) stage.canvas.emit('keydown', { key: event.key })
  })
}
