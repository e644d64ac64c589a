import { Component } from './component.ts'
import { Change, change } from './own.ts'

/** A component that shows something in its node's box. A node carries one of them. */
export class Drawing extends Component {
  /** What it shows changed: the renderer looks at it before the next frame. */
  protected redraw(): void {
    change(this.node, Change.content)
  }
}
