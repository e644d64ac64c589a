import { smallIconOf } from '#common/costs.ts'
import { Label, type Node, Skeleton, Sprite, stopTweens, type TouchInfo, tween } from '#engine'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { RedDotKey } from '#managers/RedDotKeys.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { isMainHero } from '#managers/red/heroes.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import * as looks from '../heroLooks.ts'
import { requestMainHero } from '../mainHeroes.ts'
import { HeroPage } from './HeroPage.ts'
import { showWeaponButton } from './weaponButton.ts'

/** From how far aside a new hero slides in, and in how many seconds. */
const SLIDE = { distance: 275, seconds: 0.3 }

/**
 * A growth window that shows its hero in person: figures, name, stars and power, the buttons beside him and the
 * currency bar. Its prefab is a `<GrowthWindow>`; a window says its `tab` and draws its panel in `updateInfo`.
 */
export abstract class GrowthFrame extends HeroPage {
  /** The items of the currency bar, as many as the prefab has places. */
  protected readonly currencies: readonly number[] = [ItemEnums.EXPDAN, ItemEnums.UPDAN, ItemEnums.COIN]
  protected readonly infos = this.need('rightpanel/infos')
  protected readonly heroContent = this.need('lefthero/heroContent')
  private readonly figure = this.heroContent.need('hero', Skeleton)
  private readonly weaponButton = this.need('FuncBtns/btn_weapon')
  /** The power that the window shows. */
  protected fight = 0
  /** How far aside the figure that is being loaded begins its slide. */
  #slideFrom: number | undefined

  override init(): void {
    super.init()
    this.swipeOn(this.heroContent)
    this.heroContent.on('touchmove', this.heroMoveHandler, this)
    this.tap('FuncBtns/btnBiography', this.onBiography)
    this.tap('FuncBtns/btnchange', this.changeMainHeroHandler)
    this.tap(this.weaponButton, this.onWeapon)
    const adders = [this.add0Handler, this.add1Handler, this.add2Handler, this.add3Handler]
    for (const [place, item] of this.currencies.entries()) {
      this.need(`huobi/icon${place}`, Sprite).src = smallIconOf(item)
      this.tap(`huobi/add${place}`, adders[place]!)
    }
    this.hear('HIDE', () => this.hasHero && this.windowAboveClosed())
    this.hear('OCCUPATIONSKILLCHANGE', this.changeOccSkillHandler)
  }

  /** Heroes who lack such a skill are given one while their windows are open. */
  protected changeOccSkillHandler(): void {
    if (this.hasHero) this.updateFight(false)
  }

  /** The player may have got items there. */
  protected windowAboveClosed(): void {
    this.updateHoubi()
  }

  protected override autoUI(): void {
    super.autoUI()
    this.need('huobi').x += edgeShift()
    this.need('FuncBtns').x += edgeShift()
  }

  protected override partsWithHero(): Node[] {
    return [...super.partsWithHero(), ...['lefthero', 'FuncBtns', 'huobi'].map(name => this.need(name))]
  }

  protected override showHandler(): void {
    super.showHandler()
    if (this.hasHero) this.updateHoubi()
  }

  /** The figures stay as they are: they would begin their animations anew. */
  override flushData(): void {
    super.flushData()
    if (!this.hasHero) return
    this.updateHoubi()
    this.updateStars()
    this.updateFight(false)
    this.refreshWeaponBtn()
  }

  protected override updateView(): void {
    const isMain = isMainHero(this.role.id)
    this.need('rightpanel/main').active = isMain
    this.need('FuncBtns/btnchange').active = isMain
    this.updateImg()
    super.updateView()
  }

  // The hero in person

  protected updateImg(): void {
    const { role, figure } = this
    const { x, y } = looks.bigFigurePlace(role)
    stopTweens(figure.node)
    figure.node.place(x, y)
    figure.node.scale = looks.bigFigureScale(role)
    figure.node.opacity = this.#slideFrom === undefined ? 255 : 0
    looks.showBigFigure(figure, role, () => this.#slideIn(x))
    looks.showSmallFigure(this.heroContent.need('smallHero/hero', Skeleton), role)
    looks.showPictures(this.need('lefthero'), {
      heroname: looks.nameImageOf(role),
      dk_common_heronamefang: looks.nameFrameOf(role),
    })
    this.need('lefthero/name', Label).text = role.name
    this.updateStars()
    this.updateFight(false)
    if (this.isVoiceDue) looks.playVoice(role)
    this.refreshWeaponBtn()
  }

  #slideIn(x: number): void {
    if (this.#slideFrom === undefined) return
    this.figure.node.x = x + this.#slideFrom
    this.#slideFrom = undefined
    tween(this.figure.node).to(SLIDE.seconds, { x, opacity: 255 }, 'sineOut').start()
  }

  protected updateStars(): void {
    looks.showLargeStars(this.need('lefthero/stars'), this.hero.starLv)
  }

  protected updateFight(showRise = true): void {
    const before = this.fight
    this.fight = AttMgr.myHeroFight(this.role.id)
    if (showRise) AttMgr.showSubFight(before, this.fight)
    this.need('lefthero/lb_fight', Label).text = this.fight
  }

  protected heroMoveHandler({ dx }: TouchInfo): void {
    this.figure.node.x += dx
  }

  protected override heroEndHandler(touch: TouchInfo): boolean {
    const swiped = super.heroEndHandler(touch)
    if (!swiped && this.hasHero) this.figure.node.x = looks.bigFigurePlace(this.role).x
    return swiped
  }

  protected override heroChange(direction: number): void {
    this.#slideFrom = direction > 0 ? -SLIDE.distance : SLIDE.distance
    super.heroChange(direction)
  }

  // The buttons beside him

  protected refreshWeaponBtn(): void {
    showWeaponButton(this.weaponButton, this.role)
  }

  protected onWeapon(): void {
    this.goToTab(GrowthTab.ARTIFACT)
  }

  protected onBiography(): void {
    if (DBMgr.data.BiographyDB[this.role.id]) TipMgr.heroBiography(this.role.id)
    else TipMgr.langTip(2065 /* 这位英雄的传记尚未写… */)
  }

  protected changeMainHeroHandler(): void {
    UIMgr.dispatch(UIEnums.SETMAINHERO, 'SETMAINHERO', this.whileOpen(this.setMainHero))
  }

  /** The chosen hero takes the place of the one on show. */
  protected setMainHero(chosen: number): void {
    const redraw = this.whileOpen(() => {
      const cameFrom = this.heroList.findIndex(({ id }) => id === chosen)
      this.listHeroes()
      // a filter may leave him out, and then another hero comes to this place, or none
      if (!this.heroList.length) return this.showHandler()
      this.select(this.index)
      this.heroChange(this.index - cameFrom)
    })
    requestMainHero(chosen, this.role.id, () => {
      AttMgr.updateFight(false)
      redraw()
    })
  }

  protected override badges(): [key: RedDotKey, node: Node][] {
    return [...super.badges(), [RedMgr.YIBAOTAB, this.weaponButton.need('red')]]
  }

  /** Whether the artifact's tab has its badge. */
  protected isWeaponRed(): boolean {
    return RedMgr.isRed(RedMgr.YIBAOTAB, this.role.id)
  }

  protected override updateRed(): void {
    this.tabButton(GrowthTab.ARTIFACT).need('red').active = this.isWeaponRed()
    super.updateRed()
  }

  // The currency bar

  protected readonly add0Handler = () => this.#showSource(0)
  protected readonly add1Handler = () => this.#showSource(1)
  protected readonly add2Handler = () => this.#showSource(2)
  protected readonly add3Handler = () => this.#showSource(3)

  #showSource(place: number): void {
    TipMgr.getItem(this.currencies[place] ?? 0)
  }

  protected updateHoubi(): void {
    for (const [place, item] of this.currencies.entries()) {
      this.need(`huobi/lb_${place}`, Label).text = UserModel.instance.getItemNumFormat(item)
    }
  }
}
