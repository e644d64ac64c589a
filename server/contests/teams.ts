import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ArenaRival } from '#modules/arena/messages.ts'
import { Counter, infoOf, type Player, type PlayerRecord, pay, profileOf, rivalTeam } from '#server/kit.ts'

type Role = Readonly<PlayerRecord>

/** The types of the arena's two teams, which the config names. */
export function arenaTeamTypes(): { attack: number; defence: number } {
  const [, attack = 0, defence = 0] = DBMgr.setting('LINEUP_ID').split('|').map(Number)
  return { attack, defence }
}

export const teamPower = (role: Role, type: number): number => rivalTeam(role, type).fightValue

/** Whether a role has stored all of these teams. */
export const hasTeams = (role: Role, types: readonly number[]): boolean =>
  types.every(type => infoOf(role).teamMap[type]?.teamHeroIdList)

/** The power of the stored ones among the three defence teams of a role. */
export const seriesDefence = (role: Role): number =>
  TeamEnumMulti.pvpMultiDef.reduce((sum, type) => sum + (hasTeams(role, [type]) ? teamPower(role, type) : 0), 0)

/** How the contests name a real player. */
export function rivalProfile(role: Role) {
  const { uId, userName, userPic, userLv, userHeadsFrame, userHeadsFrameExt, tianDaoId } = profileOf(role)
  return {
    ...{ rivalId: uId, uId, rivalName: userName, rivalPic: String(userPic), rivalLv: userLv },
    ...{ userHeadsFrame, userHeadsFrameExt, tianDaoId },
  } satisfies Partial<ArenaRival>
}

/** The attempts of a day, of which the first ones are free and the others take a ticket each. */
export class Attempts {
  readonly #free: Counter
  readonly #perDay: () => number
  readonly #ticket: () => number

  constructor(name: string, perDay: () => number, ticket: () => number) {
    this.#free = new Counter(name, 'day')
    this.#perDay = perDay
    this.#ticket = ticket
  }

  freeUsed(player: Player): number {
    return this.#free.used(player)
  }

  freeLeft(player: Player): number {
    return this.#free.left(player, this.#perDay())
  }

  /** Takes one, or refuses the request. */
  take(player: Player): void {
    if (this.freeLeft(player) > 0) this.#free.use(player)
    else pay(player, [[this.#ticket(), 1]])
  }

  isLeft(player: Player): boolean {
    return this.freeLeft(player) > 0 || (player.info.itemNumMap[this.#ticket()] ?? 0) > 0
  }
}
