/*
 * Draws one skill of an occupation for a given hero and offers what fits its state: equip it, or
 * learn which heroes unlock it. The handlers are set once on load and read the skill at the moment
 * of the tap, so they follow whatever was shown last.
 */
import { Component, Label, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'

type Skill = Row<'OccupationSkillsDB'>

/** One of the skills that a hero can take. */
export class OccupationSkillItem extends Component {
  /** Hears that the player wants it for the hero. */
  take: ((skill: Skill) => void) | undefined
  private hero = 0
  private skill: Skill | undefined
  private lv = 1

  override onLoad(): void {
    const tap = (name: string, run: (skill: Skill) => void) =>
      this.need(name).on('touchend', () => this.skill && run(this.skill))
    tap('icon', ({ id }) => TipMgr.occupationTip(this.hero, id, this.lv))
    tap('equip', skill => this.take?.(skill))
    tap('locked', ({ unlockHero }) => {
      const names = unlockHero.map(hero => DBMgr.data.RoleDB[hero]?.alias ?? '')
      TipMgr.showTip(DBMgr.getLang(1183 /* 专属英雄： */) + names.join('、'))
    })
  }

  show(hero: number, skill: Skill): void {
    const { info, occupSkillMap } = UserModel.instance
    const owned = occupSkillMap[skill.id]
    const lv = owned?.lv ?? 1
    Object.assign(this, { hero, skill, lv })
    // Level 1 takes the first skillID, higher ones come from levelupskillID, which starts at level
    // 2: level 5 reads index 3.
    const row = DBMgr.row('SkillDB', (lv > 1 ? skill.levelupskillID[lv - 2] : skill.skillID[0]) ?? 0)
    this.need('icon', Sprite).src = `icon/${row?.skillIcon}`
    this.need('name', Label).text = row?.skillName ?? ''
    this.need('lv', Label).text = `${DBMgr.getLang(1001 /* 等级 */)}：${lv}`
    // Just one of the three marks is on: worn goes first, then equip for an owned skill, otherwise
    // locked.
    const worn = info.heroMap[hero]?.spSkillId === skill.id
    this.need('worn').active = worn
    this.need('equip').active = !worn && owned !== undefined
    this.need('equip/red').active = RedMgr.heroSkill3Red(RedMgr.HEROUP, hero)
    this.need('locked').active = !worn && !owned
  }
}
