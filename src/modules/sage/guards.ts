import { type Node, Sprite } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { RivalTeamData } from '#model/scene/RivalTeam.ts'
import type { EnemyPreview } from '#modules/embattle/EmbattleOptions.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'

// The guards of a layer, as the seat's window and the formation editor show them.

/** Each with his weapon and his further attributes. */
const guardsOf = ({ heroids = [], heroMap, weaponMap, extraAtt }: RivalTeamData) =>
  heroids.flatMap(id => {
    const hero = heroMap[id]
    return hero ? { ...hero, heroId: id, weapon: weaponMap[id], atts: extraAtt?.[id] } : []
  })

export function showGuards(row: Node, team: RivalTeamData): void {
  row.clear()
  for (const guard of guardsOf(team)) {
    const head = row.add(RoleHeadView.create())
    head.show(guard.heroId, guard.lv, guard.starLv)
    head.data = guard
    head.showTip = true
  }
}

export function previewGuards(team: RivalTeamData, name: string): EnemyPreview {
  const heroMap = Object.fromEntries(guardsOf(team).map(guard => [guard.heroId, guard]))
  return { name, heroMap, battlePower: team.battlePower ?? 0, heroids: team.heroids }
}

/** Shows a made-up team's treasure, or its empty frame. */
export function showTreasure(slot: Node, id: number | undefined): void {
  const treasure = id && id > 0 ? DBMgr.row('ActiveGubaoDB', id) : undefined
  const icon = slot.need('icon', Sprite)
  icon.node.active = treasure !== undefined
  slot.need('dk_common_yuaniconmh').active = !treasure
  if (treasure) ResMgr.loadImage(`icon/${treasure.icon}`, icon)
}
