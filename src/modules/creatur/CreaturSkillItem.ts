import { Component, Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { CreaturSkill } from '#managers/tip/events.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { showImage } from '#utils/showImage.ts'

const ACTIVE = 1
const HALO = 2
/** Keys of `creaturSkillTag`. */
const Tag = { ACTIVE: 1, PASSIVE: 2, HALO: 3 } as const

/** One of a creature's three skills; a tap tells about it. */
export class CreaturSkillItem extends Component {
  #skill: CreaturSkill | undefined

  override onLoad(): void {
    this.node.on('touchend', this.on_item_tap, this)
  }

  showHandler(skill: CreaturSkill): void {
    this.#skill = skill
    this.updateView()
  }

  updateView(): void {
    const look = this.#skill && lookOf(this.#skill)
    this.node.active = !!look
    if (!look) return
    showImage(this.need('icon', Sprite), `icon/${look.icon}`)
    this.need('tag', Sprite).src = `ui/Creatur#${SceneModel.creaturSkillTag[look.tag]}`
    this.need('lvLbl', Label).text = `Lv.${look.level}`
  }

  on_item_tap(): void {
    const skill = this.#skill
    if (skill) TipMgr.showCreaturSkillTip(skill.curCreaturStarupTb, skill.state, skill.creaturData)
  }
}

/** Nothing for a passive skill that the creature's star has not opened yet. */
function lookOf({ curCreaturStarupTb: star, state, creaturData }: CreaturSkill) {
  const kind = DBMgr.row('CreaturroleDB', 100 * Math.floor(star.id / 100) + 1)
  if (!kind) return undefined
  if (state === ACTIVE) return { level: star.activeSkills, tag: Tag.ACTIVE, icon: kind.activeIcon }
  if (state === HALO) {
    const halo = DBMgr.creaturAptitudeMap[creaturData?.quality ?? 1]?.haloSkill ?? 0
    return { level: halo % 10, tag: Tag.HALO, icon: kind.haloIcon }
  }
  const isOpen = creaturData && star.passiveSkills > 0
  return isOpen ? { level: star.passiveSkills, tag: Tag.PASSIVE, icon: kind.passiveIcon } : undefined
}

/** Draws a creature's active, halo and passive skill into a row of three cells. */
export function showSkillRow(row: Node, creaturData: CreaturRecord): void {
  const star = UserModel.instance.getCreaturStarLv(creaturData.creaturNo)
  const curCreaturStarupTb = DBMgr.creaturStarUpMap[creaturData.creaturGroup]?.[star - 1]
  if (!curCreaturStarupTb) return
  for (const [index, cell] of row.children.entries()) {
    cell.need('', CreaturSkillItem).showHandler({ curCreaturStarupTb, state: index + 1, creaturData })
  }
}
