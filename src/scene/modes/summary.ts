import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import type { Num } from '#types'
import { isStanding } from '../fighter/sides.ts'
import { enemyFighters, heroNode } from '../game/fighters.ts'
import type { RoleBase } from '../RoleBase.ts'

// What the server is told about the course of a fight, and the rules that several modes judge it by.

/** Own clears of three cards, of one and of two. */
export interface ClearCounts {
  eliminateNum: number
  oneEliminateNum: number
  twoEliminateNum: number
}

export interface ChallengeEndInfo extends ClearCounts {
  damage: number
  lordNum: number
  monumentNum: number
}

/** What most result requests carry. */
export interface Outcome<Info = ChallengeEndInfo> {
  isWin: boolean
  challengeEndInfo: Info
}

/** Damage dealt and taken, and healing, of each hero and of the treasure. */
export interface FightData {
  dataList: { roleType: number; roleId: Num; damage: number; bear: number; cure: number }[]
}

const RoleType = { hero: 1, treasure: 2 } as const
/** First value of a stage's `wintype`. */
export const Goal = { survive: 1, count: 2 } as const
const FULL_TEAM = 3

export function clearCounts({ _clears }: Game): ClearCounts {
  return { eliminateNum: _clears[3] ?? 0, oneEliminateNum: _clears[1] ?? 0, twoEliminateNum: _clears[2] ?? 0 }
}

export function endInfo(game: Game): ChallengeEndInfo {
  return { damage: game._allhurt, ...clearCounts(game), lordNum: 0, monumentNum: 0 }
}

export const outcome = (game: Game, isWin: boolean): Outcome => ({ isWin, challengeEndInfo: endInfo(game) })

export function fightData(game: Game, team: 1 | 2 = 1): FightData {
  const { hurtlist, injuredlist, treatmentlist } = SceneModel
  const [heroes, treasure, damage, cure] =
    team === 1
      ? ([game._battleList, game._gubaodata, SceneModel.gubao1hurts, SceneModel.gubao1treatment] as const)
      : ([game._battleList2, game._gubaodata2, SceneModel.gubao3hurts, SceneModel.gubao3treatment] as const)
  const of = (counts: ById<number>, key: Num) => counts[key] ?? 0
  const dataList: FightData['dataList'] = heroes.map(roleId => {
    const name = `player${roleId}`
    return {
      roleType: RoleType.hero,
      roleId,
      damage: of(hurtlist, name),
      bear: of(injuredlist, name),
      cure: of(treatmentlist, name),
    }
  })
  if (treasure) {
    const { id } = treasure
    dataList.push({ roleType: RoleType.treasure, roleId: id, damage: of(damage, id), bear: 0, cure: of(cure, id) })
  }
  return { dataList }
}

/** Heroes of the first team who still stand. */
export const survivors = (game: Game): number => game._battleList.filter(id => isStanding(heroNode(game, id))).length

/** Where the goal is to hold out, the end of the countdown is a win: for the whole team (1), or for anybody. */
export function judgeSurvival(game: Game, [goal, who]: readonly number[], win: boolean): boolean {
  if (game._gametime > 0 || goal !== Goal.survive) return win
  return survivors(game) >= (who === 1 ? FULL_TEAM : 1)
}

export const bossesOnStage = (game: Game): RoleBase[] => enemyFighters(game).filter(one => one.isBoss)

export const healthLost = ({ vo }: RoleBase): number => vo.hp - Math.max(0, vo.curHp)

/** A stage's `scenebuff` entries that begin with 2 list skills. */
export function sceneBuffSkills(entries: readonly (readonly number[])[]): number[] {
  return entries.flatMap(([kind, ...skills]) => (kind === 2 ? skills : []))
}
