/*
 * Shows a hero's head, values, skills and artifact, and opens further tips for the skills that are
 * tapped. `meet` turns the message into one known form and keeps it in `hero`, which all later
 * steps read; `start` then fills the window from it. The occupation skill is the one part drawn
 * again while the window is open, when `OCCUPATIONSKILLCHANGE` comes. Drawing and tapping both
 * distinguish the player's own heroes from others, whose data come with the message.
 */
import { Label, type Node, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { HeroInfo } from '#managers/tip/events.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { firstSkillId, type SkillSlot } from '#modules/hero/starRules.ts'
import { tellSkill } from '#modules/hero/tellSkill.ts'
import type { Num } from '#types'
import { num, sameId } from '#utils/num.ts'
import { RoleHeadView } from '../HeroView/RoleHeadView.ts'
import { Dialog } from './Dialog.ts'
import * as info from './heroInfo.ts'

declare module '#types' {
  interface Events {
    /** One of the player's heroes has another occupation skill. */
    OCCUPATIONSKILLCHANGE: [hero: HeroRecord]
  }
}

/** The skills that open with a hero's level, by their place. */
const features = { 2: Feature.PASSIVE_SKILLS, 3: Feature.OCCUPATION_SKILLS } as const

/** The skills of a hero without an artifact stand in the middle of their column. */
const CENTERED_SKILLS_POSITION = -85

/** Tells about a hero: his owner's, another player's, or one that the game made up. */
export class HeroInfoTip extends Dialog {
  /**
   * Stands in until `meet` has run.
   */
  private hero: info.Known = { roleId: 0 }

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('HEROINFOTIP', this.meet)
    // The hero sent along is ignored: `showSpecial` draws the one this window is about.
    this.hear('OCCUPATIONSKILLCHANGE', this.showSpecial)
    this.tap('bg', this.hide)
    this.tap('info/pulic_btn_close', this.hide)
    this.tap('info/dk_dymj_ckxq', () => UIMgr.show(UIEnums.XIAOCHUTIP))
    this.tap('info/skill1/skill1', () => this.tellSkill(1))
    this.tap('info/skill1/skill2', () => this.tellSkill(2))
    this.tap('info/skill1/skill3', this.tellSpecial)
  }

  private meet(hero: HeroInfo): void {
    this.hero = info.known(hero)
    // A role that the table doesn't have never opens the window.
    if (DBMgr.row('RoleDB', this.hero.roleId)) this.show()
  }

  /**
   * Meant for a single run on the prefab's nodes: another would add a second head and, without an
   * artifact, move the skills down again.
   */
  override start(): void {
    const { roleId, lv, starLv } = this.hero
    const role = DBMgr.row('RoleDB', roleId)
    if (!role) return
    const head = this.need('info').add(new RoleHeadView())
    head.place(-185, 235)
    head.scale = 1.25
    head.show(roleId, lv, starLv)
    this.need('info/name', Label).text = role.alias
    for (const [k, tag] of this.need('info/txs').children.entries()) {
      // A role with two symbols shows the first two tags and hides the others.
      tag.active = k < role.heroSymbol.length
      tag.need('lb', Label).text = role.heroSymbol[k] ?? ''
    }
    const { hp, atk, physicsDef, magicDef } = info.panel(this.hero)
    for (const [label, value] of Object.entries({ life: hp, att: atk, pDef: physicsDef, mDef: magicDef })) {
      this.need(`info/lb_${label}`, Label).text = value
    }
    const [card, passive] = info.skillLevels(this.hero)
    this.showSkill(1, role.activeSkillLvGroupId[0], card)
    this.showSkill(2, role.passiveSkillLvGroupId[0], passive)
    this.showSpecial()
    this.showArtifact()
  }

  private slot(place: number): Node {
    return this.need(`info/skill1/skill${place}`)
  }

  private showSkill(place: 1 | 2, skill: Num = 0, lv: Num): void {
    const slot = this.slot(place)
    const row = DBMgr.row('SkillDB', skill)
    const icon = slot.need('mask/icon', Sprite)
    icon.src = `icon/${row?.skillIcon}`
    slot.need('name', Label).text = row?.skillName ?? ''
    // Only the second place has a lock here; `lock` draws it and at the same time answers whether
    // the icon keeps its colors.
    if (place === 2) Tool.changeGray(icon, !this.lock(place))
    slot.need(place === 1 ? 'lv' : 'lvNode/lv', Label).text = lv
  }

  /** Shows the lock of a skill that is not open yet, with the level that opens it; answers whether it is. */
  private lock(place: 2 | 3): boolean {
    const slot = this.slot(place)
    const feature = features[place]
    const open = info.isOpen(feature, this.hero)
    slot.need('lock').active = !open
    slot.need('lvNode').active = open
    // The level is read from the unlock table, so the label follows the rule of the feature.
    const [level] = DBMgr.data.FunctionUnlockDB[feature]?.parameter ?? []
    slot.need('lock/lv', Label).text = `${level ?? ''}${DBMgr.getLang(1000 /* 级 */)}`
    return open
  }

  /** The skill that he has from his occupation. */
  private showSpecial(): void {
    const slot = this.slot(3)
    // For a foreign hero `lock` isn't called, as the player's own progress says nothing about him.
    // That is why the lock is hidden by hand below.
    const open = info.isForeign(this.hero) || this.lock(3)
    if (open) slot.need('lock').active = false
    Tool.changeGray(slot.need('talent', Sprite), !open)
    const skill = open ? info.specialSkill(this.hero) : undefined
    // Three states: closed shows neither plus nor icon, open without a skill shows the plus, and
    // open with one shows icon, name and level.
    slot.need('dk_yxxq_jia').active = open && !skill
    slot.need('icon').active = skill !== undefined
    slot.need('lvNode').active = skill !== undefined
    slot.need('name', Label).text = skill?.skillName ?? ''
    if (!skill) return
    slot.need('icon', Sprite).src = `icon/${skill.skillIcon}`
    slot.need('lvNode/lv', Label).text = skill.skillLv
  }

  private showArtifact(): void {
    const skills = info.artifactSkills(this.hero)
    this.need('info/shenbin').active = skills.length > 0
    // Relative to the prefab's place, not a fixed position.
    if (!skills.length) this.need('info/skill1').y += CENTERED_SKILLS_POSITION
    // Goes through the slots rather than the skills, so that a slot left over gets id 0 and is
    // hidden.
    for (const [k, slot] of this.need('info/shenbin/skill2').children.entries()) {
      const { id = 0, open = false } = skills[k] ?? {}
      slot.active = id > 0
      const row = slot.active ? DBMgr.row('SkillDB', id) : undefined
      if (!row) continue
      slot.need('mask/icon', Sprite).src = `icon/${row.skillIcon}`
      // This node covers the icon of an artifact skill that isn't open yet; a tap still tells
      // about it.
      slot.need('mask/dk_common_tipsnk1').active = !open
      slot.need('name', Label).text = row.skillName
      slot.on('touchend', () => TipMgr.showSkillTip(id))
    }
  }

  private tellSkill(slot: SkillSlot): void {
    const { roleId, starLv } = this.hero
    const role = DBMgr.row('RoleDB', roleId)
    // Without a first skill in this slot there is nothing to tell, and the tap does nothing.
    if (role && firstSkillId(role, slot)) tellSkill(role, slot, num(starLv), num(starLv))
  }

  private tellSpecial(): void {
    const { hero } = this
    if (!info.isOpen(Feature.OCCUPATION_SKILLS, hero)) return
    const { roleId, nodeId, uId, spSkillId = 0, spSkillLv = 1 } = hero
    // A hero with a `nodeId` or another owner is told from his own record. The level counts only
    // with a `nodeId`: level 3 is told as 3 there, but as 1 for another player's hero.
    if (nodeId || !sameId(uId, UserModel.instance.uId)) {
      if (num(spSkillId)) TipMgr.occupationTip(roleId, spSkillId, nodeId ? spSkillLv : 1)
      return
    }
    // For the player's own hero the current maps are asked instead of `hero`, so a skill changed
    // while the window is open is told correctly. Without one, the tip for fitting a skill opens.
    const { heroMap, occupSkillMap } = UserModel.instance
    const skill = occupSkillMap[heroMap[roleId]?.spSkillId ?? 0]
    if (skill) TipMgr.occupationTip(roleId, skill.id, skill.lv, true)
    else TipMgr.occupationFitoutTip(roleId)
  }
}
