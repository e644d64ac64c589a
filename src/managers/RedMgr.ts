import { RedDotKeys } from './RedDotKeys.ts'

/** Notification badges. */
export class RedMgr extends RedDotKeys {
  /** Items whose count changed, and badges that are due, since the last check. */
  static readonly changedItems = new Set<string>()
  static readonly needUpdate = new Set<number>()

  static updateRed(key: number): void {
    this.needUpdate.add(key)
  }

  static checkItemRed(id: string): void {
    this.changedItems.add(id)
  }

  static checkGubaoRed(): void {
    this.needUpdate.add(this.GUBAO)
  }
}
