import { clone, type Label, type Node, type Point, Skeleton, tween } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { playOnce } from '#utils/playOnce.ts'
import type { DrawResult } from './messages.ts'
import { essenceOf, OPAQUE, QUALITY_ART, qualityOf, ResultCard } from './ResultCard.ts'

const Sound = { DRAW: 3022, DEAL: 3026 } as const
const SECONDS = { betweenCards: 0.14, beforeConverting: 0.8, converting: 1.5, reply: 5 }
const ESSENCE_FLIGHT = { leastDelay: 0.4, moreDelay: 0.3, speed: 1800 }
const GRID = { columns: 5, x: 200, y: 262 }
const SINGLE_CARD_SCALE = 1.6

/** The cards stand in rows around the middle. */
function placeOf(index: number, count: number): Point {
  const [columns, rows] = [Math.min(count, GRID.columns), Math.ceil(count / GRID.columns)]
  return {
    x: ((index % columns) - (columns - 1) / 2) * GRID.x,
    y: ((rows - 1) / 2 - Math.floor(index / columns)) * GRID.y,
  }
}

/** Reveals the results of a draw, card by card, and offers the same draw again. Its prefab has the cards of `ResultCards`. */
export abstract class ResultReveal extends UIBase {
  protected override undisturbed = true
  /** The player's currencies, which appear once all cards lie open. Essence flies to the icon. */
  protected abstract readonly purses: Node
  protected abstract readonly essenceIcon: Node
  protected abstract readonly essenceCount: Label
  protected abstract readonly ok: Node
  /** Where the confirming button stands beside the one that draws again. */
  protected abstract readonly okBesideAgain: number
  private readonly content = this.need('content')

  protected _data: DrawResult[] = []
  /** From the sending of another draw to the end of its reveal. */
  protected isBusy = false
  private cards: ResultCard[] = []
  /** The next card to reveal, and the cards whose popup is still due. */
  private _curIndex = 0
  private _newHeroIndexList: number[] = []
  private isWaitingForPopup = false
  /** Either the wait for that reply, or the one for the end of the conversion. */
  private timer = 0
  #jingpoNum = 0

  /** The button that makes the same draw once more. */
  protected abstract get again(): Node
  protected abstract showCurrency(): void

  override init(): void {
    this.fullScreen = true
    this.hear('SUMMONRESULTCONTINUES', this.resume)
    this.atEnd(() => TickerMgr.clearTimeout(this.timer))
  }

  get jingpoNum(): number {
    return this.#jingpoNum
  }

  set jingpoNum(count: number) {
    this.#jingpoNum = count
    this.essenceCount.text = DBMgr.formatNum(count)
  }

  protected get isTen(): boolean {
    return this._data.length > 1
  }

  protected get playsEffect(): boolean {
    return true
  }

  protected receive(results: DrawResult[]): void {
    this.show()
    this.reset(results)
    this.content.opacity = 0
    MsgMgr.emit('SOUND', Sound.DRAW)
    const best = Math.max(...results.map(qualityOf))
    const effect = this.playsEffect && QUALITY_ART[best]?.draw
    const skeleton = this.need('drawSkt', Skeleton)
    const animation = best === GameEnum.RoleQualityEnum.purple ? 'animation' : 'animation2'
    if (effect) ResMgr.loadSpine(`effect/${effect}`, skeleton, () => playOnce(skeleton, animation, () => this.deal()))
    else this.deal()
  }

  /** The essence counter is set back by what these results brought, to climb as it flies in. */
  private reset(results: DrawResult[]): void {
    this.unschedule()
    TickerMgr.clearTimeout(this.timer)
    this._data = results
    this._curIndex = 0
    this.isWaitingForPopup = false
    this.jingpoNum = results.reduce(
      (held, result) => held - essenceOf(result),
      UserModel.instance.getItemNum(ItemEnums.JINGPO),
    )
    this.ok.active = this.again.active = false
    this.purses.opacity = 0
    this.showCurrency()
  }

  // --- the reveal

  private deal(): void {
    GuideMgr.trigger(GuideTrigger.SUMMON_RESULT)
    this.need('drawSkt').active = false
    this.cards = []
    fillRows(this.content, this._data, (node, result, index) => {
      node.scale = this.isTen ? 1 : SINGLE_CARD_SCALE
      this.cards.push(new ResultCard(node, result, placeOf(index, this._data.length)))
    })
    this._newHeroIndexList = this.cards.flatMap((card, index) => (card.isWelcomed ? index : []))
    this.content.opacity = OPAQUE
    MsgMgr.emit('SOUND', Sound.DEAL)
    this.revealNext()
  }

  private revealNext(): void {
    const card = this.cards[this._curIndex]
    if (card) this.scheduleOnce(() => this.reveal(card), SECONDS.betweenCards)
    else this.scheduleOnce(() => this.convert(), SECONDS.beforeConverting)
  }

  private reveal(card: ResultCard): void {
    if (this._newHeroIndexList[0] === this._curIndex) {
      this._newHeroIndexList.shift()
      this.isWaitingForPopup = true
      card.welcome()
      return
    }
    card.reveal()
    this._curIndex++
    this.revealNext()
  }

  /** Any popup without a callback says this when it closes, so only the one that was waited for counts. */
  private resume(): void {
    if (!this.isWaitingForPopup) return
    this.isWaitingForPopup = false
    this.revealNext()
  }

  private convert(): void {
    const duplicates = this.cards.filter(card => card.isDuplicate)
    this.purses.opacity = OPAQUE
    for (const card of duplicates) {
      card.convert()
      if (card.essence) this.flyEssence(card)
    }
    if (duplicates.length) this.timer = TickerMgr.setTimeout(SECONDS.converting, () => this.finish())
    else {
      for (const card of this.cards) card.shine()
      this.finish()
    }
  }

  private flyEssence({ node, essence }: ResultCard): void {
    const { leastDelay, moreDelay, speed } = ESSENCE_FLIGHT
    const goal = this.purses.toLocal(this.essenceIcon.toWorld())
    const { x, y } = this.purses.toLocal(node.need('tx_kuang').toWorld())
    const copy = this.purses.add(clone(this.essenceIcon))
    copy.place(x, y)
    tween(copy)
      .delay(leastDelay + moreDelay * Math.random())
      .to(Math.hypot(goal.x - x, goal.y - y) / speed, { x: goal.x, y: goal.y }, 'quadIn')
      .call(() => {
        this.jingpoNum += essence
        copy.destroy()
      })
      .start()
  }

  protected finish(): void {
    const isGuided = GuideMgr.trigger(GuideTrigger.SUMMON_COUNT, UserModel.instance.info.callTotalNum, true)
    this.ok.active = true
    this.ok.x = isGuided ? 0 : this.okBesideAgain
    this.again.active = !isGuided
    this.isBusy = false
    GuideMgr.trigger(GuideTrigger.SUMMON_REVEALED)
  }

  // --- another draw

  /** Locks the buttons while another draw is under way: until its results are shown, it is refused or too late. */
  protected drawAgain(send: (refused: () => void) => void): void {
    const release = () => {
      TickerMgr.clearTimeout(this.timer)
      this.isBusy = false
    }
    this.isBusy = true
    this.timer = TickerMgr.setTimeout(SECONDS.reply, release)
    send(release)
  }

  protected showAgain(results: DrawResult[]): void {
    this.isBusy = true
    this.reset(results)
    this.deal()
  }
}
