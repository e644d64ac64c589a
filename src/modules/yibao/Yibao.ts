/*
 * Draws a hero's artifact with its stars, attributes, skills and recast lines, reading them anew
 * from the weapon and its star row at each refresh. Events limit the work: YIBAOUPDATE redraws the
 * page, YIBAOUPDATEREFIT the lines, and YIBAOQIANGHUAUPDATE the attributes and badges. Three
 * buttons open the windows for levels, stars and recasting; those for levels and recasting check
 * beforehand whether there is anything to do there.
 */
import { Label, type Node, RichText, Skeleton, Sprite, stopTweens, tween } from '#engine'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { HeroPage } from '#modules/hero/frame/HeroPage.ts'
import { playVoice, showBigFigure, showLargeStars, skillIconOf } from '#modules/hero/heroLooks.ts'
import { Global } from '#src/Global.ts'
import { fillRows } from '#utils/fillRows.ts'
import { showPageLine } from './affixes.ts'
import { attributeName, attributesOf, LINES, lineOf, showArtifact, showBadge, weaponOf } from './artifact.ts'
import { levelCost, starRowOf } from './rules.ts'

const BOB = { height: 10, seconds: 1 }
/** A skill's cell: its head is all of a locked one; an open one has its description and a foot below. */
const SKILL_CELL = { top: 10, head: 70, foot: 10 }

/** The page of a hero's artifact. It shows what that gives, and leads to the three windows that work on it. */
export class Yibao extends HeroPage {
  protected readonly tab = GrowthTab.ARTIFACT
  protected override _fullScreen = true
  private readonly circle = this.need('fazhen')
  private readonly infos = this.need('rightpanel/infos')
  private readonly skills = this.infos.need('skills/view/content')

  private get weapon() {
    return weaponOf(this.role.id)
  }

  /**
   * Undefined when there is no row for this star, so its readers fall back to an empty name,
   * locked skills and no lines.
   */
  private get starRow() {
    return starRowOf(this.role.id, this.weapon.starLv)
  }

  override init(): void {
    super.init()
    this.swipeOn(this.circle)
    this.hear('YIBAOUPDATE', () => this.hasHero && this.updateView())
    this.hear('YIBAOUPDATEREFIT', () => this.hasHero && this.showLines())
    this.hear('YIBAOQIANGHUAUPDATE', this.levelChanged)
    this.tap('btns/btnQh', this.openEnhance)
    this.tap('btns/btnJc', () => UIMgr.dispatch(UIEnums.YIBAOJINGCU, 'YIBAOJINGCU', this.role))
    this.tap('btns/btnCz', this.openRecast)
    for (const [slot, cell] of this.skills.children.entries()) {
      // The skill is looked up at the tap, so the cell follows whichever hero is shown by then; a
      // slot without a skill passes 0.
      this.tap(cell, () => TipMgr.showSkillTip(this.allSkills[slot] ?? 0))
    }
  }

  protected override partsWithHero(): Node[] {
    return [...super.partsWithHero(), this.circle, this.need('btns')]
  }

  protected override showHandler(): void {
    // a hero without an artifact stays the chosen one of the other pages, until the player picks another here
    const { panelheroid } = SceneModel
    super.showHandler()
    SceneModel.panelheroid = panelheroid
    if (this.hasHero && !this.isJump) playVoice(this.role)
    const picture = this.circle.need('float/img')
    // The page can be shown again while the old tween still runs. It is stopped and the picture
    // put back to 0, or two tweens would pull at the same y.
    stopTweens(picture)
    picture.y = 0
    // One round takes two seconds: up to 10 in the first, back to 0 in the second.
    tween(picture)
      .repeat(bob => bob.to(BOB.seconds, { y: BOB.height }, 'sineInOut').to(BOB.seconds, { y: 0 }, 'sineInOut'))
      .start()
  }

  override hide(): void {
    Global.platform?.stopHeroSound()
    super.hide()
  }

  protected updateInfo(): void {
    const { circle, role, weapon } = this
    showBigFigure(circle.need('hero', Skeleton), role)
    showArtifact(circle.need('float/img/icon'), role.id, weapon.starLv)
    circle.need('name', Label).text = this.starRow?.name ?? ''
    showLargeStars(circle.need('stars'), weapon.starLv)
    this.showLines()
    this.showAttributes()
    this.showSkills()
  }

  private levelChanged(): void {
    if (!this.hasHero) return
    // A level changes neither picture, stars, skills nor lines, so those are left as they are.
    this.showAttributes()
    this.registerRed()
  }

  private showAttributes(): void {
    this.infos.need('lv', Label).text = this.weapon.lv
    fillRows(this.infos.need('atts'), attributesOf(this.weapon), (row, [key, value]) => {
      AttMgr.setAttIcon(key, row.need('icon', Sprite))
      row.need('name', Label).text = attributeName(key)
      row.need('value', Label).text = value
    })
  }

  /** The last star has them all. */
  private get allSkills(): readonly number[] {
    // Stars count from 0 here: with six entries in weaponID the row of star 5 is read.
    return starRowOf(this.role.id, this.role.weaponID.length - 1)?.SkillID ?? []
  }

  /**
   * Stacks the cells by hand, since an open one is as tall as its text. With a description 40
   * high, the first cell takes 70 + 40 + 10 = 120 and stands at y -10; a locked one after it
   * stands at -130 and takes 70, which makes the content 190 high.
   */
  private showSkills(): void {
    const { top, head, foot } = SKILL_CELL
    let height = 0
    fillRows(this.skills, this.allSkills, (cell, id, slot) => {
      const skill = DBMgr.row('SkillDB', id)
      // Compared slot by slot with the list of the present star: a missing entry or a 0 there
      // means locked.
      const isOpen = (this.starRow?.SkillID[slot] ?? 0) > 0
      const description = cell.need('des', RichText)
      cell.need('mask/icon', Sprite).src = skillIconOf(id)
      cell.need('name', Label).text = skill?.skillName ?? ''
      cell.need('lock').active = !isOpen
      cell.need('lock/lb', Label).text =
        `${DBMgr.weaponSkillOpen(this.role.id, slot + 1)}${DBMgr.getLang(1126 /* 星解锁 */)}`
      // Must be set before the height is read below, because the line and the cell are placed by
      // it.
      description.text = isOpen ? (skill?.skillDes ?? '') : ''
      cell.need('line').active = isOpen
      cell.need('line').y = -description.node.height - head
      cell.y = -height - top
      cell.height = isOpen ? head + description.node.height + foot : head
      height += cell.height
    })
    this.skills.height = height
  }

  private showLines(): void {
    const { id } = this.role
    for (const number of LINES) {
      const line = number <= (this.starRow?.refitAttributeRows ?? 0) ? lineOf(id, number) : undefined
      this.infos.need(`citiao${number}`).active = line !== undefined
      this.infos.need(`lock${number}`).active = !line
      if (line) showPageLine(this.infos.need(`citiao${number}`), line)
      else this.infos.need(`lock${number}/lb`, Label).text = `${DBMgr.weaponAttsOpen(id, number)}星解锁重铸属性`
    }
  }

  protected override updateRed(): void {
    const { id } = this.role
    const canRefine = RedMgr.isRed(RedMgr.YIBAOJC, id)
    showBadge(this.need('btns/btnQh'), RedMgr.isRed(RedMgr.YIBAOQH, id), id)
    showBadge(this.need('btns/btnJc'), canRefine, id)
    showBadge(this.need('btns/btnjs'), canRefine, id)
    super.updateRed()
  }

  private openEnhance(): void {
    if (levelCost(this.weapon)) UIMgr.dispatch(UIEnums.YIBAOQIANGHUA, 'YIBAOQIANGHUA', this.role)
    else TipMgr.langTip(1129 /* 神兵已达到最高等级 */)
  }

  private openRecast(): void {
    // Zero rows and a missing star row both lead to the tip.
    if (this.starRow?.refitAttributeRows) UIMgr.dispatch(UIEnums.YIBAOCHONGZHU, 'YIBAOCHONGZHU', this.role)
    else TipMgr.langTip(1131 /* 神兵精粹出重铸属性后… */)
  }
}
