import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { hasCondition, type Mission } from './dispatchRules.ts'
import { Dispatch, Wanted } from './eventKinds.ts'

const GRADES = [1650 /* 蓝品 */, 1651 /* 紫品 */, 1652 /* 橙品 */] as const
const CREATURES = [1665 /* 白泽 */, 1666 /* 毕方 */, 1667 /* 乘黄 */] as const
/** From quality 3 on. */
const QUALITIES = [1690 /* 蓝品英雄 */, 1691 /* 紫品英雄 */, 1692 /* 橙品英雄 */] as const
const FIRST_QUALITY = 3
/** Value of `way`: the text names who says the line. */
const SPOKEN = 1

const nameIn = (ids: readonly (typeof GRADES | typeof CREATURES | typeof QUALITIES)[number][], index: number) => {
  const id = ids[index]
  return id ? DBMgr.getLang(id) : ''
}

function wantedText(mission: Mission): string {
  const { dispatch, conditions, parameter } = mission
  const [kind = 0] = conditions
  const [wanted = 0] = parameter
  if (dispatch === Dispatch.CREATURE) return DBMgr.getLang(1664 /* 灵兽{0} */, nameIn(CREATURES, kind - 1))
  if (dispatch === Dispatch.TREASURE) return DBMgr.getLang(1647 /* {0}古宝 */, nameIn(GRADES, wanted - 1))
  if (!hasCondition(mission)) return DBMgr.getLang(1689 /* 任意英雄均可 */)
  if (dispatch === Dispatch.TALENT) return nameIn(QUALITIES, wanted - FIRST_QUALITY)
  const name = kind === Wanted.OCCUPATION ? SceneModel.occupationName[wanted] : SceneModel.racialTypeName(wanted)
  return DBMgr.getLang(1646 /* {0}英雄 */, name ?? '')
}

/** Whom a mission asks for, as rich text. */
export function conditionText(mission: Mission): string {
  const isOpenToAll = !hasCondition(mission) && mission.dispatch !== Dispatch.TALENT
  return isOpenToAll ? wantedText(mission) : DBMgr.getLang(1687 /* 派遣条件：… */, wantedText(mission))
}

/** Everything that is said around a mission, as one text. */
export function storyText({ id }: Mission): string {
  const lines = Object.values(DBMgr.WorldDispatchMap[id] ?? {}).flat()
  return lines.map(({ way, Name, Content }) => `${way === SPOKEN ? `${Name}：` : ''}${Content.join('')}\n`).join('')
}
