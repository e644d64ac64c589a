/*
 * Lists the player's ornaments for one slot of a hero and asks the server to put one on or take it
 * off. The host opens it through updateView, which keeps the target, fixes the order of the ids
 * and fills the rows. A tap on a row sends a request, and the reply goes through #store, which
 * updates the shared user data, hides the panel and then has the power worked out again. The order
 * lasts from the first updateView until hide.
 */
import { type Node, ScrollView } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { lockDuringRequest } from '#koru/ui/locks.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { EquipSlotRecord, OrnamentRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { HeroSound } from './effects.ts'
import { storeSlots } from './equipment.ts'
import { framedQuality, showPictures } from './heroLooks.ts'
import { bindOrnamentTips, showOrnamentSummary } from './ornamentLooks.ts'
import { kindOf, totalScore } from './ornamentRules.ts'

/** What counts for an ornament's place in the list, beside its score. */
const Weight = { QUALITY: 100_000, WORN_HERE: 10_000_000 } as const

/** A hero and one of his two ornament slots. */
interface Target {
  roleId: number
  /**
   * The key into the hero's entry of heroEquipMap; the requests send it as type.
   */
  index: number
}

/** A panel that lists the player's ornaments for one slot of a hero. Its host builds it over an `<OrnamentList>`. */
export class HeroOrnament {
  readonly #node: Node
  readonly #rows: BoundRows<OrnamentRecord>
  #target: Target = { roleId: 0, index: 0 }
  #onHide: (() => void) | undefined
  /** The ornaments' ids; they keep their order while the panel is open. */
  #order: number[] | undefined

  constructor(node: Node) {
    this.#node = node
    // The callbacks get a function instead of a record, so a tap reads the ornament that the row
    // stands for at that moment.
    this.#rows = new BoundRows(node.need('scrollview/view/content'), (row, ornament) => {
      bindOrnamentTips(row, ornament)
      for (const name of ['btn1', 'btn2']) this.#onRequest(row.need(name), () => this.#putOn(ornament().id))
      this.#onRequest(row.need('btn3'), () => this.#takeOff())
    })
    for (const name of ['bg', 'pulic_btn_close']) node.need(name).on('touchend', () => this.hide())
  }

  /**
   * The target has to be stored first, because ornamentSort reads it. Calling this again while the
   * panel is open keeps the stored order, and ids whose ornament is no longer in the map drop out.
   */
  updateView(target: Target, onHide?: () => void): void {
    this.#target = target
    this.#onHide = onHide
    this.#order ??= this.ornamentSort().map(({ id }) => id)
    const ornaments = this.#order.flatMap(id => UserModel.instance.ornamentMap[id] ?? [])
    this.#rows.fill(ornaments, (row, ornament) => this.#showRow(row, ornament))
    this.#node.need('dk_common_juese').active = !ornaments.length
    this.#node.active = true
    this.#node.need('scrollview', ScrollView).scrollTo({ y: 0 })
  }

  hide(): void {
    this.#onHide?.()
    this.#order = undefined
    this.#node.active = false
  }

  /** The best first, without the one that the hero wears in his other slot. */
  ornamentSort(): OrnamentRecord[] {
    const wornId = this.#slot?.itemId
    // Quality 5 with a score of 1,200 ranks 501,200, ahead of quality 4 with 3,000 at 403,000;
    // quality decides as long as scores differ by less than 100,000. The ornament in this slot
    // gains another 10,000,000, which lifts it above such figures. Equal ranks go by the lower id.
    const rank = (one: OrnamentRecord) =>
      (kindOf(one)?.quality ?? 0) * Weight.QUALITY + totalScore(one) + (one.id === wornId ? Weight.WORN_HERE : 0)
    return Object.values(UserModel.instance.ornamentMap)
      .filter(({ id, useHeroId }) => useHeroId !== this.#target.roleId || id === wornId)
      .sort((one, other) => rank(other) - rank(one) || one.id - other.id)
  }

  get #slot(): EquipSlotRecord | undefined {
    return UserModel.instance.heroEquipMap[this.#target.roleId]?.[this.#target.index]
  }

  /**
   * A free ornament offers btn1, one worn elsewhere btn2, and the one in this slot btn3. Free
   * means that useHeroId leads to no row of RoleDB.
   */
  #showRow(row: Node, ornament: OrnamentRecord): void {
    const wearer = DBMgr.data.RoleDB[ornament.useHeroId]
    const isWornHere = ornament.id === this.#slot?.itemId
    showOrnamentSummary(row, ornament)
    for (const name of ['hero', 'icon_di', 'dk_zhuangbei_yzb']) row.need(name).active = wearer !== undefined
    if (wearer) {
      showPictures(row, {
        'hero/Hero_taifeng': `icon/${wearer.icon}`,
        icon_di: `ui/public#${SceneModel.sHeroHeadQuality[framedQuality(wearer)]}`,
      })
    }
    row.need('btn1').active = !wearer
    row.need('btn2').active = wearer !== undefined && !isWornHere
    row.need('btn3').active = isWornHere
    row.need('jiaobiao').active = isWornHere
  }

  /** One request at a time, whichever row it comes from. */
  #onRequest(button: Node, send: () => void): void {
    button.on('touchend', () =>
      lockDuringRequest(this.#node, () => {
        MsgMgr.emit('SOUND', HeroSound.EQUIP)
        send()
      }),
    )
  }

  #putOn(id: number): void {
    const { roleId: heroId, index: type } = this.#target
    Http.send(11807, { heroId, type, id }, ({ ornamentsList, heroEquipList }) => {
      this.#store(ornamentsList, heroEquipList)
      RedMgr.updateRed(RedMgr.HEROEQUIP)
    })
  }

  /**
   * This reply carries a single slot, wrapped in an array so that #store can serve both requests.
   */
  #takeOff(): void {
    const { roleId: heroId, index: type } = this.#target
    Http.send(11808, { heroId, type }, ({ ornamentsList, heroEquip }) => this.#store(ornamentsList, [heroEquip]))
  }

  /**
   * The data is stored even if the panel's node is gone by now; just the hiding depends on it. The
   * power comes last, when ornaments and slots are both up to date.
   */
  #store(ornaments: OrnamentRecord[], slots: EquipSlotRecord[]): void {
    UserModel.instance.updateOrnament(ornaments)
    storeSlots(slots)
    if (this.#node.valid) this.hide()
    AttMgr.updateFight()
  }
}
