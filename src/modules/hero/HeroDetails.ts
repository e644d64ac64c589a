/*
 * Draws the details of one hero in the level window: attributes, skills, and whichever button,
 * notice or cost fits his next step. show() paints the whole sheet and stores each attribute total
 * in its row; showRises() later compares the new totals with the stored ones, so it needs an
 * earlier show() for the same hero. stopRises() ends the rolling labels and sliding texts, which a
 * call of show() alone leaves running.
 */
import { ChangeNum } from '#common/ChangeNum.ts'
import { showCosts } from '#common/costs.ts'
import { showAvailable } from '#common/showAvailable.ts'
import { Component, Label, Node, RichText, Sprite, tween } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { isMainHero } from '#managers/red/heroes.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { BASIC_ATTRIBUTES } from './effects.ts'
import { jobIconOf, type Role, showPictures, skillIconOf } from './heroLooks.ts'
import * as rules from './levelRules.ts'
import { firstSkillId, skillLevelAt } from './starRules.ts'

/** The label that says by how much an attribute rose: where it starts beside its row's anchor, and how it slides. */
const RISE = { color: '#208f0d', size: 22, x: 373, y: -14, way: -40, seconds: 0.5 }
/**
 * Paired by index with BASIC_ATTRIBUTES, so both must keep the same order, and this list must not
 * be the shorter one.
 */
const ATTRIBUTE_LABELS = ['hp', 'atk', 'df', 'mf']

/** The sheet of the level window. It only draws: the window hears its taps. */
export class HeroDetails extends Component {
  private readonly rows = BASIC_ATTRIBUTES.map((attribute, n) => ({
    attribute,
    label: this.need(ATTRIBUTE_LABELS[n]!, Label),
    anchor: this.need(`sx0${n + 1}`),
    /** What the label shows, or rolls to. */
    value: 0,
  }))

  show(role: Role, hero: HeroRecord): void {
    this.need('jb', Sprite).src = jobIconOf(role)
    this.need('lb_jab', Label).text = SceneModel.occupationName[role.occupation] ?? ''
    fillRows(this.need('tags'), role.heroSymbol, (tag, words) => {
      tag.need('', Label).text = words
    })
    this.need('lv', Label).text = hero.lv
    this.need('lv1', Label).text = `/${rules.levelCap(hero)}`
    for (const row of this.rows) {
      row.value = AttMgr.myHerePanelAtt(role.id, row.attribute)
      row.label.text = row.value
    }
    this.showSkills(role, hero)
    this.showOccupationSkill(role, hero)
    this.showNextStep(hero)
  }

  private showSkills(role: Role, { lv, starLv }: HeroRecord): void {
    const skills = this.need('skills')
    showPictures(skills, {
      'skill1/mask/icon': skillIconOf(firstSkillId(role, 1)),
      'skill2/mask/icon': skillIconOf(firstSkillId(role, 2)),
    })
    skills.need('skill1/lv', Label).text = skillLevelAt(role, 1, starLv)
    const passive = skills.need('skill2')
    const isOpen = SceneModel.funOpen(Feature.PASSIVE_SKILLS, false, lv)
    const opensAt = DBMgr.data.FunctionUnlockDB[Feature.PASSIVE_SKILLS]?.parameter[0]
    passive.need('mask/icon', Sprite).grey = !isOpen
    passive.need('lvNode').active = isOpen
    passive.need('lvNode/lv', Label).text = skillLevelAt(role, 2, starLv)
    passive.need('lock').active = !isOpen
    passive.need('lock/lv', Label).text = `${opensAt}${DBMgr.getLang(1000 /* 级 */)}`
  }

  /**
   * The cell has three looks: a lock until the feature opens at his level; a plus and a red mark
   * once it is open with no skill chosen (spSkillId 0); then the icon and level of the chosen
   * skill.
   */
  showOccupationSkill(role: Role, { lv, spSkillId }: HeroRecord): void {
    const cell = this.need('skills/skill3')
    const isOpen = SceneModel.funOpen(Feature.OCCUPATION_SKILLS, false, lv)
    const isChosen = isOpen && spSkillId > 0
    const shown = {
      lock: !isOpen,
      dk_yxxq_jia: isOpen && !isChosen,
      red: isOpen && !isChosen,
      icon: isChosen,
      lvNode: isChosen,
      culture_btn_qiehuan: isChosen && !role.spOccupation.length,
    }
    for (const [name, active] of Object.entries(shown)) cell.need(name).active = active
    cell.need('talent', Sprite).grey = !isOpen
    if (!isChosen) return
    const { heroMap, occupSkillMap } = UserModel.instance
    const skill = SceneModel.occupationSkill(role.id, heroMap, occupSkillMap)
    cell.need('icon', Sprite).src = skillIconOf(skill?.skillID)
    cell.need('lvNode/lv', Label).text = skill?.skillLv ?? ''
  }

  /** The buttons and the cost of what comes next, or why nothing does. */
  private showNextStep(hero: HeroRecord): void {
    // Exactly one of cantup, full, btntp and btnup is shown. A main hero whose breakthrough is due
    // keeps btntp even while the main heroes do not yet qualify, but it is drawn as unavailable
    // and UpReallvTip appears instead of the cost.
    const isMain = isMainHero(hero.roleId)
    const canGrow = isMain && !rules.isFullyLevelled(hero)
    const isDue = canGrow && rules.isBreakthroughDue(hero)
    const mustWait = isDue && !UserModel.instance.checkMainHeroMeetUpRealmLv(hero.realmLv)
    const shown = {
      cantup: !isMain,
      full: isMain && !canGrow,
      btntp: isDue,
      btnup: canGrow && !isDue,
      UpReallvTip: mustWait,
      consume: canGrow && !mustWait,
    }
    for (const [name, active] of Object.entries(shown)) this.need(name).active = active
    showAvailable(this.need('btntp'), 'label', !mustWait)
    // The level named in the notice is the cap of the order before his: for order 3, the cap of
    // order 2. The record is copied, so the hero himself keeps his order. At order 0 there is none
    // before, and 0 is written.
    const lastCap = rules.orderCap({ ...hero, realmLv: hero.realmLv - 1 })
    this.need('UpReallvTip', RichText).text = DBMgr.getLang(2145 /* 三名主力达到…级后可… */, hero.realmLv ? lastCap : 0)
    this.showCost(hero)
  }

  showCost(hero: HeroRecord): void {
    // With a cap of 40, level 39 shows the cost of a level and level 40 that of the breakthrough.
    const cost = hero.lv < rules.orderCap(hero) ? rules.levelUpCost(hero) : rules.breakthroughCost(hero)
    showCosts(this.need('consume/layoutNd'), cost)
  }

  /** Rolls the attributes to what they are now, and says by how much they rose. */
  showRises(hero: number): void {
    this.stopRises()
    for (const row of this.rows) {
      const value = AttMgr.myHerePanelAtt(hero, row.attribute)
      const rise = this.node.add(new Node('rise'))
      // From 1000 to 1080 this reads +80. The row takes the new total only further down, so the
      // next level counts from 1080 even if the label is still rolling.
      rise.use(Label, { text: `+${value - row.value}`, size: RISE.size, bold: true })
      rise.color = RISE.color
      rise.anchorX = 0
      // Starts 373 to the right of the anchor and slides 40 to the left, ending at 333.
      rise.place(row.anchor.x + RISE.x, row.anchor.y + RISE.y)
      tween(rise)
        .by(RISE.seconds, { x: RISE.way })
        .call(() => rise.destroy())
        .start()
      row.value = value
      new ChangeNum(row.label, value, RISE.seconds)
    }
  }

  /** Ends what is still moving for the last level, or for the last hero. */
  stopRises(): void {
    for (const { label } of this.rows) ChangeNum.stop(label)
    // Found by the name that showRises() gives them, since no list of them is kept.
    for (const child of this.node.children) if (child.name === 'rise') child.destroy()
  }
}
