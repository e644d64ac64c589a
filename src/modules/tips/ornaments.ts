import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { ORNAMENTS } from '#managers/tip/heroes.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { num } from '#utils/num.ts'
import { showItem } from './cards.ts'

/** Shows what all ornaments of a kind have in common. */
export function showKind(card: Node, kind: Row<'ornamentsDB'>): void {
  showItem(card, ORNAMENTS + kind.id, kind)
  for (const k of [1, 2]) {
    const [key, value] = kind.attribute[k - 1] ?? []
    const line = card.need(`attribute${k}`, Label)
    line.node.active = key !== undefined
    if (key) line.text = `${DBMgr.getLang(key)}：+${num(value) / 100}%`
  }
}

/** Shows a skill's name and its picture in the frame of its grade. */
export function showSkill(skill: Row<'ornamentsSkillDB'>, name: Label, picture: Node): void {
  name.text = skill.name
  name.node.color = SceneModel.qualityColorHeidi[skill.Grade] ?? ''
  picture.need('frame', Sprite).src = `ui/public#${SceneModel.itemIconQuality[skill.Grade]}`
  picture.need('icon', Sprite).src = `icon/${skill.icon}`
}
