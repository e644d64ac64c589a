import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { AttMgr } from '../AttMgr.ts'
import { TipMgr } from '../TipMgr.ts'
import { creaturFight } from './creatures.ts'
import { myHeroFight } from './power.ts'

// The power of the player and of teams. Every hero keeps his own in his record until something has changed.

/** So many heroes make up the player's power. */
const STRONGEST = 3

/** Of equally strong heroes the one with the lower id counts. A total of 0 is never trusted. */
export function totalFight(): number {
  if (AttMgr._totalFight && !AttMgr.dirty) return AttMgr._totalFight
  const powers = Object.entries(UserModel.instance.info.heroMap).map(([id, hero]) => {
    if (AttMgr.dirty || !hero.clientfight) hero.clientfight = myHeroFight(id)
    return { id: Number(id), power: hero.clientfight }
  })
  const best = powers.sort((one, other) => other.power - one.power).slice(0, STRONGEST)
  AttMgr._maxTeam = best.map(({ id }) => id)
  AttMgr._totalFight = best.reduce((sum, { power }) => sum + power, 0)
  AttMgr.dirty = false
  return AttMgr._totalFight
}

/** Other players' heroes bring the server's figure along. Only the player's own creatures count. */
export function teamFight(
  heroes: readonly Num[],
  records: ById<{ clientfight?: number; currFightingValue?: number }> = UserModel.instance.info.heroMap,
  creature: Num = 0,
): number {
  let power = creaturFight(UserModel.instance.creaturMap[creature])
  for (const id of heroes) {
    const record = records[id]
    if (!record) continue
    record.clientfight ??= record.currFightingValue || myHeroFight(id)
    power += record.clientfight
  }
  return power
}

/** The player's heroes, gear or bonuses changed: works out all powers anew and shows the rise. */
export function updateFight(showRise = true): void {
  const before = totalFight()
  AttMgr.dirty = true
  const now = totalFight()
  if (showRise && now > before) TipMgr.fightUp(before, now - before)
  MsgMgr.emit('UPDATETOTALFIGHT')
}

/** The same for one hero, if he has a power yet. */
export function updateSubFight(hero: Num, showRise = true): void {
  const record = UserModel.instance.info.heroMap[hero]
  const before = record?.clientfight
  if (!record || before === undefined) return
  record.clientfight = myHeroFight(hero)
  showSubFight(before, record.clientfight, showRise)
}

/** Reports the change of one hero's power. That of all is worked out when it is next read. */
export function showSubFight(before: number, now: number, showRise = true): void {
  if (showRise && now > before) TipMgr.fightUp(before, now - before)
  AttMgr.dirty = true
  if (now !== before) MsgMgr.emit('UPDATETOTALFIGHT')
}
