/*
 * Lets the player page through heroes, pick one of their soul vessels and raise it, fill it or
 * empty it. Three fields hold what is on view: position, tab and selected. The handlers change
 * them and then call refresh, which redraws everything from the records in UserModel. A request
 * stores its answer there first and then refreshes through its callback. The picker's choice comes
 * back as the event MINGHUNSET, not as a direct call.
 */
import { DESIGN_WIDTH, Label, Sprite, stage, type TouchInfo } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { SoulItemRecord, SoulVesselRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { PiecePicker } from './PiecePicker.ts'
import { frameOf, levelText, showDetails, showEmbedded, showNurture } from './pages.ts'
import { requestEmbed, requestRaise, requestTakeOut } from './requests.ts'
import { isAtTop, levelRow, VESSEL_TYPES, vesselOf } from './vesselRules.ts'

const Tab = { DETAILS: 1, NURTURE: 2, EMBED: 3 } as const
type Tab = (typeof Tab)[keyof typeof Tab]

const PAGES = { [Tab.DETAILS]: 'xianqing', [Tab.NURTURE]: 'yanglian', [Tab.EMBED]: 'hunyan' } as const
const SWIPE_DISTANCE = 100
/** The names of the vessels are the texts that follow this one. */
const TEXT_BEFORE_VESSELS = 1069

/** A hero's four soul vessels: what they give, raising them, and the pieces that go into them at their highest level. */
export class Minghun extends UIBase {
  /**
   * Read once when the window is built, so position keeps pointing at the same hero; one gained
   * later is not in this list.
   */
  private readonly heroes = Object.values(UserModel.instance.heroMap).map(({ roleId }) => roleId)
  private readonly picker = new PiecePicker(this.need('hunyan/left'))
  private position = 0
  private tab: Tab = Tab.DETAILS
  private selected: number = VESSEL_TYPES[0]

  override init(): void {
    this.spreadOut()
    this.hear('MINGHUNSET', this.embed)
    for (const tab of Object.values(Tab)) this.tap(`anniu/btn${tab}`, () => this.chooseTab(tab))
    for (const type of VESSEL_TYPES) this.tap(`beijing/mg${type}/bg`, () => this.chooseVessel(type))
    this.tap('beijing/left', () => this.changeHero(-1))
    this.tap('beijing/right', () => this.changeHero(1))
    this.tap('beijing/img_mh_beijing', this.swipe)
    this.tapRequest('yanglian/btn_mh_yanglian', this.raise)
    // The arrow function reads the vessel when the tap comes, so it is the one selected then and
    // not the one at init.
    this.tapRequest('hunyan/jiacheng/btn_mh_xiexia', () => requestTakeOut(this.vessel, this.whileOpen(this.refresh)))
    // One button lies in the part shown with a piece, the other in the empty part; both open the
    // picker for the selected type.
    for (const path of ['jiacheng/btn_mh_genghuan', 'empty/btn_mh_ronghe']) {
      this.tap(`hunyan/${path}`, () => this.picker.open(this.selected))
    }
    this.tap('btn1', () => UIMgr.show(UIEnums.HERO, this.whileOpen(this.hide)))
    this.tap('btn2', () => UIMgr.show(UIEnums.YIBAO, this.whileOpen(this.hide)))
    // he may have bought materials in a window above this one
    this.hear('HIDE', () => this.isShow && this.refresh())
    this.refresh()
  }

  /** On a wide screen everything but the scene keeps to its edge. */
  private spreadOut(): void {
    // Half of the extra width: on a stage 200 wider than the design, parts with a negative x move
    // 100 to the left and the others 100 to the right. The shift is added to the present x, so a
    // second call would move them again.
    const shift = (stage.width - DESIGN_WIDTH) / 2
    const parts = this.node.children.filter(({ name }) => name !== 'beijing')
    for (const part of [...parts, this.need('beijing/culture_img_beijing02')]) part.x += part.x < 0 ? -shift : shift
  }

  private get heroId(): number {
    return this.heroes[this.position] ?? 0
  }

  private get vessels(): SoulVesselRecord[] {
    return VESSEL_TYPES.map(type => vesselOf(UserModel.instance.info, this.heroId, type))
  }

  private get vessel(): SoulVesselRecord {
    return vesselOf(UserModel.instance.info, this.heroId, this.selected)
  }

  override flushData(): void {
    this.refresh()
  }

  private refresh(): void {
    const { vessels, tab } = this
    const role = DBMgr.row('RoleDB', this.heroId)
    const awakening = SceneModel.minghunlv(this.heroId)
    for (const one of Object.values(Tab)) {
      this.need(PAGES[one]).active = one === tab
      this.need(`anniu/btn${one}`, Sprite).src = frameOf(one === tab ? 'btn_mh_down' : 'btn_mh_up')
    }
    // One vessel at its top level is enough to show this button.
    this.need(`anniu/btn${Tab.EMBED}`).active = vessels.some(isAtTop)
    this.need('beijing/head/head', Sprite).src = `icon/${role?.icon}`
    this.need('beijing/name', Label).text = role?.alias ?? ''
    this.need('beijing/left', Sprite).grey = this.position === 0
    this.need('beijing/right', Sprite).grey = this.position === this.heroes.length - 1
    for (const { type, lv } of vessels) {
      this.need(`beijing/mg${type}/lv`, Label).text = levelText(lv)
      // The details page sums up all four vessels, so none is marked there.
      this.need(`beijing/mg${type}/selected`).active = tab !== Tab.DETAILS && type === this.selected
    }
    // Not a fifth vessel: the types end at 4, and this label shows the hero's awakening.
    this.need('beijing/mg5/lv', Label).text = levelText(awakening)
    const page = this.need(PAGES[tab])
    if (tab === Tab.DETAILS) showDetails(page, vessels, awakening)
    else if (tab === Tab.NURTURE) showNurture(page, this.vessel)
    else showEmbedded(page, this.vessel)
    // Also called while the picker is closed; it then just takes note of the type.
    this.picker.refresh(this.selected)
  }

  private chooseTab(tab: Tab): void {
    if (tab === this.tab) return
    // Set before selectFullVessel, which may call chooseTab again with DETAILS. Coming from the
    // details page, that inner call would otherwise return at the check above and leave the hero
    // on a page he has no vessel for.
    this.tab = tab
    this.picker.close()
    if (tab === Tab.EMBED) this.selectFullVessel()
    this.refresh()
  }

  /** Only a vessel at its highest level takes a piece; a hero without one has no such page. */
  private selectFullVessel(): void {
    // Takes the lowest type that is full: with types 2 and 4 at the top, 2 becomes the selected
    // one.
    const full = this.vessels.find(isAtTop)
    if (full) this.selected = full.type
    else this.chooseTab(Tab.DETAILS)
  }

  private chooseVessel(type: number): void {
    if (this.tab === Tab.DETAILS || type === this.selected) return
    if (this.tab === Tab.EMBED && !isAtTop(vesselOf(UserModel.instance.info, this.heroId, type))) {
      // The type is added to the text's number, so type 3 reads text 1072.
      TipMgr.showTip(`${DBMgr.getLang(TEXT_BEFORE_VESSELS + type)}${DBMgr.getLang(1074 /* 满级后才能融合魂玉 */)}`)
      return
    }
    this.selected = type
    this.refresh()
  }

  private swipe({ x, startX }: TouchInfo): void {
    // A drag of exactly 100 does not count yet. One of 150 to the right gives step 1, the same as
    // the right arrow, and one to the left gives -1.
    if (Math.abs(x - startX) > SWIPE_DISTANCE) this.changeHero(Math.sign(x - startX))
  }

  private changeHero(step: number): void {
    // There is no wrapping round: a step past either end finds undefined and the position stays.
    if (this.heroes[this.position + step] === undefined) return
    this.position += step
    // The type stays selected from hero to hero, but the new hero's vessel of that type may not be
    // full. The position must have changed by now, since the getter reads the new hero through it.
    if (this.tab === Tab.EMBED && !isAtTop(this.vessel)) this.selectFullVessel()
    this.refresh()
  }

  private raise(): void {
    const { vessel } = this
    // The row of the present level holds the price of the next one, so a vessel never raised looks
    // under level 0.
    const cost = levelRow(vessel.type, vessel.lv)?.requireLevelItemsID ?? []
    if (TipMgr.checkItems(cost)) requestRaise(vessel, this.whileOpen(this.refresh))
  }

  private embed({ id }: SoulItemRecord): void {
    this.lockDuring('hunyan/left', () => requestEmbed(this.vessel, id, this.whileOpen(this.refresh)))
  }
}
