/*
 * Runs the forge window: it shows currency, guarantee and wishes, and carries a draw from the tap
 * to the result window. Opening requests 14401 into WeaponSummonModel.rspdData, from which
 * updateView draws everything. A draw passes the price and wish checks, is sent under a lock, and
 * then forge() hides the controls, plays the animation and opens the result. updateView brings the
 * controls back, by way of the reset callback or the WEAPONSUMMONCALLOK event.
 */
import { Label, Skeleton } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { StoreActivityGoIcon } from '#modules/StoreActivity/StoreActivityGoIcon.ts'
import { showQuietItem, showRoundHead, spreadToEdges } from '#modules/summon/looks.ts'
import { heroOfItem } from '#modules/summon/rules.ts'
import { SummonMenu } from '#modules/summon/SummonMenu.ts'
import { fillRows } from '#utils/fillRows.ts'
import { playOnce } from '#utils/playOnce.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { drawResponseThen, FORGE_BUTTONS, showForgeCurrency } from './looks.ts'
import { type ForgeKind, forgeGuarantee, wishLocks } from './rules.ts'
import { type DropList, WeaponSummonModel } from './WeaponSummonModel.ts'

const STORE_ACTIVITY = 24003
const SHOP_PAGE = 8

/** The forge: one draw or five for the heroes' artifacts. */
export class WeaponSummon extends UIBase {
  /**
   * Its active flag doubles as the state of the window: it is off from the start of the forging
   * until updateView, and both isUndisturbed and flushData go by it.
   */
  private readonly info = this.need('info')
  /** Apart from the rest, so that there is a way back even if the server never answers. */
  private readonly title = this.need('title')
  private readonly forging = this.need('drawSkt', Skeleton)
  private readonly store = this.need('info/weaponAct').use(StoreActivityGoIcon, { storeActId: STORE_ACTIVITY })
  /**
   * Handed along to the windows and pages that take the place of this one, so that it closes on
   * their call and not at the tap.
   */
  private readonly leave = this.whileOpen(this.hide)

  override get isUndisturbed(): boolean {
    return !this.info.active
  }

  override init(): void {
    const rule = this.title.need('btn_common_xq')
    this.hear('WEAPONWISHISAVEOK', this.showWishes)
    this.hear('WEAPONSUMMONCALLOK', this.updateView)
    this.hear('COMMONITEMCHANGE', () => showForgeCurrency(this.info))
    this.tap('title/btn_common_back', this.hide)
    this.tap(rule, () => TipMgr.commonRuleTip(DBMgr.getLang(2205 /* 消耗道韵晶石，锻造英… */), rule))
    this.tap('info/btnDetails', () => UIMgr.show(UIEnums.WEAPONSUMMONDETAILS))
    // Binds the taps only; showWishes fills in the contents. Both go by wishLocks(), so the number
    // of slots stays the same.
    fillRows(this.need('info/wish/slots'), wishLocks(), slot =>
      this.tap(slot, () => UIMgr.show(UIEnums.WEAPONSUMMONWISH)),
    )
    this.tap('info/btnShop', this.onShop)
    this.tap('info/btnResolve', () => UIMgr.show(UIEnums.WORKSHOPYIBAO, this.leave))
    this.tap('info/weaponAct', () => UIMgr.show(UIEnums.STOREACTIVITY, this.leave))
    this.tap('info/huobiItem/add', () => TipMgr.itemWay(ItemEnums.DAOYUNJINGSHI))
    for (const [kind, button] of FORGE_BUTTONS) this.tap(`info/${button}`, () => this.onDraw(kind))
  }

  override onLoad(): void {
    placeTitle(this.title)
    const left = ['btnDetails', 'btnShop', 'btnResolve', 'weaponAct', 'menuScrv']
    spreadToEdges(this.info, left, ['huobiItem', 'wish', 'guarantee', 'btnOne', 'btnFive'])
    RedMgr.bindRed(RedMgr.WEAPONSUMMON, this.info.need('wish/red'), UIEnums.WEAPONSUMMON)
    this.info.need('menuScrv', SummonMenu).open(UIEnums.WEAPONSUMMON, this.leave)
  }

  override start(): void {
    this.request(14401, {}, reply => {
      // Stored first, because updateView and showWishes read the model and not the reply.
      WeaponSummonModel.rspdData = reply
      this.updateView()
    })
  }

  /** While something is forged, the controls are away. */
  override flushData(): void {
    // A refresh during the forging would end in updateView, which would bring the controls back in
    // the middle of the animation.
    if (this.info.active) this.start()
  }

  private updateView(): void {
    // Draws left until the guarantee: with a guarantee of 50 and a progress of 12 it shows 38.
    // Before the first reply the progress counts as 0.
    const left = forgeGuarantee() - (WeaponSummonModel.rspdData?.guaranteePro ?? 0)
    showForgeCurrency(this.info)
    this.info.need('guarantee/num', Label).text = `${left}${DBMgr.getLang(1147 /* 次 */)}`
    this.showWishes()
    this.store.rqstRefreshStoreAct()
    // Ends the state that forge() began, so every way back from a draw has to come through here.
    this.info.active = this.title.active = true
  }

  private showWishes(): void {
    const { wishMap, summonNum = 0 } = WeaponSummonModel.rspdData ?? {}
    fillRows(this.info.need('wish/slots'), wishLocks(), (slot, unlockedAt, index) => {
      // Slots are numbered from 1 in the map, rows from 0. No entry means locked, 0 means unlocked
      // but empty, and any other value is the wished artifact.
      const artifact = wishMap?.[index + 1]?.wishItem
      const hero = heroOfItem(artifact)
      slot.need('lock').active = artifact === undefined
      slot.need('add').active = artifact === 0
      slot.need('view').active = slot.need('head').active = !!hero
      // Draws still needed for this slot: one that unlocks at 30 shows 18 after 12 draws. It is
      // written for open slots too, where the lock that holds it is hidden.
      slot.need('lock/lb', Label).text = DBMgr.getLang(2187 /* 再抽…次解锁 */, unlockedAt - summonNum)
      if (!artifact || !hero) return
      showQuietItem(slot.need('view'), artifact)
      showRoundHead(slot.need('head'), hero)
    })
  }

  /** Both buttons share one lock: a second draw would replace the first one's cards before they were seen. */
  private onDraw(kind: ForgeKind): void {
    const forge = this.whileOpen((dropList: DropList) => this.forge(kind, dropList))
    // The lock is taken only inside the confirmed callback. If the player cannot pay or declines
    // the question about empty wishes, nothing is locked or sent.
    WeaponSummonModel.confirmDraw(kind, () => this.lockDuring(this.info, () => WeaponSummonModel.draw(kind, forge)))
  }

  /**
   * Hides the controls, plays the forging and only then opens the result. The reset callback goes
   * both to the result window and to the handler for a failed load, so the controls return even if
   * that window cannot open.
   */
  private forge(callState: ForgeKind, dropList: DropList): void {
    const reset = this.whileOpen(this.updateView)
    const showResult = () => {
      UIMgr.dispatch(UIEnums.WEAPONSUMMONRESULT, 'WEAPONSUMMONRESULT', { callState, dropList }, reset)
      UIMgr.ifLoadFails(UIEnums.WEAPONSUMMONRESULT, reset)
    }
    this.info.active = this.title.active = false
    // One orange artifact among the drops is enough for the orange animation.
    playOnce(this.forging, WeaponSummonModel.isHasOrangewWeapon(dropList) ? 'orange' : 'normal', () => {
      this.forging.node.active = false
      this.drawResponseThen(showResult)
    })
  }

  private readonly drawResponseThen = drawResponseThen

  private onShop(): void {
    // The jump happens only if the shop feature is open for the player.
    if (SceneModel.funOpen(Feature.HERO_SHOP, true)) UIMgr.jumpPage(UIEnums.SHOP, SHOP_PAGE, this.leave)
  }
}
