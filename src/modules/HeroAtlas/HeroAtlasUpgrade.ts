/*
 * Shows a hero's present page beside its next level, and asks the server to collect him or to
 * raise the page. The opening event brings the role; `updataView` works out the rest from the
 * stored records. A reply is stored first, then announced to the atlas, and at last the window
 * redraws or closes.
 */
import { showAvailable } from '#common/showAvailable.ts'
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { HeroSound } from '#modules/hero/effects.ts'
import { jobIconOf, type Role, showLargeStars, showPictures } from '#modules/hero/heroLooks.ts'
import { atlasRow } from './atlasRules.ts'
import { canRaise, recordOf, storeRaised } from './pages.ts'

/** Where stars, names and present values stand: beside the next level's, or alone at the highest one. */
const RISING = { stars: 143, name: -192, value: -89 }
const AT_TOP = { stars: 25, name: -49, value: 56 }
const HINT_COLORS = { met: '#339100', unmet: '#D52D2D' }
/** The labels of the two attributes. */
const LINES = [
  { name: 'lb_1', now: 'lb_2', next: 'lb_3' },
  { name: 'lb_4', now: 'lb_5', next: 'lb_6' },
] as const

/** One hero's page of the atlas, now and at its next level. */
export class HeroAtlasUpgrade extends UIBase {
  private role: Role | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROATLASUPGRADE', role => {
      this.role = role
      this.updataView()
    })
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('btn', this.btnHandler)
  }

  override flushData(): void {
    this.updataView()
  }

  private updataView(): void {
    const { role } = this
    // A refresh may come before the opening event has brought a role.
    if (!role) return
    const level = recordOf(role)?.aLv ?? 0
    // The highest level is the one after which the table has no row. A hero without a record has
    // level 0, so his next row is that of level 1.
    const isTop = !atlasRow(role.id, level + 1)
    const places = isTop ? AT_TOP : RISING
    this.need('name', Label).text = role.alias
    showPictures(this.node, {
      job: jobIconOf(role),
      img: `icon/${role.icon}`,
      kuan: `ui/public#${SceneModel.itemIconQuality[role.quality]}`,
    })
    // At level 0 `kong` stands in for the present stars. At level 2 with a third to come, `stars1`
    // shows 2 and `stars2` shows 3; at the top `stars2` alone remains, with the present level.
    const shown = { btn: !isTop, jian: !isTop, stars1: level > 0 && !isTop, kong: !level, manxin: isTop }
    for (const [name, isShown] of Object.entries(shown)) this.need(name).active = isShown
    showLargeStars(this.need('stars1'), level)
    showLargeStars(this.need('stars2'), isTop ? level : level + 1)
    this.need('stars2').x = places.stars
    for (const [index, line] of LINES.entries()) {
      const pairAt = (atlasLv: number) => atlasRow(role.id, atlasLv)?.atlasAddition[index]
      // The name comes from level 1's row, so that it is there for a hero who isn't collected yet.
      // Where a level has no row, the present value reads 0 and the next one stays blank.
      this.need(line.name, Label).text = AttMgr.attName[pairAt(1)?.[0] ?? ''] ?? ''
      this.need(line.now, Label).text = pairAt(level)?.[1] ?? 0
      this.need(line.next, Label).text = pairAt(level + 1)?.[1] ?? ''
      this.need(line.name).x = places.name
      this.need(line.now).x = places.value
    }
    this.showCondition(role, level, isTop)
  }

  private showCondition(role: Role, level: number, isTop: boolean): void {
    const hint = this.need('lb_12', Label)
    const condition = level
      ? DBMgr.getLang(1434 /* …达到…星后可提升 */, role.alias, level + 1)
      : DBMgr.getLang(1433 /* 获得…后激活 */, role.alias)
    hint.text = isTop ? '' : condition
    hint.node.color = canRaise(role) ? HINT_COLORS.met : HINT_COLORS.unmet
    this.need('btn/lb', Label).text = level ? DBMgr.getLang(1186 /* 升级 */) : DBMgr.getLang(1185 /* 激活 */)
    showAvailable(this.need('btn'), 'lb', canRaise(role))
  }

  private btnHandler(): void {
    const { role } = this
    if (!role || !canRaise(role)) return
    // Decided only when the reply is stored, as `canRaise` then sees the new level. A hero with 3
    // stars keeps the window open after reaching level 2, and closes it after level 3.
    const redraw = this.whileOpen(() => (canRaise(role) ? this.updataView() : this.hide()))
    Http.send(13102, { heroId: role.id }, ({ upLvAtlasMap }) => {
      MsgMgr.emit('SOUND', HeroSound.NEW_VALUE)
      // Must come before the event, because the atlas redraws its cells and its count from the
      // stored records as soon as it hears it.
      storeRaised(upLvAtlasMap)
      MsgMgr.emit('HEROATLASUPGRADECB', upLvAtlasMap)
      // the atlas shows the new power, unless it has closed meanwhile
      AttMgr.updateFight(false)
      redraw()
    })
  }
}
