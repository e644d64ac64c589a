import type { Node } from '#engine'
import { UIBase } from '../koru/ui/UIBase.ts'

/** The entrance of windows for panels that are none. */
export class PopupManager {
  /** Zooms a panel in; a dim backdrop as its first child covers the screen all the while. */
  static popup2(node: Node, done?: () => void): void {
    UIBase.prototype.popup2(node, done)
  }
}
