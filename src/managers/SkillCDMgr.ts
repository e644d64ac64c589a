import type { Num } from '#types'

/** The cooldowns of a fight, in seconds of game time. */
export class SkillCDMgr {
  private static _cds = new Map<string, number>()

  /** Key of one line of a fighter's skill. */
  static lineKey(tempid: number, skillId: Num, line: number): string {
    return `${tempid}${skillId}${line}`
  }

  /** Key of a skill's collision hits on a fighter. */
  static collisionKey(skillId: Num, tempid: number): string {
    return `${skillId}c${tempid}`
  }

  static resetCds(): void {
    this._cds = new Map()
  }

  static setCd(key: string, seconds: number): void {
    this._cds.set(key, seconds)
  }

  static isReady(key: string): boolean {
    return (this._cds.get(key) ?? 0) <= 0
  }

  static update(dt: number): void {
    this._cds.forEach((left, key, cds) => {
      if (left - dt > 0) cds.set(key, left - dt)
      else cds.delete(key)
    })
  }
}
