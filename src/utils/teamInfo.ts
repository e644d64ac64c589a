import { type Node, Sprite } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, CreaturRecord, TeamRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import type { Num } from '#types'
import { heroStar } from './stars.ts'

type Heroes = ById<{ roleId: Num; lv: Num; starLv: Num }>
type Team = Pick<TeamRecord, 'teamHeroIdList'> & { gubaoId?: Num }
type Creature = Pick<CreaturRecord, 'creaturNo' | 'quality'>

/** Draws a team into its row: the heroes' heads, the treasure's place and the creature's. Without heroes it is hidden. */
export function updateTeaminfo(row: Node, heroes?: Heroes, team?: Team, creature?: Creature, stars?: number): void {
  const treasure = draw(row, heroes, team, creature, stars)
  if (treasure === undefined) return
  row.need('daoju1/suo').active = !treasure
  const starRow = row.find('daoju1/stars')
  if (starRow) starRow.active = treasure
}

/** The same where the treasure's place has no lock of its own. */
export function updateTeaminfo2(row: Node, heroes?: Heroes, team?: Team, creature?: Creature, stars?: number): void {
  draw(row, heroes, team, creature, stars)
}

/** Answers whether the team has a treasure; nothing where there is no team. */
function draw(row: Node, heroes?: Heroes, team?: Team, creature?: Creature, stars?: number): boolean | undefined {
  const nobody = row.find('yincang')
  if (nobody) nobody.active = !heroes || !team
  if (!heroes || !team) return undefined

  const heads = row.need('content')
  heads.clear()
  for (const id of team.teamHeroIdList.split(',')) {
    const hero = heroes[id]
    if (hero) heads.add(RoleHeadView.create()).show(hero.roleId, hero.lv, hero.starLv)
  }

  const treasure = Number(team.gubaoId) > 0 ? DBMgr.row('ActiveGubaoDB', team.gubaoId ?? 0) : undefined
  const icon = row.need('daoju1/icon', Sprite)
  icon.node.active = treasure !== undefined
  if (treasure) ResMgr.loadImage(`icon/${treasure.icon}`, icon)
  const starRow = row.find('daoju1/stars')
  if (treasure && starRow && stars !== undefined) heroStar(starRow, stars)

  const slot = row.need('daoju2')
  for (const part of ['head', 'quality']) slot.need(part).active = creature !== undefined
  if (creature) updateCreatur(slot, creature)
  return treasure !== undefined
}

/** Draws a creature's head on the frame of its quality: a round one, or in another `style` a square one. */
export function updateCreatur(slot: Node, { creaturNo, quality }: Creature, style = 1): void {
  const row = DBMgr.data.CreaturroleDB[creaturNo]
  if (!row) return
  const frames = style === 1 ? SceneModel.itemIconQuality2 : SceneModel.itemIconQuality
  ResMgr.loadSpriteFrame('ui/public', frames[quality] ?? '', slot.need('quality', Sprite))
  ResMgr.loadImage(`icon/${row.head}`, slot.need(style === 1 ? 'head/icon' : 'icon', Sprite))
}
