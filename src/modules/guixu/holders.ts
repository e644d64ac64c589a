import type { Node } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { HeroInfo } from '#managers/tip/events.ts'
import type { EnemyPreview } from '#modules/embattle/EmbattleOptions.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import type { Num } from '#types'
import { GuixuModel } from './GuixuModel.ts'
import { StoreyType } from './StoreyType.ts'

// Who holds a floor of any tower: monsters, or a made-up team.

export interface HeldFloor {
  type: number
  RobotID: Num
  MonsterinFormation: number[][]
  BattlePower: number
}

type Robot = Omit<HeroInfo, 'nodeId' | 'roleId'> & { heroId: number; roleId: number; lv: number; starLv: number }

/** The heroes of a made-up team in their order, each with his weapon and his further attributes. */
function robotsOf(team: Num): Robot[] {
  const { heroids = [], heroMap = {}, weaponMap = {}, extraAtt = {} } = GuixuModel.formatRobotData(team) ?? {}
  return heroids.flatMap(id => {
    const hero = heroMap[id]
    return hero ? { ...hero, heroId: id, weapon: weaponMap[id], atts: extraAtt[id] } : []
  })
}

/** The enemies as the formation editor shows them. */
export function previewHolders(floor: HeldFloor, name: string): EnemyPreview {
  const { type, RobotID, MonsterinFormation, BattlePower: battlePower } = floor
  if (type !== StoreyType.ROBOTS) return { name, heroMap: structuredClone(MonsterinFormation), battlePower }
  const robots = robotsOf(RobotID)
  const heroMap = Object.fromEntries(robots.map(robot => [robot.heroId, robot]))
  return { name, heroMap, battlePower, heroids: robots.map(({ heroId }) => heroId) }
}

/** Fills a row with their heads; a tap on one tells about him. */
export function showHolders(row: Node, { type, RobotID, MonsterinFormation }: HeldFloor): void {
  row.clear()
  const add = (id: Num, lv: Num, stars: Num, data?: Robot) => {
    const head = row.add(RoleHeadView.create())
    head.show(id, lv, stars)
    head.data = data
    head.showTip = true
  }
  if (type === StoreyType.ROBOTS) {
    for (const robot of robotsOf(RobotID)) add(robot.heroId, robot.lv, robot.starLv, robot)
    return
  }
  const isHero = (id: Num) => DBMgr.data.RoleDB[id]?.objectType === CampEnums.PLAYER
  for (const [id = 0, lv = 0] of MonsterinFormation) add(id, lv, isHero(id) ? 1 : 0)
}
