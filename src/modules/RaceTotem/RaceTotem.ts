/*
 * Draws the totem window from one choice, `#race`, together with the player's stored level and the
 * level table. Picking a tab goes through `showRace`, which changes the effects and the hero list
 * and then calls `showProgress`; that one redraws tabs and currencies and ends in `showPanel` and
 * `showAttributes`. A refresh or a finished upgrade enters at `showProgress`, so the hero list
 * keeps its scroll position. An upgrade is checked here first, then sent, and its reply starts
 * both the power recount and the celebration.
 */
import { showCosts, smallIconOf } from '#common/costs.ts'
import { SktBase } from '#common/SktBase.ts'
import { Label, type Node, RichText, Skeleton, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { levelText } from '#modules/hero/heroLooks.ts'
import { fillRows } from '#utils/fillRows.ts'
import { num } from '#utils/num.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { levelsOf, raceWords } from './rules.ts'

/**
 * The order matters: the first item fills `huobi/icon1` and `huobi/lb_1` and answers to
 * `huobi/add1`, the second those ending in 2.
 */
const CURRENCIES = [ItemEnums.TIANMINGSHI, ItemEnums.QIYUNDAOGUO]
const COST_COLORS = { enough: '#7a7056', short: '#d95557' }
/** A level's first attributes are its main ones, the next three its special ones. */
const [MAIN_COUNT, SPECIAL_COUNT] = [6, 3]
/** Lifts the player's own heroes above every quality. */
const OWNED_RANK = 100
/**
 * Less than a millisecond, so it puts the recount off to a later turn of the event loop rather
 * than making anyone wait.
 */
const RECOUNT_DELAY_MS = 0.5

/** The totems of the five races: what each gives to its heroes, and its next level. */
export class RaceTotem extends UIBase {
  /** The power is counted once for replies that come together, also where the window has closed. */
  static #recount: ReturnType<typeof setTimeout> | undefined
  private readonly panel = this.need('panel')
  private readonly heroes = this.need('heroes/scrollView', UIScrollView<Row<'RoleDB'>>)
  /**
   * Keeps the last tab chosen while this object lives, because `show` hands it back to `showRace`.
   */
  #race = 1

  private get level(): number {
    return UserModel.instance.getRaceLv(this.#race)
  }

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
    this.tapRequest('panel/consume/btnup', this.upgrade)
    // Tabs are named by race id and not by position, so a race added to the list needs a node with
    // its own number.
    for (const race of SceneModel.heroRaceTypeArr) this.tap(`tabs/item${race}`, () => this.showRace(race))
    for (const [n, item] of CURRENCIES.entries()) this.tap(`huobi/add${n + 1}`, () => TipMgr.getItem(item))
    // the player may have got materials in a window above this one
    this.hear('HIDE', () => this.isShow && this.showProgress())
    placeTitle(this.need('title'))
    // Tabs go left and the other two parts go right by the same amount. The shift is added to the
    // current x, so running this twice would move them twice as far.
    this.need('tabs').x -= edgeShift()
    for (const name of ['huobi', 'panel']) this.need(name).x += edgeShift()
  }

  override show(): void {
    super.show()
    this.showRace(this.#race)
  }

  /**
   * Does what depends on the race alone, then leaves the rest to `showProgress`. Race 3 has the
   * word `ren`, so `uiEft1` loads `effect/uiEft_tt_ren_down` and plays the animation `ren` once it
   * has arrived.
   */
  private showRace(race: number): void {
    this.#race = race
    const word = raceWords[race] ?? ''
    for (const [name, part] of Object.entries({ uiEft1: 'down', uiEft2: 'up' })) {
      const effect = this.need(name, Skeleton)
      ResMgr.loadSpine(`effect/uiEft_tt_${word}_${part}`, effect, () => effect.setAnimation(0, word, true))
    }
    // An owned hero of quality 3 ranks 103 and a missing one of quality 5 ranks 5, so owned heroes
    // come first and quality decides within both groups.
    const rank = ({ id, quality }: Row<'RoleDB'>) => quality + (UserModel.instance.heroMap[id] ? OWNED_RANK : 0)
    // The spread makes a copy, as `sort` would otherwise reorder the list that `DBMgr` shares with
    // others.
    this.heroes.setDataList([...(DBMgr.heroRacialTypeMap[race] ?? [])].sort((one, other) => rank(other) - rank(one)))
    this.heroes.moveToBigen()
    this.need('heroes/lab_3', Label).text = DBMgr.getLang(2131 /* …英雄 */, SceneModel.racialTypeName(race) ?? '')
    // Reported before `showProgress` runs, since that asks `RedMgr` for the red mark of each tab.
    RedMgr.setRaceTotemShowedMap(race)
    this.showProgress()
  }

  override flushData(): void {
    this.showProgress()
  }

  /** Everything that a level or a count changes. */
  private showProgress(): void {
    const user = UserModel.instance
    // Goes over the whole list, not just the new race, because the tab chosen before has to lose
    // its `choosed` mark.
    for (const race of SceneModel.heroRaceTypeArr) {
      const tab = this.need(`tabs/item${race}`)
      tab.need('choosed').active = race === this.#race
      tab.need('lab_lv', Label).text = levelText(user.getRaceLv(race))
      tab.need('red').active = RedMgr.raceTotem(race)
    }
    for (const [n, item] of CURRENCIES.entries()) {
      this.need(`huobi/icon${n + 1}`, Sprite).src = smallIconOf(item)
      this.need(`huobi/lb_${n + 1}`, Label).text = user.getItemNumFormat(item)
    }
    this.showPanel()
  }

  /**
   * The table starts at level 0, so the level is also the index. The row of the current level
   * holds the cost of the next step: at level 4 the cost comes from index 4 while `lab_lv2` shows
   * level 5. Without a row, no costs are listed and `risesAt` is 0.
   */
  private showPanel(): void {
    const { panel, level } = this
    const totem = DBMgr.row('RaceTotemDB', this.#race)
    const row = levelsOf(this.#race)[level]
    const isFull = SceneModel.isRaceTotemMaxLv(this.#race)
    panel.need('lab_1', Label).text = totem?.name ?? ''
    panel.need('lab_2', Label).text = totem?.explan ?? ''
    panel.need('lv/lab_lv1', Label).text = levelText(level)
    panel.need('lv/lab_lv2', Label).text = levelText(level + 1)
    // At full level the next level and its cost are hidden; their texts are still set, but nobody
    // sees them.
    for (const path of ['lv/jiantou', 'lv/lab_lv2', 'consume']) panel.need(path).active = !isFull
    panel.need('full').active = isFull
    this.showAttributes(isFull, row?.display ?? 0)
    showCosts(panel.need('consume/layoutNd'), row?.consumeItemsID ?? [], COST_COLORS)
    panel.need('consume/btnup/red').active = SceneModel.checkUpRaceTotemCondition(this.#race, level + 1, false)
  }

  /** `risesAt` is the level at which the special ones rise, unless that is the next. */
  private showAttributes(isFull: boolean, risesAt: number): void {
    const next = AttMgr.raceAttrs(this.#race, this.level + 1)
    // Both levels are matched by position and not by key, so they must list their attributes in
    // the same order. A value of 120 now and 150 at the next level gives a rise of 30.
    const lines = AttMgr.raceAttrs(this.#race, this.level).map(([key, value], n) => {
      const rise = num(next[n]?.[1]) - num(value)
      return { key, rise, now: AttMgr.formatValue(key, value), gain: AttMgr.formatValue(key, rise) }
    })
    const show = (row: Node, key: string, value: string) => {
      row.need('name', Label).text = DBMgr.getLang(key)
      row.need('value', RichText).text = value
    }
    // Of nine attributes, indexes 0 to 5 land here and 6 to 8 in `atts2`; a tenth would not be
    // shown.
    fillRows(this.panel.need('atts1'), lines.slice(0, MAIN_COUNT), (row, { key, now, rise, gain }) =>
      show(row, key, DBMgr.getLang(2409 /* … … */, now, rise > 0 ? `(+${gain})` : '')),
    )
    fillRows(
      this.panel.need('atts2'),
      lines.slice(MAIN_COUNT, MAIN_COUNT + SPECIAL_COUNT),
      (row, { key, now, gain }) => {
        // With `display` at 10 the text names level 10; with 0 it gives the gain of the next level
        // instead.
        const outlook =
          risesAt > 0 ? `(${DBMgr.getLang(2146 /* …级提升 */, risesAt)})` : `+(${DBMgr.getLang(2410 /* … */, gain)})`
        show(row, key, isFull ? now : now + outlook)
      },
    )
  }

  /**
   * Sends just the race. The level is used for the check here and is not part of the request.
   */
  private upgrade(): void {
    if (!SceneModel.checkUpRaceTotemCondition(this.#race, this.level + 1, true)) return
    const celebrate = this.whileOpen(this.celebrate)
    Http.send(14210, { raceId: this.#race }, () => {
      // The first reply starts the timer and others that arrive before it fires find it set. The
      // callback clears the field, or no later upgrade could start a recount.
      RaceTotem.#recount ??= setTimeout(() => {
        RaceTotem.#recount = undefined
        AttMgr.updateFight()
      }, RECOUNT_DELAY_MS)
      celebrate()
    })
  }

  private celebrate(): void {
    this.panel.add(SktBase.create('effect/uiEft_gubao_lhzl', false, 'tuteng')).y = -66
    // Reads the level from `UserModel` again, as the reply itself is not passed on.
    this.showProgress()
  }
}
