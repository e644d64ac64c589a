/*
 * Draws a hero's details from his row in RoleDB rather than from the player's own record, so it
 * also works for heroes the player lacks. Opening it fills the portrait, the skills up to the top
 * star, the occupation skill and the artifact, each in its own method. The fragment bar and the
 * atlas button are optional, and only they depend on what the player owns or leads to. Skill cells
 * get their tap handlers as they are filled.
 */
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events, Num } from '#types'
import { int } from '#utils/num.ts'
import { fragmentProgress } from './fragments.ts'
import * as looks from './heroLooks.ts'
import { firstSkillId, SKILL_SLOTS, skillLevelAt } from './starRules.ts'

declare module '#types' {
  interface Events {
    /** Asks the atlas for a hero's next level in it. */
    HEROATLASJUMP: [hero: number]
  }
}

const BAR_WIDTH = 368
/**
 * Numbers in the names of the tag nodes; the words themselves are counted from 0, so tag1 shows
 * heroSymbol[0].
 */
const TAGS = [1, 2, 3]

/** Tells about any hero, as he will be with all his stars. */
export class HeroTip extends UIBase {
  protected override layer: string = Layer.MAIN

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROTIP', this.showHero)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showHero({ id, skillId, isShowBottom }: Events['HEROTIP'][0]): boolean {
    const role = DBMgr.row('RoleDB', id)
    if (!role) return false
    this.showWho(role)
    // The level of slot 1 at the hero's last star stands for each of the slots below, both in the
    // label and in the tip.
    const topLevel = skillLevelAt(role, 1, role.maxStar)
    for (const slot of SKILL_SLOTS) {
      const cell = this.need(`skills/skill${slot}`)
      this.showSkill(cell, firstSkillId(role, slot), topLevel, role.id)
      cell.need('lv', Label).text = topLevel
    }
    // The hero's own first special occupation wins; the caller's skillId counts only if he has
    // none.
    this.showOccupationSkill(role, role.spOccupation[0] ?? skillId)
    this.showArtifact(role)
    this.need('suipian').active = Boolean(isShowBottom)
    this.need('btn_gubao_gbjc').active = Boolean(isShowBottom)
    // The taps of the bottom part are bound in there, so they are set up only when that part is
    // shown.
    if (isShowBottom) this.showFragments(role)
    return true
  }

  private showWho(role: looks.Role): void {
    looks.showBigFigure(this.need('hero/hero', Skeleton), role)
    looks.showPictures(this.node, {
      zhiye: looks.jobIconOf(role),
      zhongzu: looks.raceBadgeOf(role),
      dk_common_heroname: looks.nameFrameOf(role),
      heroname: looks.nameImageOf(role),
    })
    this.need('lb_4', Label).text = role.name
    this.need('zhiye/lb_1', Label).text = SceneModel.occupationName[role.occupation] ?? ''
    this.need('zhongzu/lb_1', Label).text = SceneModel.racialTypeName(role.racialType) ?? ''
    for (const n of TAGS) {
      const words = role.heroSymbol[n - 1]
      // With two words in heroSymbol, the third tag is hidden and its label emptied.
      this.need(`tag${n}`).active = words !== undefined
      this.need(`tag${n}/lb`, Label).text = words ?? ''
    }
  }

  /**
   * Shared by the hero's skills and the artifact's. Artifact skills pass no hero, so their tip is
   * opened without one.
   */
  private showSkill(cell: Node, skill: Num, level: number, hero?: Num): void {
    cell.need('mask/icon', Sprite).src = looks.skillIconOf(skill)
    this.tap(cell, () => TipMgr.showSkillTip(skill, level, '', hero))
  }

  private showOccupationSkill(role: looks.Role, id: Num | undefined): void {
    const cell = this.need('skills/skill3')
    const skill = DBMgr.data.OccupationSkillsDB[int(id)]
    // The cell is switched in both directions, since an earlier hero may have left it hidden or
    // shown.
    cell.active = skill !== undefined
    if (!skill) return
    // The number of level-up entries serves as the top level: three entries give level 3.
    const level = skill.levelupskillID.length
    cell.need('mask/icon', Sprite).src = looks.skillIconOf(skill.skillID[0])
    cell.need('notGet').active = SceneModel.isOccupationSkillLock(skill.id)
    cell.need('lvNode/lv', Label).text = level
    this.tap(cell, () => TipMgr.occupationTip(role.id, skill.id, level, false))
  }

  private showArtifact(role: looks.Role): void {
    // The last id in weaponID is the one on show; an empty list looks up row 0 instead.
    const weapon = DBMgr.data.WeaponDB[role.weaponID.at(-1) ?? 0]
    const cells = this.need('shenbin')
    cells.active = weapon !== undefined
    this.need('biaoti2').active = cells.active
    this.need('noWeapon').active = !cells.active
    // Cell n takes the weapon's skill n. With no weapon, or fewer skills than cells, the cells
    // left over are hidden. The unlock star is asked for with n + 1, as that call counts from 1.
    for (const [n, cell] of cells.children.entries()) {
      const skill = weapon?.SkillID[n]
      cell.active = Boolean(skill)
      if (!skill) continue
      this.showSkill(cell, skill, 1)
      cell.need('lb', Label).text = `${DBMgr.weaponSkillOpen(role.id, n + 1)}${DBMgr.getLang(1126 /* 星解锁 */)}`
    }
  }

  private showFragments(role: looks.Role): void {
    const { share, text } = fragmentProgress(role)
    const bar = this.need('suipian/bar')
    // The share lies between 0 and 1: 12 fragments of 48 give 0.25 and a width of 92. At 0 the bar
    // is hidden altogether.
    bar.width = BAR_WIDTH * share
    bar.active = share > 0
    this.need('suipian/lb_1', Label).text = text
    this.tap('suipian/btn_common_jia', () => TipMgr.itemWay(role.debrisItemsID))
    this.tap('btn_gubao_gbjc', () => {
      // The popup closes itself before it asks for the atlas window.
      this.hide()
      UIMgr.dispatch(UIEnums.HEROATLAS, 'HEROATLASJUMP', role.id)
    })
  }
}
