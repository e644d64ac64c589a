import { clone, Label, type Point, Skeleton, tween } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { fillRows } from '#utils/fillRows.ts'
import { playOnce } from '#utils/playOnce.ts'
import { showPrice, spreadToEdges } from './looks.ts'
import type { DrawnHero, PullReply } from './messages.ts'
import { announcePull, confirmPull, offerReview, sendPull } from './pulls.ts'
import { essenceOf, OPAQUE, QUALITY_ART, ResultCard } from './ResultCard.ts'
import type { Price } from './rules.ts'
import { SummonModel } from './SummonModel.ts'

const Sound = { DRAW: 3022, DEAL: 3026 } as const
const SECONDS = { betweenCards: 0.14, beforeConverting: 0.8, converting: 1.5, reply: 5 }
const ESSENCE_FLIGHT = { leastDelay: 0.4, moreDelay: 0.3, speed: 1800 }
const GRID = { columns: 5, x: 200, y: 262 }
const SINGLE_CARD_SCALE = 1.6
const OK_BESIDE_AGAIN = -170
const CAPTION_BESIDE_PRICE = -52
const SOURCES = [ItemEnums.JINGPO, ItemEnums.GOLD, ItemEnums.CHOUKA]

/** The cards stand in rows around the middle. */
function placeOf(index: number, count: number): Point {
  const [columns, rows] = [Math.min(count, GRID.columns), Math.ceil(count / GRID.columns)]
  return {
    x: ((index % columns) - (columns - 1) / 2) * GRID.x,
    y: ((rows - 1) / 2 - Math.floor(index / columns)) * GRID.y,
  }
}

/** Reveals the heroes of a pull, card by card, and offers the same pull again. */
export class SummonResult extends UIBase {
  private readonly content = this.need('content')
  private readonly purses = this.need('ziyuan')
  private readonly ok = this.need('btn1')
  private readonly again = this.need('btn2')

  private _data: DrawnHero[] = []
  private cards: ResultCard[] = []
  /** The next card to reveal, and the cards whose popup is still due. */
  private _curIndex = 0
  private _newHeroIndexList: number[] = []
  private isWaitingForPopup = false
  /** From the sending of another pull to the end of its reveal. */
  private _isCalling = false
  /** Either the wait for that reply, or the one for the end of the conversion. */
  private timer = 0
  #jingpoNum = 0

  override init(): void {
    this.fullScreen = true
    this.hear('SUMMONRESULT', this.receive)
    this.hear('SUMMONRESULTCONTINUES', this.resume)
    this.hear('UPDATEGOLD', this.showCurrency)
    this.hear('UPDATECHOUKA', this.showCurrency)
    this.tap(this.ok, this.onOk)
    this.tap(this.again, this.onAgain)
    for (const [index, item] of SOURCES.entries()) {
      this.tap(`ziyuan/btn_main_add${index + 1}`, () => {
        if (!this._isCalling && this.purses.opacity) TipMgr.itemWay(item)
      })
    }
    this.atEnd(() => TickerMgr.clearTimeout(this.timer))
    spreadToEdges(this.node, [], ['ziyuan'])
  }

  get jingpoNum(): number {
    return this.#jingpoNum
  }

  set jingpoNum(count: number) {
    this.#jingpoNum = count
    this.purses.need('lb_txt01', Label).text = DBMgr.formatNum(count)
  }

  private get isTen(): boolean {
    return this._data.length > 1
  }

  /** What the same pull would cost now. */
  private get _need(): Price {
    return this.isTen ? SummonModel.getTenUseItem() : SummonModel.getOneUseItem()
  }

  private receive(heroes: DrawnHero[]): void {
    this.show()
    this.reset(heroes)
    this.content.opacity = 0
    MsgMgr.emit('SOUND', Sound.DRAW)
    const best = Math.max(...heroes.map(({ roleId }) => DBMgr.data.RoleDB[roleId]?.quality ?? 0))
    const effect = Global.summonAnimation && QUALITY_ART[best]?.draw
    const skeleton = this.need('drawSkt', Skeleton)
    const animation = best === GameEnum.RoleQualityEnum.purple ? 'animation' : 'animation2'
    if (effect) ResMgr.loadSpine(`effect/${effect}`, skeleton, () => playOnce(skeleton, animation, () => this.deal()))
    else this.deal()
  }

  /** The essence counter is set back by what these heroes brought, to climb as it flies in. */
  private reset(heroes: DrawnHero[]): void {
    this.unschedule()
    TickerMgr.clearTimeout(this.timer)
    this._data = heroes
    this._curIndex = 0
    this.isWaitingForPopup = false
    this.jingpoNum = heroes.reduce(
      (held, hero) => held - essenceOf(hero),
      UserModel.instance.getItemNum(ItemEnums.JINGPO),
    )
    this.ok.active = this.again.active = false
    this.purses.opacity = 0
    this.showCurrency()
  }

  private showCurrency(): void {
    const user = UserModel.instance
    const isFree = !this.isTen && user.summonFreeNum > 0
    const [caption, icon, count] = [
      this.again.need('label', Label),
      this.again.need('icon_juanzhou'),
      this.again.need('lb2'),
    ]
    this.purses.need('lb_txt02', Label).text = user.formatGold
    this.purses.need('lb_txt03', Label).text = user.getItemNumFormat(ItemEnums.CHOUKA)
    caption.text = DBMgr.getLang(this.isTen ? 1552 : isFree ? 1887 : 1553)
    caption.node.x = isFree ? 0 : CAPTION_BESIDE_PRICE
    icon.active = count.active = !isFree
    showPrice(icon, count, this._need)
  }

  // --- the reveal

  private deal(): void {
    GuideMgr.trigger(GuideTrigger.SUMMON_RESULT)
    this.need('drawSkt').active = false
    this.cards = []
    fillRows(this.content, this._data, (node, hero, index) => {
      const role = DBMgr.row('RoleDB', hero.roleId)
      node.active = !!role
      node.scale = this.isTen ? 1 : SINGLE_CARD_SCALE
      if (role) this.cards.push(new ResultCard(node, role, hero, placeOf(index, this._data.length)))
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
      TipMgr.newheroTip(card.role.id)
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
    const goal = this.purses.need('icon1')
    const { x, y } = this.purses.toLocal(node.need('tx_kuang').toWorld())
    const copy = this.purses.add(clone(goal))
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

  private finish(): void {
    const isGuided = GuideMgr.trigger(GuideTrigger.SUMMON_COUNT, UserModel.instance.info.callTotalNum, true)
    this.ok.active = true
    this.ok.x = isGuided ? 0 : OK_BESIDE_AGAIN
    this.again.active = !isGuided
    this._isCalling = false
    GuideMgr.trigger(GuideTrigger.SUMMON_REVEALED)
    offerReview()
  }

  // --- the buttons

  private onAgain(): void {
    if (this._isCalling) return
    const release = () => {
      TickerMgr.clearTimeout(this.timer)
      this._isCalling = false
    }
    confirmPull(this.isTen, () => {
      this._isCalling = true
      this.timer = TickerMgr.setTimeout(SECONDS.reply, release)
      sendPull(this.isTen, reply => this.showAgain(reply), release)
    })
  }

  /** The screen below hears of the pull even if this window has closed meanwhile. */
  private showAgain(reply: PullReply): void {
    announcePull(reply)
    if (!this.valid) return
    this._isCalling = true
    this.reset(reply.shareResult.addHeroRetList ?? [])
    this.deal()
  }

  private onOk(): void {
    if (this._isCalling) return
    MsgMgr.emit('SUMMONBOXREWARDTIP')
    this.hide()
  }

  override hide(): void {
    GuideMgr.trigger(GuideTrigger.SUMMON_COUNT, UserModel.instance.info.callTotalNum)
    super.hide()
  }
}
