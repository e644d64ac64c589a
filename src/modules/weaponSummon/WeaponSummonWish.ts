/*
 * Lets the player rearrange artifacts among the wish slots and sends the result only on
 * confirmation. Taps on a filled slot and picks from the list both end in one toggle handler,
 * which changes the static copy, redraws the slots and flushes the list. The cells belong to
 * another component and look up the same static field, so the copy has to change before the flush.
 * Edits that are never confirmed are dropped, because init clones the model afresh.
 */
import { Label, type Node, RichText } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { numberOf } from '#modules/summon/looks.ts'
import { ALL_RACES, RaceFilter } from '#modules/summon/wish/controls.ts'
import { showArtifact } from './looks.ts'
import { type ForgeInfo, WeaponSummonModel } from './WeaponSummonModel.ts'

/** Edits a copy of the forge's wishes, and saves all of them. */
export class WeaponSummonWish extends UIBase {
  /** The copy; the list's cells read it. */
  static curSelectedWishMap: ForgeInfo['wishMap'] = {}

  private readonly list = this.need('scrollView', UIScrollView)
  private readonly groups = this.need('groups').children
  private readonly races = new RaceFilter(this.node, button => this.chooseRace(button))
  private race = ALL_RACES

  override init(): void {
    this.popup = Entrance.ZOOM
    WeaponSummonWish.curSelectedWishMap = structuredClone(WeaponSummonModel.rspdData?.wishMap ?? {})
    this.hear('WEAPONWISHITEMHANDLE', this.onListItemHandle)
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('btnConfirm', this.save)
    for (const group of this.groups) {
      this.tap(group, () => {
        // The number at tap time is read, so a filled slot passes its own artifact to the toggle
        // and is freed; an empty one does nothing.
        const artifact = WeaponSummonWish.curSelectedWishMap[numberOf(group)]?.wishItem
        if (artifact) this.onListItemHandle(artifact)
      })
    }
    this.need('desc', RichText).text =
      DBMgr.getLang(2188 /* 锻出神兵时，有50%… */) + DBMgr.getLang(2189 /* 点击选择，长按可查看… */)
    this.need('locked').active = WeaponSummonModel.getUnlockCount() === 0
    this.showSlots()
    this.showList()
  }

  private showSlots(): void {
    for (const group of this.groups) {
      const artifact = WeaponSummonWish.curSelectedWishMap[numberOf(group)]?.wishItem
      // A slot without an entry in the map is hidden, while an entry holding 0 is shown as empty
      // with its add sign.
      group.active = artifact !== undefined
      group.need('add').active = group.need('hint').active = !artifact
      group.need('view').active = !!artifact
      group.need('name', Label).text = DBMgr.data.itemsDB[artifact ?? 0]?.name ?? ''
      if (artifact) showArtifact(group.need('view'), artifact)
    }
  }

  private showList(): void {
    this.races.mark(this.race)
    this.list.setDataList(WeaponSummonModel.wishWeaponListByRace()[this.race] ?? [])
  }

  private chooseRace(button: Node): void {
    if (numberOf(button) === this.race) return
    this.race = numberOf(button)
    this.showList()
  }

  /** Frees the slot that holds the artifact, or puts it into the first empty one. */
  private onListItemHandle(artifact: number): void {
    const slots = Object.values(WeaponSummonWish.curSelectedWishMap)
    // The search for the artifact comes first, so one artifact can't fill two slots. With slots 1
    // = 501 and 2 = 0, picking 501 frees slot 1, and picking 502 fills slot 2.
    const slot = slots.find(({ wishItem }) => wishItem === artifact) ?? slots.find(({ wishItem }) => !wishItem)
    if (!slot) {
      TipMgr.langTip(2192 /* 已解锁的心愿位都放满… */)
      return
    }
    slot.wishItem = slot.wishItem ? 0 : artifact
    this.showSlots()
    this.list.flush()
  }

  private save(): void {
    // Emptied slots are sent too, as 0: slots 1 = 501 and 2 = 0 become { 1: 501, 2: 0 }.
    const wishes = Object.entries(WeaponSummonWish.curSelectedWishMap).map(([slot, { wishItem }]) => [slot, wishItem])
    this.request(14404, { changeMap: Object.fromEntries(wishes) }, () => {
      TipMgr.langTip(2191 /* 心愿已保存 */)
      MsgMgr.emit('WEAPONWISHISAVEOK')
      this.hide()
    })
  }
}
