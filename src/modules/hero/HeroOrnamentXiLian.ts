/*
 * Shows an ornament's present skills beside the result of a recast, and sends the requests that
 * roll a result, take it whole or take one skill of it. The ornament last filled in is the shared
 * state: price, buttons and requests are derived from it. A recast leaves a pending result in
 * recastingSkilList, which switches the buttons from the first recast to recasting again or
 * taking. Taking one skill goes from the choice popup to a confirmation. Replies pass through
 * #store, which redraws the panel if it still holds the same ornament.
 */
import { smallIconOf } from '#common/costs.ts'
import { HuoBi } from '#common/HuoBi.ts'
import { Button, Label, type Node, Sprite } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { lockDuringRequest } from '#koru/ui/locks.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair } from '#model/db.ts'
import type { OrnamentRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { OrnamentCatalogue } from './OrnamentCatalogue.ts'
import { SKILL_PLACES, showEmptyPlace, showOrnament, showSkillName, showSkillPlace } from './ornamentLooks.ts'
import { kindOf, recastsForChoice, skillsOf } from './ornamentRules.ts'

export const RECAST_BAR_WIDTH = 538
const UNOPENED_PLACE = { isLocked: true, name: '未开启', about: '<color=#ba7c0f>橙色品质</color>可开启' }

/** A panel in which an ornament gets new skills. Its host builds it over an `<OrnamentRecast>`. */
export class HeroOrnamentXiLian {
  readonly #node: Node
  readonly #choice: Node
  readonly #confirmation: Node
  readonly #currencies: HuoBi
  /**
   * Read once when the panel is built; it decides the progress bar, its text and whether btn2 may
   * be used.
   */
  readonly #threshold = recastsForChoice()
  #ornament: OrnamentRecord | undefined
  /** Which skill of the result is to be taken alone, from 0 on. */
  #location = 0

  constructor(node: Node) {
    this.#node = node
    this.#choice = node.need('replace')
    this.#confirmation = node.need('RelaceTip')
    this.#currencies = node.need('huobi').use(HuoBi)
    const catalogue = new OrnamentCatalogue(node.need('Ornamentskills'))
    for (const name of ['blackBg', 'pulic_btn_close']) this.#onTap(name, () => this.hide())
    this.#onTap('btn1', () => catalogue.open())
    this.#onTap('btn2', () => this.#offerChoice())
    // Places count from 1 and skills from 0, so the button of place 2 chooses skill 1.
    for (const place of SKILL_PLACES)
      this.#onTap(`replace/skill${place}/pulic_btn_yellow`, () => this.#choose(place - 1))
    // Both buttons send the same request; #fill shows one or the other, depending on whether a
    // result is pending.
    for (const name of ['btn_xilian', 'btn_zaicixilian']) this.#onRequest(name, ornament => this.#recast(ornament))
    this.#onRequest('btn_tihuan', ({ id }) => Http.send(11804, { id }, this.#taken))
    this.#onRequest('RelaceTip/pulic_btn_yellow', ({ id }) => {
      Http.send(11805, { id, location: this.#location }, this.#taken)
    })
    for (const popup of ['Ornamentskills', 'replace', 'RelaceTip']) {
      for (const name of ['bg', 'pulic_btn_close']) this.#onTap(`${popup}/${name}`, () => this.#close(popup))
    }
    this.#onTap('RelaceTip/pulic_btn_green', () => this.#close('RelaceTip'))
  }

  updateView(ornament: OrnamentRecord): void {
    this.#fill(ornament)
    this.show()
  }

  show(): void {
    this.#node.active = true
  }

  hide(): void {
    this.#node.active = false
  }

  /** For the host, when the player may have got some of what a recast takes. */
  updateCurrencies(): void {
    this.#currencies.updateView(this.#price)
  }

  /**
   * Empty until an ornament has been filled in, and also when its kind has no recast cost.
   */
  get #price(): Pair[] {
    return (this.#ornament && kindOf(this.#ornament)?.resetConsume) ?? []
  }

  #onTap(path: string, run: () => void): void {
    this.#node.need(path).on('touchend', run)
  }

  /** One request at a time: a result must not be taken while the next one is being rolled. */
  #onRequest(path: string, send: (ornament: OrnamentRecord) => void): void {
    // The ornament is read when the tap is handled, so the request concerns the one on show.
    // Before the first #fill nothing is sent.
    this.#onTap(path, () => lockDuringRequest(this.#node, () => this.#ornament && send(this.#ornament)))
  }

  #close(popup: string): void {
    this.#node.need(popup).active = false
  }

  /**
   * The ornament must be stored before the cost cells and the currencies are drawn, because #price
   * is derived from it.
   */
  #fill(ornament: OrnamentRecord): void {
    const node = this.#node
    const { skillList, recastingSkilList } = ornament
    const recasts = ornament.recastingNum ?? 0
    // An empty or absent result string counts as nothing pending.
    const isPending = Boolean(recastingSkilList)
    this.#ornament = ornament
    this.#showSide(node.need('ornament1'), ornament, skillList)
    this.#showSide(node.need('ornament2'), ornament, recastingSkilList)
    node.need('btn_xilian').active = !isPending
    node.need('btn_zaicixilian').active = isPending
    node.need('btn_tihuan').active = isPending
    node.need('btn2', Button).interactable = isPending && recasts >= this.#threshold
    // With a threshold of 10, 4 recasts give 538 * 0.4 = 215.2, and 10 or more give the full 538.
    // A threshold of 0 takes the second branch, so nothing is divided by zero.
    node.need('bar').width = RECAST_BAR_WIDTH * (recasts < this.#threshold ? recasts / this.#threshold : 1)
    node.need('bar').active = recasts > 0
    node.need('pro', Label).text = `${recasts}/${this.#threshold} `
    // Cells beyond the length of the price are hidden and left undrawn.
    for (const [index, cell] of node.need('item').children.entries()) {
      const [item, count] = this.#price[index] ?? []
      cell.active = item !== undefined
      if (item === undefined) continue
      cell.need('icon', Sprite).src = smallIconOf(item)
      cell.need('itemnum', Label).text = `${count}`
    }
    this.updateCurrencies()
  }

  /**
   * A place is drawn in one of three ways. With one skill in the list and a skillQuantity of 2,
   * place 1 shows the skill, place 2 an unknown skill that a recast may bring, and place 3 a lock.
   * Without a list, the places up to skillQuantity show as unknown.
   */
  #showSide(side: Node, ornament: OrnamentRecord, list: string | undefined): void {
    const skills = skillsOf(list)
    showOrnament(side, ornament)
    for (const number of SKILL_PLACES) {
      const place = side.need(`skill${number}`)
      const skill = skills[number - 1]
      if (skill) showSkillPlace(place, skill)
      else if (number > (kindOf(ornament)?.skillQuantity ?? 0)) {
        const about = `<color=#ba7c0f>${DBMgr.getLang(1321 /* 橙色品质 */)}</color>${DBMgr.getLang(1315 /* 可开启 */)}`
        showEmptyPlace(place, { isLocked: true, name: DBMgr.getLang(1314 /* 未解锁 */), about })
      } else
        showEmptyPlace(place, {
          isLocked: false,
          name: DBMgr.getLang(1317 /* 未知技能 */),
          about: DBMgr.getLang(1316 /* 洗练后随机获得 */),
        })
    }
  }

  #offerChoice(): void {
    const ornament = this.#ornament
    // The tap listener sits on the node, so the state that #fill gave the button is checked here
    // as well.
    if (!ornament || !this.#node.need('btn2', Button).interactable) return
    const skills = skillsOf(ornament.recastingSkilList)
    showOrnament(this.#choice, ornament)
    for (const number of SKILL_PLACES) {
      const place = this.#choice.need(`skill${number}`)
      const skill = skills[number - 1]
      // A place without a skill in the result cannot be chosen, so its button goes.
      place.need('pulic_btn_yellow').active = skill !== undefined
      if (skill) showSkillPlace(place, skill)
      else showEmptyPlace(place, UNOPENED_PLACE)
    }
    this.#choice.active = true
  }

  /**
   * Remembers the choice for the confirmation, whose yellow button sends the location. The request
   * does not go out from here.
   */
  #choose(location: number): void {
    const skill = skillsOf(this.#ornament?.recastingSkilList)[location]
    if (!skill) return
    this.#location = location
    showSkillName(this.#confirmation.need('lb_1', Label), skill)
    this.#confirmation.active = true
  }

  /**
   * Nothing is sent if the item check fails. The new item counts are stored before the ornament,
   * because storing the ornament redraws the price and the currencies.
   */
  #recast({ id }: OrnamentRecord): void {
    if (!TipMgr.checkItems(this.#price)) return
    Http.send(11803, { id }, ({ itemNumMap, ornaments }) => {
      UserModel.instance.updateItem(itemNumMap)
      this.#store(ornaments)
    })
  }

  /**
   * Serves both ways of taking a result. Unlike a recast, which leaves the power alone, this has
   * it worked out again, even if the panel is gone.
   */
  readonly #taken = ({ ornaments }: { ornaments: OrnamentRecord }): void => {
    this.#store(ornaments)
    if (this.#node.valid) for (const popup of ['RelaceTip', 'replace']) this.#close(popup)
    AttMgr.updateFight()
  }

  /** The panel may have been closed meanwhile, or opened for another ornament. */
  #store(ornament: OrnamentRecord): void {
    // The user data takes the reply in either case; the redraw is what depends on the panel. #fill
    // does not make a hidden panel visible.
    UserModel.instance.updateOrnament(ornament)
    if (this.#node.valid && this.#ornament?.id === ornament.id) this.#fill(ornament)
  }
}
