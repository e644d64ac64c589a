/*
 * Turns stronghold records into what the duel's windows draw: name, figure, power and stars. A
 * negative uId marks a made-up holder, whose data comes from a table instead of the record.
 * showSlot combines the lookup with the drawing, while the other helpers can be used alone.
 */
import { Label, type Node, Skeleton } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuildDuelModel } from './GuildDuelModel.ts'
import type { DuelStrongholdRecord } from './messages.ts'

interface Holder {
  name: string
  /** Row of `RoleDB`. */
  roleId: number
  fightValue: number
}

/** Made-up holders have their name, hero and power in their own table. */
export function holderOf({ uId, name, heroId, fightValue }: DuelStrongholdRecord): Holder {
  // The sign is dropped to get the row: uId -7 reads robot 7. If no robot is found, the record's
  // own values are used.
  const robot = uId < 0 ? GuildDuelModel.formatRobotData(-uId) : undefined
  if (!robot) return { name, roleId: DBMgr.data.HeadsModelDB[heroId]?.roleId ?? 0, fightValue }
  return { name: robot.name ?? '', roleId: robot.heroids?.[0] ?? 0, fightValue: robot.fightValue ?? 0 }
}

/** Lets a holder stand in the "spine" of his slot. */
export function showHolder(slot: Node, { roleId }: Holder): void {
  const figure = slot.need('spine', Skeleton)
  const role = DBMgr.data.RoleDB[roleId]
  // A role that isn't in the table hides the figure, so a slot used before doesn't keep the
  // previous holder.
  figure.node.active = role !== undefined
  if (role) ResMgr.loadSpine(`role/${role.actorID}`, figure, () => figure.setAnimation(0, 'wait', true))
}

export function nameOfHolder(uId: number, name: string | undefined): string {
  return (uId < 0 ? DBMgr.data.GuildBattleRobotDB[-uId]?.name : name) ?? ''
}

/** "剩余进攻次数: 2/3". */
export function attacksLeftText(challengeNum: number): string {
  // The argument counts attacks already made: with a limit of 3 and 1 made, the text ends in 2/3.
  const limit = DBMgr.guildBattleChallengeTime
  return `剩余进攻次数: ${limit - challengeNum}/${limit}`
}

export function showStars(row: Node, count: number): void {
  // A count of 2 shows the first two stars and hides the third.
  for (const star of [1, 2, 3]) row.need(`star${star}`).active = star <= count
}

/** Fills the "name" of a slot too. */
export function showSlot(slot: Node, record: DuelStrongholdRecord | undefined): void {
  slot.active = record !== undefined
  if (!record) return
  const holder = holderOf(record)
  showHolder(slot, holder)
  slot.need('name', Label).text = holder.name
}
