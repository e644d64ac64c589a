import { GameEnum } from '#enums/GameEnum.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { unitYield, yieldItem } from '#modules/EquipCompose/rules.ts'
import type { DrawnHero } from '#modules/summon/messages.ts'
import { type PoolHero, poolHeroes } from '#modules/summon/rules.ts'
import type { Num } from '#types'
import { pick } from './chance.ts'
import { legendsById, tellWorld } from './chats.ts'
import { serverDay } from './clock.ts'
import { grant, share } from './items.ts'
import type { Player } from './Player.ts'
import { Goal, progress } from './progress.ts'
import { row } from './read.ts'

// What the hero summon and the classic summon have in common.

const POINTS_PER_PULL = 10
/** The settings by which a player wants essence for a spare hero, by quality. */
const ESSENCE_SETTINGS: Readonly<Record<number, string>> = {
  [GameEnum.RoleQualityEnum.blue]: 'blue',
  [GameEnum.RoleQualityEnum.purple]: 'purple',
}

export function poolOf(player: Player, dropId: Num): PoolHero[] {
  return poolHeroes(dropId, { day: serverDay(player), openedAt: player.info.openServerTime })
}

export const legendaryPool = (player: Player) => poolOf(player, DBMgr.setting('CALL_ORANGE'))

export const pickHero = (heroes: readonly PoolHero[]) => pick(heroes, ({ weight }) => weight)

/** The heroes of one of a pool's tiers, drawn by the chances that the preview shows. */
export function rollTier(player: Player, { role, racialType }: Row<'CallDB'>): PoolHero[] {
  const isOfRace = ({ hero }: PoolHero) => !racialType || row('RoleDB', hero).racialType === racialType
  const tiers = role.map(([drop = 0]) => ({ drop, heroes: poolOf(player, drop).filter(isOfRace) }))
  return pick(tiers, ({ drop, heroes }) => (heroes.length ? row('CallDesDB', drop).probability1 : 0)).heroes
}

/** Gives a pulled hero. One whose stars are full becomes, where the player wants that, what his fragments are worth. */
export function giveDrawn(player: Player, { card, hero }: PoolHero, settings = player.info.selfSetting ?? {}): void {
  const { heroMap } = player.info
  const { quality, debrisItemsID, debrisReturnNum } = row('RoleDB', hero)
  const isSpare = (heroMap[hero]?.starLv ?? 0) >= DBMgr.getRoleStarMax(hero)
  if (isSpare && settings[ESSENCE_SETTINGS[quality] ?? '']) {
    const essence = debrisReturnNum * unitYield('fragments', row('itemsDB', debrisItemsID))
    const { rewardMap } = grant(player, [[yieldItem('fragments'), essence]])
    share(player, 'addHeroRetList', { roleId: hero, additemNumMap: rewardMap })
  } else grant(player, [[card, 1]])
}

export function countPulls(player: Player, pulls: number): void {
  player.info.callTotalNum += pulls
  player.info.callIntegral += pulls * POINTS_PER_PULL
  progress(player, Goal.SUMMON, pulls)
  tellLegends(player)
}

/** Uses up a free pull, if the player has one. */
export function takeFreePull({ info }: Player): boolean {
  if (info.freeRecallNum <= 0) return false
  info.freeRecallNum--
  return true
}

/** Tells everybody of the legends among the heroes of this request. */
export function tellLegends(player: Player): void {
  const rIdList = legendsById(drawnHeroes(player).map(({ roleId }) => roleId))
  if (rIdList.length) tellWorld(player, ChatNews.HEROES, { rIdList })
}

/** The heroes of this request, in the order of their drawing. */
export const drawnHeroes = ({ shareResult }: Player): DrawnHero[] => shareResult.addHeroRetList ?? []
