/*
 * Shows one secret skill and raises it by a level. The opening event brings the skill, and
 * _refreshView draws everything from it and its learnt level. Level 0 shows the heroes needed, a
 * higher one the cost of the next level, and a full one neither cost nor button. After a
 * successful request the view is drawn again, the catalogue is told by an event and the
 * celebration opens.
 */
import { showCostSlot } from '#common/costs.ts'
import { showAvailable } from '#common/showAvailable.ts'
import { Label, RichText, ScrollView, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ownedHero } from '#managers/red/heroes.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import { jobIconOf, levelText, showPictures, skillIconOf } from '#modules/hero/heroLooks.ts'
import { skillText } from '#modules/hero/starRules.ts'
import { fillRows } from '#utils/fillRows.ts'
import { learntLevel, requestNextLevel } from './learning.ts'
import { firstLevelOf, isExclusive, type SecretSkill, secretSkillCost, topLevelOf } from './secretSkills.ts'

const REACHED_COLOR = '#4E4462'
const UNREACHED_COLOR = '#6e6e6e'
const COMMON_FRAME_OPACITY = 150

/**
 * Gives an empty text for a missing hero or one without a row, so callers need no check of their
 * own.
 */
const aliasOf = (hero: number | undefined) => DBMgr.data.RoleDB[hero ?? 0]?.alias ?? ''

/** One secret skill: what each level does, and the heroes or the items that its next level takes. */
export class HeroSkillTip extends UIBase {
  private readonly info = this.need('info')
  private readonly button = this.info.need('btn_common_yellow')

  #skill: SecretSkill | undefined

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('HEROSKILLTIP', skill => {
      this.#skill = skill
      this._refreshView(skill)
      this.tapRequest(this.button, () => this.skillbtnHandler(skill))
    })
    this.tap('dk_common_menhei80', this.hide)
    this.tap('info/pulic_btn_close', this.hide)
  }

  override flushData(): void {
    // Fresh data can arrive before the opening event has brought a skill.
    if (this.#skill) this._refreshView(this.#skill)
  }

  private _refreshView(skill: SecretSkill): void {
    const { info } = this
    const level = learntLevel(skill)
    const isFull = SceneModel.isOccupationSkillLvFull(skill.id)
    this.showHead(skill, level)
    this.showLevels(skill, level)
    info.need('dk_common_bqk').active = isFull
    info.need('condition').active = !isFull
    info.need('condition/consume').active = level > 0
    // The heroes matter only for unlocking. From level 1 on the items in "consume" take their
    // place.
    for (const name of ['heros', 'descLbl']) info.need(`condition/${name}`).active = !level
    this.button.active = !isFull
    this.button.need('lb_btn', Label).text = level ? DBMgr.getLang(1186 /* 升级 */) : DBMgr.getLang(1185 /* 激活 */)
    showAvailable(this.button, 'lb_btn', level > 0)
    // At the top there is no next level whose heroes or cost could be shown.
    if (isFull) return
    if (!level) this.showNeededHeroes(skill.unlockHero)
    else
      fillRows(info.need('condition/consume'), secretSkillCost(skill, level), (slot, cost) =>
        showCostSlot(slot, ...cost),
      )
  }

  private showHead(skill: SecretSkill, level: number): void {
    const { info } = this
    const exclusive = isExclusive(skill)
    const users = `${SceneModel.occupationName[skill.occupation]}${DBMgr.getLang(1193 /* 通用 */)}`
    showPictures(info, { 'tb/job': jobIconOf(skill), 'tb/skillicon': skillIconOf(firstLevelOf(skill)) })
    info.need('lab_name', Label).text = skill.name
    info.need('tb/lb_1', Label).text = levelText(level || 1)
    info.need('tb/lb_2', Label).text = exclusive ? '专属秘技' : users
    // Filled for a common skill too, but the loop below hides it there.
    info.need('tb/lb_3', Label).text = aliasOf(skill.unlockHero[0])
    for (const name of ['tb/lb_3', 'dk_yxmj_name2']) info.need(name).active = exclusive
    const frame = info.need('dk_yxmj_zhiyexianding', Sprite)
    frame.src = `ui/HeroList#dk_yxmj_zhiyexianding${exclusive ? 2 : ''}`
    frame.node.opacity = exclusive ? 255 : COMMON_FRAME_OPACITY
  }

  private showLevels(skill: SecretSkill, reached: number): void {
    // Levels count from 1 and the index from 0: a top level of 3 gives the texts of levels 1, 2
    // and 3.
    const texts = Array.from({ length: topLevelOf(skill) }, (_, n) => skillText(firstLevelOf(skill), n + 1))
    fillRows(this.info.need('scrollview/view/content'), texts, (line, words, n) => {
      // Tags are cut out so that their colours don't override the grey of the line: "<b>5%</b>"
      // becomes "5%" before the note is added.
      const locked = `${words.replace(/<[^>]*>/g, '')}(${DBMgr.getLang(1263 /* 未解锁 */)})`
      line.need('', RichText).text = n < reached ? words : locked
      line.color = n < reached ? REACHED_COLOR : UNREACHED_COLOR
      line.need('lv', Label).text = levelText(n + 1)
    })
  }

  private showNeededHeroes(heroes: readonly number[]): void {
    fillRows(this.info.need('condition/heros'), heroes, (cell, hero) => {
      cell.need('lock').active = !ownedHero(hero)
      const head = cell.need('head')
      // A head that is already in the cell is used again, or each refresh would add another on
      // top.
      const known = head.children.find(child => child instanceof RoleHeadView)
      const view = known ?? head.add(RoleHeadView.create())
      view.show(hero)
      // The view is drawn repeatedly, so the handler of an earlier filling goes before the new one
      // comes.
      cell.off('touchend')
      this.tap(cell, () => TipMgr.heroTip(hero))
    })
    // Each hero counts as one of one: an owned one reads "(1/1)", a missing one "(0/1)".
    const counts = heroes.map(hero => `${aliasOf(hero)} (${ownedHero(hero) ? 1 : 0}/1)`)
    this.info.need('condition/descLbl', Label).text = `${DBMgr.getLang(1016 /* 解锁需要拥有： */)}${counts.join('、')}`
  }

  private skillbtnHandler(skill: SecretSkill): void {
    const level = learntLevel(skill)
    // Unlocking isn't requested from here; at level 0 the button only explains what is needed.
    if (!level) TipMgr.langTip(1187 /* 集齐所需英雄后即可解… */)
    else if (TipMgr.checkItems(secretSkillCost(skill, level)))
      requestNextLevel(skill, () => {
        // Only the drawing needs the window. The event and the celebration follow even if it is
        // gone when the reply comes.
        if (this.valid) {
          this._refreshView(skill)
          if (SceneModel.isOccupationSkillLvFull(skill.id)) this.info.need('scrollview', ScrollView).scrollTo('top')
        }
        // HeroSkill hears this and fills its list again with the new level.
        MsgMgr.emit('HEROSKILLBTNHANDLE')
        UIMgr.dispatch(UIEnums.HEROSKILLUPTIP, 'HEROSKILLUPTIP', skill)
      })
  }
}
