import { ItemEnums } from '#enums/ItemEnums.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { addDays } from '#model/scene/days.ts'
import { int } from '#utils/num.ts'
import { catchUp } from './calendar.ts'
import { toSeconds } from './clock.ts'
import { allHeroIds, giveHero, setHeroLevel, setMainHeroes } from './heroes.ts'
import { countOf, grant, isCounted, setCount } from './items.ts'
import type { Player } from './Player.ts'
import { owned, row, whole } from './read.ts'
import { ensure } from './refusal.ts'
import { Condition } from './unlock.ts'

/** A grown player has something left to do everywhere: levels to gain, checkpoints to pass, heroes to find. */
const GROWN = { day: 15, level: 45, heroLevel: 45, checkpointsLeft: 2, heroesLeft: 2 } as const
const GROWN_BAG = { mainCurrency: 5_000_000, currency: 20_000, other: 200 } as const
const MAIN_CURRENCIES: readonly number[] = [ItemEnums.HEROEXP, ItemEnums.EXPDAN, ItemEnums.COIN, ItemEnums.GOLD]

/** Makes a player what a test, a sample case or a game master asks for. Refuses ids that the tables lack. */
export function prepare(player: Player, setup: PlayerSetup): void {
  if (setup.grown) grow(player, setup.day)
  const { info } = player
  const { day, level, checkpoint, storey, heroes = [], team, heroLevel, stars = {}, items = {} } = setup
  if (day !== undefined) {
    info.openServerTime = toSeconds(addDays(player.now, 1 - day))
    catchUp(player)
  }
  if (level !== undefined) Object.assign(info.baseInfo, { userLv: row('LeaderLvUpDB', level).id, userExp: 0 })
  if (checkpoint !== undefined) {
    info.mainLineInfoResult.maxCheckpointId = checkpoint && row('ThreadCheckpointsDB', checkpoint).id
    info.globalMaxCheckpointId = Math.max(info.globalMaxCheckpointId, checkpoint)
    passSideStories(player, setup.guides ? checkpoint : Number.POSITIVE_INFINITY)
  }
  if (storey !== undefined) info.maxStorey = storey && row('GuixuChapterDB', storey).id
  for (const id of [...heroes, ...(team ?? [])]) {
    ensure(allHeroIds().includes(id), `没有英雄${id}`)
    if (!info.heroMap[id]) giveHero(info, id)
  }
  if (team) setMainHeroes(info, team)
  if (heroLevel !== undefined) setHeroLevel(info, heroLevel)
  for (const [id, starLv] of Object.entries(stars)) {
    owned(info.heroMap, id).starLv = whole(starLv, row('RoleDB', id).InitialStar, DBMgr.getRoleStarMax(id))
  }
  for (const [id, count] of Object.entries(items)) {
    ensure(DBMgr.data.itemsDB[id], `没有道具${id}`)
    if (isCounted(player, id)) setCount(player, id, count)
    else grant(player, [[id, count]])
  }
}

/** An unclaimed side story holds a player in its chapter, so those before a checkpoint count as claimed. */
function passSideStories({ info }: Player, before: number): void {
  const stories = Object.values(DBMgr.data.BranchLineDB).filter(({ feederRewards }) => feederRewards)
  info.blList = stories.filter(({ parameters }) => int(parameters) < before).map(({ ID }) => ID)
}

/** The most that any feature's unlocking wants of a kind of condition, as far as it can be reached. */
function mostWanted(kind: number, limit = Number.POSITIVE_INFINITY): number {
  const rows = Object.values(DBMgr.data.FunctionUnlockDB)
  const wanted = rows.map(({ condition, parameter }) => parameter[condition.indexOf(kind)] ?? 0)
  return Math.max(0, ...wanted.filter(value => value <= limit))
}

function grow(player: Player, day = Math.max(GROWN.day, mostWanted(Condition.SERVER_DAY))): void {
  const { info, turn } = player
  const heroes = allHeroIds().slice(0, -GROWN.heroesLeft)
  const lastOnes = DBMgr.checkpointIds.slice(-1 - GROWN.checkpointsLeft)
  const checkpoint = lastOnes.find(id => id >= mostWanted(Condition.CHECKPOINT, lastOnes.at(-1))) ?? lastOnes.at(-1)
  prepare(player, { day, level: GROWN.level, checkpoint, heroes, heroLevel: GROWN.heroLevel })
  for (const hero of Object.values(info.heroMap)) {
    hero.starLv = Math.max(hero.starLv, Math.ceil(DBMgr.getRoleStarMax(hero.roleId) / 2))
  }
  for (const { id, type } of Object.values(DBMgr.data.itemsDB)) {
    const plenty = type === ItemTypeEnums.CURRENCY ? GROWN_BAG.currency : GROWN_BAG.other
    const wanted = MAIN_CURRENCIES.includes(id) ? GROWN_BAG.mainCurrency : plenty
    if (isCounted(player, id)) setCount(player, id, Math.max(countOf(player, id), wanted))
  }
  for (const feature of turn.features) feature.grow?.(player, turn)
}

/** Grants one of each item of a kind, but for the last few: for features that add theirs to a grown player. */
export function grantKind(player: Player, type: number, leftOut = 0): void {
  const items = Object.values(DBMgr.data.itemsDB).filter(item => item.type === type)
  grant(
    player,
    items.slice(0, items.length - leftOut).map(({ id }) => [id, 1]),
  )
}
