/*
 * Lets a developer inspect and change the fighters while the fight stands still. updateTab stores
 * their node names, and selected points into that list; the fighter getter looks the name up again
 * on each use, so the handlers reach whoever bears it now, or do nothing. Edits go straight into
 * the fighter's vo, and updateView redraws stars, effects and attributes from there. The forms for
 * effects, passives and new roles read ids from edit boxes, and showForm keeps at most one of them
 * open.
 */
import { clone, EditBox, Label, log, type Node, RichText, ScrollView, Sprite } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import { int } from '#utils/num.ts'
import { allFighters, findCaster, rebuildHero, removeFighter } from './inspection.ts'
import { PausingWindow } from './PausingWindow.ts'
import { StarBox } from './StarBox.ts'

const FORMS = ['effectPanel', 'passivePanel', 'rolePanel'] as const
/**
 * Blanks around the number and a minus sign are accepted: " -12 " passes, "1.5" and an empty text
 * don't.
 */
const WHOLE_NUMBER = /^\s*-?\d+\s*$/

/** For developers: every fighter of a test fight with his attributes and effects, and the means to change them. */
export class TestInfos extends PausingWindow {
  private readonly tabs = this.need('tabs/view/content')
  private readonly rows = this.need('attributes/view/content')
  private readonly weaponStars = new StarBox(
    this.need('weaponStar'),
    () => this.setHandler(),
    this.listHandler.bind(this),
  )
  private readonly heroStars = new StarBox(
    this.need('heroStar'),
    () => this.set1Handler(),
    this.list1Handler.bind(this),
  )
  /** The fighters' node names, by their tabs. */
  private names: string[] = []
  /**
   * An index into names. The tab with the plus sign lies one past the last name and opens a form
   * instead of being selected.
   */
  private selected = 0

  override init(): void {
    this.openOn('TESTINFOS', this.showHandler)
    this.tap('blackBg', this.hide)
    this.tap('btn_restore', this.restoreHandler)
    this.tap('btn_effect', this.effectHandler)
    this.tap('btn_remove', this.removeHandler)
    this.tap('btn_passive', this.addpHandler)
    this.tap('effectPanel/add', this.addEffHandler)
    this.tap('effectPanel/remove', this.remEffHandler)
    this.tap('passivePanel/add', this.addPsHandler)
    this.tap('rolePanel/add', this.addRoleHandler)
    for (const form of FORMS) this.tap(`${form}/blackBg`, () => this.showForm())
  }

  showHandler(): void {
    this.showForm()
    this.updateTab()
    this.updateView()
  }

  /** Found anew each time: he may have fallen or been rebuilt meanwhile. */
  private get fighter(): RoleBase | undefined {
    // Undefined when nobody bears the name any more, so callers must check. If two share a name,
    // the first one found is taken.
    return allFighters().find(({ name }) => name === this.names[this.selected])
  }

  private get hero(): RoleBase | undefined {
    // Stars apply just to fighters of this type; for others the star boxes get undefined and won't
    // unfold.
    return this.fighter?.objectType === CampEnums.PLAYER ? this.fighter : undefined
  }

  /** Shows one of the forms, or none. */
  private showForm(shown?: (typeof FORMS)[number]): void {
    // Without an argument no form matches, so all of them close.
    for (const form of FORMS) this.need(form).active = form === shown
  }

  private typed(path: string): string {
    return this.need(path, EditBox).text
  }

  private copyOf(template: string, into: Node): Node {
    const copy = into.add(clone(this.need(template)))
    copy.active = true
    return copy
  }

  updateTab(): void {
    const fighters = allFighters()
    this.weaponStars.fold()
    this.names = fighters.map(({ name }) => name)
    this.tabs.clear()
    // With two fighters the tabs get 0 and 1, and the plus sign gets 2. That equals names.length,
    // by which tabHandler knows it.
    for (const [index, text] of [...fighters.map(({ vo }) => vo.baseData.name), '+'].entries()) {
      const tab = this.copyOf('tab', this.tabs)
      tab.need('lb', Label).text = text
      this.tap(tab, () => this.tabHandler(index))
    }
    this.markTab()
  }

  private markTab(): void {
    for (const [index, tab] of this.tabs.children.entries()) {
      const chosen = index === this.selected
      tab.need('', Sprite).src = `ui/public#btn_common_sjfy${chosen ? '' : 2}`
      tab.need('lb').color = chosen ? '#ffffff' : '#524c39'
    }
  }

  tabHandler(index: number): void {
    if (index === this.names.length) this.showForm('rolePanel')
    else if (index !== this.selected) {
      this.selected = index
      this.need('attributes', ScrollView).scrollTo('top')
      this.updateView()
    }
  }

  updateView(): void {
    this.markTab()
    this.updateBox()
    this.updateBox1()
    const vo = this.fighter?.vo
    if (!vo) return
    const effects = Object.keys(vo.buffs)
    this.need('effectIds', Label).text = effects.map(id => `${id},`).join('')
    this.need('effectCount', Label).text = effects.length
    // Taken the first time a fighter is viewed, before this window edits him, and kept from then
    // on. restoreHandler goes back to these values.
    vo.cloneprewar ??= { ...vo._prewarAtt }
    const keys = Object.keys(vo._prewarAtt)
    // Reckons with two cells to a row: 7 attributes need 4 rows, and the eighth cell is hidden
    // below. Rows are added but not removed, so a fighter with fewer attributes leaves more cells
    // hidden.
    while (this.rows.children.length * 2 < keys.length) this.copyOf('row', this.rows)
    for (const [index, cell] of this.rows.children.flatMap(row => row.children).entries()) {
      const key = keys[index]
      cell.active = key !== undefined
      if (!key) continue
      cell.need('name', Label).text = AttMgr.attName[key] ?? key
      cell.need('now', Label).text = vo.attValue(key)
      // Rounds to two decimals, and the trip through Number drops trailing zeros: 1.50 reads 1.5
      // and 2.00 reads 2.
      cell.need('box', EditBox).text = String(Number(vo.prewarAtt(key).toFixed(2)))
      // Cells are reused on each redraw. An old listener left in place would write the typed value
      // to its former attribute as well.
      cell.need('box').off('editend')
      cell.need('box').on('editend', box => this.boxHandler(key, box.text))
    }
  }

  /** What is no whole number leaves the value as it was. */
  boxHandler(key: string, text: string): void {
    const { fighter } = this
    if (fighter && WHOLE_NUMBER.test(text)) {
      fighter.vo._prewarAtt[key] = int(text)
      // The current health is a value of its own, so it has to follow the attribute before
      // updateHp is called.
      if (key === 'hp') fighter.vo.curHp = int(text)
      if (key === 'hp') fighter.updateHp()
    }
    // Redraws after rejected input too, which puts the old value back into the box.
    this.updateView()
  }

  restoreHandler(): void {
    const vo = this.fighter?.vo
    if (!vo?.cloneprewar) return
    // Writes into the same object, so whatever else refers to it sees the restored values.
    Object.assign(vo._prewarAtt, vo.cloneprewar)
    this.updateView()
  }

  updateBox(): void {
    // A hero without a weapon counts as having 1 star, while a fighter who is no hero passes
    // undefined on.
    this.weaponStars.show(this.hero && (this.hero.vo.weapon?.starLv ?? 1))
  }

  setHandler(): void {
    this.weaponStars.toggle()
  }

  listHandler(stars: number): void {
    this.hero?.vo.changeWeapon(stars)
    this.updateView()
  }

  updateBox1(): void {
    this.heroStars.show(this.hero?.vo.star)
  }

  set1Handler(): void {
    this.heroStars.toggle()
  }

  list1Handler(stars: number): void {
    if (this.hero) rebuildHero(this.hero, stars)
    this.updateBox1()
  }

  effectHandler(): void {
    this.showForm('effectPanel')
  }

  /**
   * Empty parts drop out: "12,,15," gives 12 and 15.
   */
  private get typedEffects(): number[] {
    return this.typed('effectPanel/ids')
      .split(',')
      .filter(Boolean)
      .map(id => int(id))
  }

  addEffHandler(): void {
    const casterId = int(this.typed('effectPanel/caster'))
    // Without an effect id or a positive caster id the form stays open, so the input can be
    // completed.
    if (!this.typedEffects.length || casterId <= 0) return
    const caster = findCaster(casterId)
    if (!caster) {
      log.warn(`找不到施法者：${casterId}`)
      return
    }
    // Ids that the effect table doesn't know are passed over; the others are still added.
    for (const id of this.typedEffects) if (DBMgr.data.SkillEffectDB[id]) this.fighter?.addBuff(id, caster)
    this.closeForm()
  }

  remEffHandler(): void {
    const vo = this.fighter?.vo
    if (!this.typedEffects.length) return
    for (const id of this.typedEffects) {
      const effect = vo?.buffs[id]
      // Only effects that the fighter has at this moment are removed.
      if (effect) vo.removeBuff(effect)
    }
    this.closeForm()
  }

  addpHandler(): void {
    this.showForm('passivePanel')
  }

  addPsHandler(): void {
    const skill = DBMgr.data.SkillDB[int(this.typed('passivePanel/skill'))]
    // An unknown skill id adds nothing, but the form closes all the same.
    if (skill) this.fighter?.vo.addPassive(skill)
    this.closeForm()
  }

  addRoleHandler(): void {
    const [id, lv] = [int(this.typed('rolePanel/role')), int(this.typed('rolePanel/level'))]
    // An unknown role or a level of 0 or less leaves the form open.
    if (!DBMgr.data.RoleDB[id] || lv <= 0) return
    MsgMgr.emit('CREATEENEMYBYID', { id, lv, lifetime: 0, test: true })
    // Reads the fighters right after the event, so the new one gets a tab here only if he was
    // created while it was emitted.
    this.updateTab()
    this.closeForm()
  }

  private closeForm(): void {
    this.showForm()
    this.updateView()
  }

  removeHandler(): void {
    const name = this.fighter?.vo.baseData.name
    // The name is escaped, so that characters in it aren't taken for markup in the question.
    if (name) TipMgr.alert(`是否确定删除${RichText.escape(name)}`, this.whileOpen(this.removecb))
  }

  removecb(confirmed: boolean): void {
    // The fighter is looked up again after the answer, as he may be gone by then.
    if (!confirmed || !this.fighter) return
    removeFighter(this.fighter)
    // Removal shifts the positions behind him, so the choice goes back to the first tab. The names
    // must be renewed before updateView looks a fighter up by them.
    this.selected = 0
    this.updateTab()
    this.updateView()
  }
}
