/*
 * Works out what a creature's skill cells show and draws them. `showSkillRow` finds the star row
 * of a creature and hands it to three cells, and a cell keeps that data, so that its redraw and
 * its tap use the same record. `skillLookOf` turns the data into level, tag and icon, and
 * `showSkill` puts these into the nodes.
 */
import { Component, Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { SkillCellData } from '#managers/tip/events.ts'
import type { Row } from '#model/db.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { showImage } from '#utils/showImage.ts'

/**
 * The numbers follow the place in the row, since `showSkillRow` passes `index + 1`: active first,
 * then halo, then passive. `Tag` has halo and passive the other way round, so the two must not be
 * mixed.
 */
export const SkillState = { ACTIVE: 1, HALO: 2, PASSIVE: 3 } as const
/** Keys of `creaturSkillTag`. */
const Tag = { ACTIVE: 1, PASSIVE: 2, HALO: 3 } as const

/** One of a creature's three skills; a tap tells about it. */
export class CreaturSkillItem extends Component {
  #skill: SkillCellData | undefined

  override onLoad(): void {
    this.node.on('touchend', this.on_item_tap, this)
  }

  showHandler(skill: SkillCellData): void {
    this.#skill = skill
    this.updateView()
  }

  updateView(): void {
    if (!this.#skill) return
    const { curCreaturStarupTb: star, state, creaturData } = this.#skill
    const look = skillLookOf(star, state, creaturData?.quality)
    // A passive at level 0, or one without a creature record, hides its cell; the other two kinds
    // of skill have no such check.
    const isUnlearned = state === SkillState.PASSIVE && (!creaturData || star.passiveSkills === 0)
    this.node.active = !!look && !isUnlearned
    if (look) showSkill(this.node, look)
  }

  on_item_tap(): void {
    const skill = this.#skill
    if (skill) TipMgr.showCreaturSkillTip(skill.curCreaturStarupTb, skill.state, skill.creaturData)
  }
}

interface SkillLook {
  level: number
  tag: number
  icon: string
}

/** `quality` only matters to the halo. */
export function skillLookOf(star: Row<'CreaturStarupDB'>, state: number, quality = 1): SkillLook | undefined {
  // Star rows share their hundreds with the kind's first row: star id 1203 gives 100 * 12 + 1 =
  // 1201.
  const kind = DBMgr.row('CreaturroleDB', 100 * Math.floor(star.id / 100) + 1)
  if (!kind) return undefined
  if (state === SkillState.ACTIVE) return { level: star.activeSkills, tag: Tag.ACTIVE, icon: kind.activeIcon }
  if (state === SkillState.PASSIVE) return { level: star.passiveSkills, tag: Tag.PASSIVE, icon: kind.passiveIcon }
  const halo = DBMgr.creaturAptitudeMap[quality]?.haloSkill ?? 0
  // The last digit of the halo skill's id serves as its level, so 43 shows level 3. A quality
  // without a row shows 0.
  return { level: halo % 10, tag: Tag.HALO, icon: kind.haloIcon }
}

/** Fills a `<SkillSlot>`. */
export function showSkill(slot: Node, { level, tag, icon }: SkillLook, prefix = 'Lv.'): void {
  showImage(slot.need('icon', Sprite), `icon/${icon}`)
  slot.need('tag', Sprite).src = `ui/Creatur#${SceneModel.creaturSkillTag[tag]}`
  slot.need('lvLbl', Label).text = `${prefix}${level}`
}

/** Draws a creature's active, halo and passive skill into a row of three cells. */
export function showSkillRow(row: Node, creaturData: CreaturRecord): void {
  const star = UserModel.instance.getCreaturStarLv(creaturData.creaturNo)
  // Stars count from 1 and the array from 0. Where no row fits, the cells stay as they were.
  const curCreaturStarupTb = DBMgr.creaturStarUpMap[creaturData.creaturGroup]?.[star - 1]
  if (!curCreaturStarupTb) return
  for (const [index, cell] of row.children.entries()) {
    cell.need('', CreaturSkillItem).showHandler({ curCreaturStarupTb, state: index + 1, creaturData })
  }
}
