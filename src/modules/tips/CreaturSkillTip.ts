/*
 * Fills a card with one skill of a creature, chosen by `state`. `skillOf` turns the three kinds,
 * whose data lie in different tables, into one `Skill`, so `showSkill` can write the card without
 * knowing the kind. If it finds no data, the window isn't shown.
 */
import { Label, RichText, Sprite } from '#engine'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SkillCellData } from '#managers/tip/events.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { layoutCard } from './cards.ts'
import { Dialog } from './Dialog.ts'

/** Tells about one of a creature's three skills. */
export class CreaturSkillTip extends Dialog {
  protected override layer = Layer.POP
  private readonly card = this.need('info')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('CREATURSKILLTIP', this.showSkill, true)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showSkill(asked: SkillCellData): void {
    const skill = skillOf(asked)
    if (!skill) return
    const { card } = this
    card.need('head/img/icon', Sprite).src = `icon/${skill.icon}`
    card.need('head/name', Label).text = skill.name
    card.need('head/lv', Label).text = skill.lv
    card.need('head/tag', Sprite).src = `ui/Creatur#${SceneModel.creaturSkillTag[skill.tag]}`
    card.need('text', RichText).text = skill.text
    layoutCard(card, card.need('text'))
    this.show()
  }
}

interface Skill {
  /**
   * Index into `SceneModel.creaturSkillTag` for the badge; it isn't the `state` that was asked
   * for.
   */
  tag: number
  lv: string
  icon: string
  name: string
  text: string
}

/** The active skill (1), the halo (2) or the passive skill (3). The last two differ from one creature to the next. */
function skillOf({ curCreaturStarupTb: star, state, creaturData }: SkillCellData): Skill | undefined {
  // Names and icons stand in the first row of the creature's hundred: star id 1234 gives 100 * 12
  // + 1 = 1201.
  const kind = DBMgr.row('CreaturroleDB', 100 * Math.floor(star.id / 100) + 1)
  if (!kind) return undefined
  const { activeIcon, activeName, haloIcon, haloName, passiveIcon, passiveName } = kind
  if (state === 1) {
    return { tag: 1, lv: `Lv.${star.activeSkills}`, icon: activeIcon, name: activeName, text: star.activeExplan }
  }
  // The active skill needs only the star row, so it is answered before this check.
  if (!creaturData) return undefined
  if (state === 2) {
    const halo = DBMgr.creaturAptitudeMap[creaturData.quality ?? 1]?.haloSkill ?? 0
    const text = DBMgr.row('SkillDB', halo)?.skillDes ?? ''
    // The level is the last digit of the skill id: a halo 5014 shows "Lv.4".
    return { tag: 3, lv: `Lv.${halo % 10}`, icon: haloIcon, name: haloName, text }
  }
  const lv = star.passiveSkills ? `Lv.${star.passiveSkills}` : ''
  return { tag: 2, lv, icon: passiveIcon, name: passiveName, text: star.passiveExplan }
}
