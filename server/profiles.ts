import { AttMgr } from '#managers/AttMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { current } from '#model/user/current.ts'
import { copyOf } from './json.ts'
import { infoOf, type Player, type PlayerRecord } from './Player.ts'

declare module './types.ts' {
  interface Notes {
    /** The hero album, which raises every hero's attributes. */
    atlasMap?: typeof SceneModel.atlas
  }
}

type Role = Readonly<PlayerRecord>

/** So many heroes make up a player's power. */
const STRONGEST_HEROES = 3
const RANKS_SHOWN = 50

/** Every ranking asks for them, and a frozen record never changes. */
const knownPowers = new WeakMap<Role, number>()

/**
 * By player: his last power, and the members of his data from which it was added up, as they were. Open tasks ask for it
 * at every request, and few requests change any of them.
 */
const lastPowers = new Map<number, { names: ReadonlySet<string>; data: string; power: number }>()

/**
 * Runs rules of the client that read the player's data from `UserModel`, such as attributes, for any role. They see
 * a copy of its login snapshot and its album, and nothing else that the client keeps. `namesRead` gets the members of
 * `loginAdditionInfo` that they have looked at.
 */
export function asPlayer<T>(role: Role, read: () => T, namesRead?: Set<string>): T {
  // In a test the client runs in this process too, and gets its own player back.
  const { login } = current
  const { atlas } = SceneModel
  const copy = copyOf(role.replies[10001])
  current.login = namesRead ? { ...copy, loginAdditionInfo: recordReads(copy.loginAdditionInfo, namesRead) } : copy
  SceneModel.atlas = role.notes.atlasMap ?? {}
  try {
    return read()
  } finally {
    current.login = login
    SceneModel.atlas = atlas
  }
}

function recordReads<T extends object>(target: T, names: Set<string>): T {
  return new Proxy(target, {
    get(members, name) {
      names.add(String(name))
      return Reflect.get(members, name)
    },
  })
}

/** The combat power of a role's strongest heroes, or of those that are named, as its own client shows it. */
export function powerOf(role: Role, heroes?: readonly number[]): number {
  const names = new Set(['heroMap'])
  const ofHeroes = (ids: readonly (number | string)[]) =>
    asPlayer(role, () => ids.map(id => AttMgr.myHeroFight(id)), names)
  const sum = (powers: number[]) => powers.reduce((total, power) => total + power, 0)
  if (heroes) return sum(ofHeroes(heroes))
  const all = () => ofHeroes(Object.keys(infoOf(role).heroMap)).sort((one, other) => other - one)
  const addUp = () => sum(all().slice(0, STRONGEST_HEROES))
  if (Object.isFrozen(role)) {
    const power = knownPowers.get(role) ?? addUp()
    knownPowers.set(role, power)
    return power
  }
  const last = lastPowers.get(role.uId)
  if (last && last.data === dataOf(role, last.names)) return last.power
  const power = addUp()
  lastPowers.set(role.uId, { names, data: dataOf(role, names), power })
  return power
}

function dataOf(role: Role, names: ReadonlySet<string>): string {
  const members = Object.entries(infoOf(role)).filter(([name]) => names.has(name))
  return JSON.stringify([members, role.notes.atlasMap])
}

/** The heroes of a saved team; the main heroes where the role has none of this type. */
export function teamHeroes(role: Role, teamType: number): number[] {
  const { teamMap, mainHeroList = [] } = infoOf(role)
  const saved = teamMap[teamType]?.teamHeroIdList
  return saved ? saved.split(',').map(Number) : [...mainHeroList]
}

/** How a role appears in the lists of others. Messages have two sets of names for this, and it holds both. */
export function profileOf(role: Role) {
  const { baseInfo, tianDaoId } = infoOf(role)
  const { name, userPic, userLv, userHeadsFrame, userHeadsFrameExt, headTitle, headModel } = baseInfo
  const power = powerOf(role)
  return {
    id: role.uId,
    name,
    pic: userPic,
    lv: userLv,
    fightValue: power,

    uId: role.uId,
    userName: name,
    userPic,
    userLv,
    fightingValue: power,

    sId: role.sId,
    tianDaoId,
    userHeadsFrame,
    userHeadsFrameExt,
    userTitle: headTitle,
    userModel: Number(headModel),
  }
}

/**
 * The real and made-up players of a game server by a score, the highest first; who has none is not ranked. The list
 * holds the ranks from `first` to `last`, and `userRank` is 0 for a player without a score.
 */
export function ranking(player: Player, scoreOf: (role: Role) => number, first = 1, last = RANKS_SHOWN) {
  const ranked = player.turn
    .roles(player.sId)
    .map(role => ({ role, score: Math.floor(scoreOf(role)) }))
    .filter(({ score }) => score > 0)
    .sort((one, other) => other.score - one.score)
    .map((entry, index) => ({ ...entry, rank: index + 1 }))
  const own = ranked.find(({ role }) => role.uId === player.uId)
  return {
    rankList: ranked
      .filter(({ rank }) => rank >= first && rank <= last)
      .map(({ role, rank, score }) => ({ ...profileOf(role), rank, value1: score })),
    userRank: own?.rank ?? 0,
    userValue1: own?.score ?? 0,
  }
}
