/*
 * Collects shapes in a list that the renderer shows in the node's box. The drawing methods append
 * through the `shapes` setter, which asks for a redraw, and they take the colours and line width
 * set at that moment, so these must be set before the call.
 */
import { Drawing } from './drawing.ts'
import type { Point } from './geometry.ts'

/** One drawn shape in the node's space. Colours are "#rrggbb" or "#rrggbbaa". */
export type Shape = { readonly fill?: string; readonly stroke?: string; readonly lineWidth?: number } & (
  | {
      readonly kind: 'rect'
      readonly x: number
      readonly y: number
      readonly width: number
      readonly height: number
      readonly radius?: number
    }
  | { readonly kind: 'ellipse'; readonly x: number; readonly y: number; readonly rx: number; readonly ry: number }
  | { readonly kind: 'path'; readonly points: readonly Point[]; readonly closed: boolean }
)

/** Shapes drawn by code: frames, lines, debug boxes. */
export class Graphics extends Drawing {
  #shapes: readonly Shape[] = []
  /**
   * A change here redraws nothing and leaves shapes already in the list as they were.
   */
  fillColor = '#ffffff'
  strokeColor = '#ffffff'
  lineWidth = 1

  get shapes(): readonly Shape[] {
    return this.#shapes
  }

  /**
   * Replaces the whole list. Altering an array in place after handing it over would bypass the
   * redraw.
   */
  set shapes(shapes: readonly Shape[]) {
    this.#shapes = shapes
    this.redraw()
  }

  clear(): void {
    this.shapes = []
  }

  fillRect(x: number, y: number, width: number, height: number): void {
    // Builds a new list on each call, so for many shapes one assignment to `shapes` copies less
    // and redraws once.
    this.shapes = [...this.#shapes, { kind: 'rect', x, y, width, height, fill: this.fillColor }]
  }

  strokeRect(x: number, y: number, width: number, height: number): void {
    const { strokeColor: stroke, lineWidth } = this
    this.shapes = [...this.#shapes, { kind: 'rect', x, y, width, height, stroke, lineWidth }]
  }

  line(points: readonly Point[], closed = false): void {
    const { strokeColor: stroke, lineWidth } = this
    // The shape keeps the caller's `points` array itself, so later changes to it reach the shape
    // without a redraw.
    this.shapes = [...this.#shapes, { kind: 'path', points, closed, stroke, lineWidth }]
  }
}
