/*
 * Fills the star-up popup from a hero record that already holds the new star count, then hands the
 * animated part to a StarUpSequence. The old state is worked out by asking the rules for one star
 * fewer, so no earlier record is needed. The sequence reports its end through a callback that
 * swaps the skip hint for the closing hint. A background tap reads that sequence's state and the
 * hint's visibility to decide what it does.
 */
import { Label, RichText, Skeleton, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { ownGains } from '#managers/att/gains.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { HeroSound } from './effects.ts'
import { nameFrameOf, nameImageOf, type Role, showBigFigure, showPictures, skillIconOf } from './heroLooks.ts'
import { StarUpSequence } from './StarUpSequence.ts'
import * as stars from './starRules.ts'
import { tellSkill } from './tellSkill.ts'

/** Celebrates a new star. One tap offers to skip the show, the next one does, and one after its end closes. */
export class HeroStarUpTip extends UIBase {
  protected override undisturbed = true
  private readonly hint = this.need('going')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROSTARUPTIP', this.showHandler)
  }

  private showHandler(hero: HeroRecord): boolean {
    const role = DBMgr.row('RoleDB', hero.roleId)
    if (!role) return false
    for (const slot of stars.SKILL_SLOTS) this.showSkill(role, slot, hero.starLv)
    // The column "att" takes the values before the star and "natt" those after it: a hero who now
    // has 5 stars is measured with 4 and with 5.
    this.showValues(hero, 'att', hero.starLv - 1)
    this.showValues(hero, 'natt', hero.starLv)
    this.need('names/di/name', Label).text = role.name
    showPictures(this.need('names'), { quality: nameFrameOf(role), heroname: nameImageOf(role) })
    showBigFigure(this.need('img', Skeleton), role)
    // This callback runs both after a full show and after a skip, so the skip hint disappears in
    // either case.
    const sequence = new StarUpSequence(this.node, role, hero.starLv, () => {
      this.hint.active = false
      this.need('closeHint').active = true
    })
    this.tap('bg', () => this.bgHandler(sequence))
    sequence.play()
    MsgMgr.emit('SOUND', HeroSound.STAR_UP)
    return true
  }

  private showSkill(role: Role, slot: stars.SkillSlot, starLv: number): void {
    const cell = this.need(`atts/skills/skill${slot}`)
    const id = stars.firstSkillId(role, slot)
    const level = stars.skillLevelAt(role, slot, starLv)
    // A skill appears only if this star raised its level; a skill that stays at level 2 is filled
    // in but hidden.
    cell.active = level > stars.skillLevelAt(role, slot, starLv - 1)
    cell.need('mask/icon', Sprite).src = skillIconOf(id)
    cell.need('lvNode/lv', Label).text = level
    cell.need('name', Label).text = DBMgr.data.SkillDB[id]?.skillName ?? ''
    cell.need('desc/view/content/text', RichText).text = stars.skillText(id, level).replace('\n', '')
    this.tap(cell, () => this.skillHandler(role, slot, starLv))
  }

  /** Power, health and attack with so many stars, in the labels of one column. */
  private showValues(hero: HeroRecord, column: string, starLv: number): void {
    const { roleId, lv, realmLv } = hero
    // The later keys override the spread ones, so atlas, race level and sage points count as
    // nothing in both columns. Put before the spread, they would be overwritten by the player's
    // own gains.
    const gains = { ...ownGains(roleId), atlas: {}, raceLv: 0, sagePoint: 0 }
    // The order is tied to the label names: in the column "natt", power goes to natt1, health to
    // natt2 and attack to natt3.
    const values = [
      AttMgr.heroFight(roleId, starLv, lv, realmLv, gains, hero),
      AttMgr.heroBaseAtt('hp', roleId, starLv, lv, realmLv),
      AttMgr.heroBaseAtt('atk', roleId, starLv, lv, realmLv),
    ]
    for (const [n, value] of values.entries()) this.need(`atts/atts/${column}${n + 1}`, Label).text = value
  }

  private bgHandler(sequence: StarUpSequence): void {
    // The end is tested first, because a finished show must close whatever the hint says.
    // Otherwise a visible hint means that the first tap has already happened.
    if (sequence.hasEnded) this.hide()
    else if (this.hint.active) sequence.skip()
    else {
      this.hint.active = true
      this.hint.need('lb_1', Label).text = DBMgr.getLang(2074 /* 再次点击跳过 */)
    }
  }

  private skillHandler(role: Role, slot: stars.SkillSlot, starLv: number): void {
    // Without a further star that raises the skill, the tip gets an empty extra line.
    const next = stars.nextSkillStar(role, slot, starLv)
    const extra = next === undefined ? '' : DBMgr.getLang(1125 /* 英雄达到…星后提升 */, next)
    tellSkill(role, slot, starLv, extra)
  }

  override hide(): void {
    MsgMgr.emit('HEROSTARUP')
    super.hide()
  }
}
