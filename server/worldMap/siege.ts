import { HOUR_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { StrongholdFirstRecord, StrongholdLogEntry } from '#modules/WorldMap/messages.ts'
import { currentTier, isBroken, levelsOf, type StrongholdLevel } from '#modules/WorldMap/rules.ts'
import { botIds, infoOf, type Player, type PlayerRecord, pickSome, strengthOf } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface World {
    strongholds: Siege
  }
}

/** What the players of a game server have done to the strongholds together. */
interface Siege {
  /** The stronghold that is to be taken next. */
  current: number
  /** By level: the damage it has taken. */
  wounds: ById<number>
  /** By stronghold and player. */
  damage: ById<ById<number>>
  firstInfoMap: ById<StrongholdFirstRecord>
  /** By stronghold, the newest first. */
  logs: ById<StrongholdLogEntry[]>
  /** Until when made-up players have attacked, in milliseconds. */
  raidedUntil: number
}

export const newSiege: Siege = { current: 1, wounds: {}, damage: {}, firstInfoMap: {}, logs: {}, raidedUntil: 0 }

const MAX_LOGS = 30
const RAID_INTERVAL_MS = 2 * HOUR_MS
const MAX_RAIDS_AT_ONCE = 12
const RAIDERS_A_LEVEL = 4
/** Of a level's health: what the strongest made-up player takes, and what all of them together leave. */
const RAID = { strongest: 0.1, leaves: 0.4 }

/** What is left of the levels that stand. */
export function hitPoints({ current, wounds }: Readonly<Siege>): ById<number> {
  const standing = Object.values(DBMgr.data.strongholdLevelDB).filter(level => level.strongholdId >= current)
  const left = standing.map(({ id, blood }) => [id, Math.max(0, blood - (wounds[id] ?? 0))] as const)
  return Object.fromEntries(left.filter(([, points]) => points > 0))
}

/** Whether a level can be attacked now. */
export function isUnderSiege({ world }: Player, level: StrongholdLevel): boolean {
  const left = hitPoints(world.strongholds)
  const tier = currentTier(levelsOf(level.strongholdId), left)
  return level.strongholdId === world.strongholds.current && !isBroken(level, left) && level.priority === tier
}

/** Takes so much of a level, in the name of a player. The stronghold falls with its last level. */
export function strike(player: Player, who: Readonly<PlayerRecord>, level: StrongholdLevel, blow: number): void {
  const siege = player.editWorld('strongholds')
  const { id, strongholdId } = level
  const damage = Math.min(blow, hitPoints(siege)[id] ?? 0)
  if (damage <= 0) return
  siege.wounds[id] = (siege.wounds[id] ?? 0) + damage
  siege.damage[strongholdId] ??= {}
  const dealt = siege.damage[strongholdId]
  dealt[who.uId] = (dealt[who.uId] ?? 0) + damage
  const total = dealt[who.uId] ?? 0
  if (total >= (siege.firstInfoMap[strongholdId]?.damage ?? 0)) siege.firstInfoMap[strongholdId] = shown(who, total)
  const entry = { name: infoOf(who).baseInfo.name, cpId: id, damage }
  siege.logs[strongholdId] = [entry, ...(siege.logs[strongholdId] ?? [])].slice(0, MAX_LOGS)
  const left = hitPoints(siege)
  if (strongholdId === siege.current && levelsOf(strongholdId).every(one => isBroken(one, left))) siege.current++
}

function shown(who: Readonly<PlayerRecord>, damage: number): StrongholdFirstRecord {
  const { baseInfo, tianDaoId } = infoOf(who)
  const { name, userPic, userLv, userHeadsFrame, userHeadsFrameExt, headTitle } = baseInfo
  const { uId } = who
  const looks = { userHeadsFrame, userHeadsFrameExt, userTitle: headTitle, tianDaoId }
  return { uId, name, pic: userPic, lv: userLv, ...looks, damage }
}

/** Made-up players attack every few hours. They wear a level down and leave the last blow to a real one. */
export function raidStrongholds(player: Player): void {
  const { now, world } = player
  const { raidedUntil } = world.strongholds
  const raids = raidedUntil ? Math.floor((now - raidedUntil) / RAID_INTERVAL_MS) : 0
  if (raidedUntil && raids <= 0) return
  for (const uId of pickSome(botIds(player.sId), Math.min(raids, MAX_RAIDS_AT_ONCE))) {
    const { current } = player.world.strongholds
    const level = levelsOf(current).find(one => isUnderSiege(player, one))
    const raider = player.turn.role(uId)
    if (!level || !raider) break
    const spare = (hitPoints(player.world.strongholds)[level.id] ?? 0) - level.blood * RAID.leaves
    const blow = Math.floor(level.blood * RAID.strongest * strengthOf(uId))
    strike(player, raider, level, Math.min(Math.floor(spare), blow))
  }
  player.editWorld('strongholds').raidedUntil = raidedUntil ? raidedUntil + raids * RAID_INTERVAL_MS : now
}

/** Lets made-up players have taken the strongholds below this one, as for a player who is prepared far along. */
export function takeStrongholds(player: Player, end: number): void {
  for (const level of Object.values(DBMgr.data.strongholdLevelDB)) {
    if (level.strongholdId >= end) continue
    for (const uId of pickSome(botIds(player.sId), RAIDERS_A_LEVEL)) {
      const raider = player.turn.role(uId)
      if (raider) strike(player, raider, level, Math.ceil(level.blood / RAIDERS_A_LEVEL))
    }
  }
}
