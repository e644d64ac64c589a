/*
 * Opening with a hero loads the rows of his totems, and from then on the chosen totem decides
 * which half of the window shows: the overview with the summed effects, or one figure with its
 * holes. Views are redrawn from the user model, so a change there shows at the next update.
 * Lighting a hole sends a request, writes the reply into the model, and then plays an effect
 * before the figure is drawn again.
 */
import { costColor } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { SktBase } from '#common/SktBase.ts'
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { addTouchAreas, drawGraph, LIGHT_EFFECT, placeOf, scaleOf } from './graph.ts'
import { baseOf, namePictureOf, pictureOf, showTotemButton } from './looks.ts'
import {
  type Hole,
  holesOf,
  isBig,
  type LitHoles,
  litOf,
  missingFor,
  SPECIAL_EFFECT,
  sumEffects,
  type TotemRow,
} from './rules.ts'

declare module '#types' {
  interface Events {
    TOTEM: [hero: Row<'RoleDB'>]
  }
}

/** The items of the header, by their labels. */
const RESOURCES = { lb_txt02: 7, lb_txt01: 101 }
const EFFECT_ROWS = 7
const COST_COLORS = { enough: '#046909', short: '#ff0000' }

/** A hero's three totems: first all of them with what they give, then one of them, whose holes the player lights. */
export class Totem extends UIBase {
  private readonly allFigures = this.need('tuteng/tutengxianshi3')
  private readonly summary = this.need('rightkuang/xianshi3')
  private readonly figure = this.need('tuteng/tutengxianshi1')
  private readonly detail = this.need('rightkuang/xianshi1')
  #hero = 0
  #totems: TotemRow[] = []
  /** None in the overview. */
  #totem: TotemRow | undefined
  /**
   * Index into `holesOf(#totem)`. The same number picks the hole's coordinates and stands in the
   * name of its touch area.
   */
  #holeIndex = 0

  /**
   * Read anew at each use, because `light` replaces the hero's entry instead of changing it. A
   * hero without an entry has no lit holes.
   */
  private get lit(): LitHoles {
    return UserModel.instance.heroTotemsUpMap[this.#hero] ?? {}
  }

  private get hole(): Hole | undefined {
    return this.#totem && holesOf(this.#totem)[this.#holeIndex]
  }

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('TOTEM', this.showHandler)
    this.tap('title/btn_pulic_houtui', this.hide)
    this.tapRequest(this.detail.need('btn_tt_jihuo'), this.light)
    placeTitle(this.need('title'))
    // The shift is added to the current position, so running this twice would move the parts
    // twice.
    for (const name of ['ziyuan', 'rightkuang']) this.need(name).x += edgeShift()
  }

  private showHandler({ id, totemsId = [] }: Row<'RoleDB'>): void {
    this.#hero = id
    // Ids without a row drop out here, so the numbers in the node names below count the totems
    // that remain.
    this.#totems = totemsId.flatMap(totem => DBMgr.row('TotemsDB', totem) ?? [])
    for (const [n, totem] of this.#totems.entries()) {
      const k = n + 1
      const ways = [
        this.allFigures.need(`bg${k}`),
        this.summary.need(`btn${k}/btn_up_tt_xuanze`),
        this.detail.need(`btn${k}/bg`),
      ]
      for (const way of ways) this.tap(way, () => this.chooseTotem(totem))
    }
    this.updateView()
  }

  private chooseTotem(totem: TotemRow): void {
    this.#totem = totem
    // Preselects the first unlit hole: with holes 0 and 1 lit it is 2. When all are lit,
    // `findIndex` gives -1 and the first hole is taken.
    this.#holeIndex = Math.max(
      0,
      holesOf(totem).findIndex(({ ID }) => !this.lit[ID]),
    )
    this.updateView()
  }

  override flushData(): void {
    this.updateView()
  }

  private updateView(): void {
    for (const [label, item] of Object.entries(RESOURCES)) {
      this.need(`ziyuan/${label}`, Label).text = UserModel.instance.getItemNum(item)
    }
    this.allFigures.active = this.summary.active = !this.#totem
    this.figure.active = this.detail.active = this.#totem !== undefined
    if (this.#totem) this.showDetail(this.#totem)
    else this.showOverview()
  }

  private showOverview(): void {
    const { allFigures, summary, lit } = this
    for (const [n, totem] of this.#totems.entries()) {
      const k = n + 1
      const { length } = litOf(totem, lit)
      const picture = allFigures.need(`img${k}`)
      allFigures.need(`lv${k}`, Label).text = length
      allFigures.need(`name${k}`, Sprite).src = namePictureOf(totem)
      picture.need('', Sprite).src = pictureOf(totem, length > 0)
      // `drawGraph` only adds nodes, so without clearing, each update would pile another figure on
      // the last.
      picture.clear()
      if (length) drawGraph(picture, totem, lit)
      showTotemButton(summary.need(`btn${k}`), totem, length)
    }
    const effects = sumEffects(this.#totems, lit)
    summary.need('none').active = !effects.length
    for (let row = 1; row <= EFFECT_ROWS; row++) {
      // Rows beyond the last effect are emptied by these defaults. With two effects, rows 3 to 7
      // get an empty picture and text, which removes what an earlier update wrote.
      const { key = '', words = '', sum } = effects[row - 1] ?? {}
      summary.need(`sx${row}`, Sprite).src = key && `ui/public#${key}`
      // The special effect brings its own words; the others show the attribute's name and the sum
      // over all totems.
      summary.need(`att${row}`, Label).text = !key || key === SPECIAL_EFFECT ? words : `${AttMgr.attName[key]}  +${sum}`
    }
  }

  private showDetail(chosen: TotemRow): void {
    for (const [n, totem] of this.#totems.entries()) {
      const button = this.detail.need(`btn${n + 1}`)
      showTotemButton(button, totem, litOf(totem, this.lit).length)
      button.need('bg', Sprite).src = `ui/totem1#${totem === chosen ? 'btn_down_tt_xuanze' : 'btn_up_tt_xuanze'}`
    }
    const picture = this.figure.need('img')
    this.figure.need('base', Sprite).src = baseOf(chosen)
    picture.need('', Sprite).src = pictureOf(chosen, litOf(chosen, this.lit).length > 0)
    // This also removes the touch areas, which are therefore added again below, after the graph.
    // The selection mark hangs on the figure, not on the picture, and stays.
    picture.clear()
    drawGraph(picture, chosen, this.lit)
    // A tap changes only the selection, so the panel is refreshed without drawing the figure
    // again.
    addTouchAreas(picture, chosen, index => {
      this.#holeIndex = index
      this.showHole()
    })
    this.showHole()
  }

  private showHole(): void {
    const { detail, hole } = this
    if (!this.#totem || !hole) return
    const { x, y } = placeOf(this.#totem, this.#holeIndex)
    const isLit = hole.ID in this.lit
    // Names of the holes that must be lit first. Together with `isLit` they leave one of three
    // states: already lit, blocked with a tip that lists them, or ready with cost and button.
    const missing = missingFor(hole, this.lit).map(id => DBMgr.row('TotemsUpDB', id)?.name)
    this.figure.need('selected').place(x, y)
    this.figure.need('selected').scale = scaleOf(hole)
    detail.need('name', Label).text = `${this.#totem.name}•${hole.name}`
    detail.need('info', Label).text = hole.upgradeEffectDescribe
    detail.need('geted').active = isLit
    detail.need('tip').active = !isLit && missing.length > 0
    detail.need('tip', Label).text = `${DBMgr.getLang(1079 /* 需要先点亮： */)}${missing.join('、')}`
    detail.need('btn_tt_jihuo').active = detail.need('props').active = !isLit && !missing.length
    fillRows(detail.need('props'), hole.materialScience, (slot, [item, count]) => {
      ItemView.in(slot.need('item')).id = item
      slot.need('count/have', Label).text = UserModel.instance.getItemNumFormat(item)
      slot.need('count/have').color = costColor(item, count, COST_COLORS)
      slot.need('count/need', Label).text = `/${count}`
    })
  }

  private light(): void {
    // Kept for the reply: by then the player may have selected another hole, and the getter would
    // answer that one.
    const { hole } = this
    const heroId = this.#hero
    if (!hole || !TipMgr.checkItems(hole.materialScience)) return
    const celebrate = this.whileOpen(this.celebrate)
    Http.send(10209, { heroId, totemsUpId: hole.ID }, ({ heroTotemsUp, itemNumMap }) => {
      const user = UserModel.instance
      // Copies the hero's map with the new hole added; spreading a missing entry gives an empty
      // map, so the first hole needs no special case. The model must be current before `celebrate`
      // reads it.
      user.heroTotemsUpMap[heroId] = { ...user.heroTotemsUpMap[heroId], [heroTotemsUp.totemsUpId]: heroTotemsUp }
      user.updateItem(itemNumMap)
      celebrate(hole)
    })
  }

  /**
   * Finds the hole by identity among those of the totem on show. In another totem the index is -1,
   * and no area is called "hole-1", so the view is just updated.
   */
  private celebrate(hole: Hole): void {
    // the player may have gone on to another totem
    const area = this.#totem && this.figure.find(`img/hole${holesOf(this.#totem).indexOf(hole)}`)
    if (!area) {
      this.updateView()
      return
    }
    // Only the panel is refreshed now. A full update would clear the picture and with it the
    // effect that is about to play, so that waits until the effect has completed.
    this.showHole()
    const effect = area.add(SktBase.create(LIGHT_EFFECT, false, 'dianliang'))
    effect.timeout = SktBase.NEVER
    effect.scale = scaleOf(hole)
    MsgMgr.emit('PLOTSOUND', isBig(hole) ? 'dadianliang' : 'xiaodianliang')
    effect.completedCallBack = () => {
      this.updateView()
      MsgMgr.emit('PLOTSOUND', 'nengliangtiao')
    }
  }
}
