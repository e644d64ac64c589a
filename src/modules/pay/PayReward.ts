/*
 * Lets the player page through the treasures and make them in order, each paid for with the item
 * its step consumes. Three nodes are enough for any number of steps: one shows the step in view,
 * the others its neighbours, and `turnPage` moves the node left behind to the front. The server's
 * last made id decides the status of every step. `_refreshSubPage` stores that status in the page,
 * where `_onPageBtn` reads it to choose between leading to a payment page and making the treasure.
 */
import { showCost } from '#common/costs.ts'
import { clone, Label, type Node, Sprite, stopTweens, type TouchInfo, tween } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TreasureKind } from '#enums/TreasureKind.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { treasurePairs } from '#managers/db/treasures.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { int } from '#utils/num.ts'
import { PayUIBase } from './PayUIBase.ts'

type Step = Row<'accumulateRechargeDB'>

declare module '#types' {
  interface Messages {
    /** The last treasure that was made for recharge points; 0 before the first. */
    13901: { ask: object; answer: { accumulateRechargeId: number } }
    /** Makes the next one. */
    13902: { ask: object; answer: { accumulateRechargeId: number; shareResult?: GainResult } }
  }
}

/**
 * `GETED` is behind the player and `LOCK` still ahead. The step whose turn it is has `RECHARGE`
 * while the cost is not covered and `CAN` once it is.
 */
const Status = { GETED: 1, LOCK: 2, RECHARGE: 3, CAN: 4 } as const
type Status = (typeof Status)[keyof typeof Status]

/** The button's picture and caption while a treasure has not been made. */
const BUTTONS = {
  [Status.LOCK]: { frame: 'btn_common_hui', lang: 1271 /* 暂未开放 */, color: '#ffffff', outline: '#565857' },
  [Status.RECHARGE]: { frame: 'btn_common_red', lang: 1870 /* 获取福缘 */, color: '#fff0e3', outline: '#bf513f' },
  [Status.CAN]: { frame: 'btn_common_yellow', lang: 1103 /* 领取 */, color: '#fff7dd', outline: '#a15e2a' },
}

const PAGE_WIDTH = 1034
const FAR_AWAY = 9999
const SLIDE_SECONDS = 0.1
const ARROW_PAUSE_SECONDS = 0.3
const BAR_WIDTH = 280
const MAX_TAP_DISTANCE = 8

/** One of the three nodes that show the step in view and its neighbours in turn. */
interface Page {
  node: Node
  /**
   * Position in `steps`, not an id. It may be -1 or `steps.length` for a neighbour beyond either
   * end, whose node is then hidden.
   */
  index: number
  status: Status
}

/** Makes one treasure after the other from recharge points. */
export class PayReward extends PayUIBase {
  private _rqstd: Answer<13901> | undefined
  private readonly steps: readonly Step[] = Object.values(DBMgr.data.accumulateRechargeDB)
  private _curPageIndex = 0
  /** How far the finger has dragged the pages. */
  private dis = 0
  /**
   * False during the short pause after an arrow was tapped; dragging does not look at it.
   */
  private _isBtnScroll = true
  private readonly pageView = this.need('PageView')
  private pages: Page[] = []

  protected override initSeting(): void {
    this.moduleName = UIEnums.PAYREWARD
  }

  override onLoad(): void {
    this.tap('btn_left', this._onBtnLeft)
    this.tap('btn_right', this._onBtnRight)
    this.pageView.on('touchstart', this.onTouchStart, this)
    this.pageView.on('touchmove', this.onTouchMove, this)
    this.pageView.on('touchend', this.onTouchEnd, this)
    this.pageView.on('touchcancel', this.onTouchEnd, this)
    // Affordability is counted from the items the player holds, so a change of items can switch a
    // page between `RECHARGE` and `CAN`.
    this.hear('COMMONITEMCHANGE', this.refreshPages)
  }

  override start(): void {
    this._refershJifen()
    this._rqst()
  }

  private _rqst(): void {
    this.request(13901, {}, reply => {
      this._rqstd = reply
      this._initPageContent()
    })
  }

  override flushData(): void {
    // Refreshes the statuses in place. Going through `_initPageContent` again would clone further
    // nodes and throw the player back to the current step.
    this.request(13901, {}, reply => {
      this._rqstd = reply
      this.refreshPages()
    })
  }

  /** The step that can be made next, or the last one. */
  private get _unlockMaxPageIndex(): number {
    // Ids count from 1 and positions from 0, so the last made id is also the position of the next
    // step. With 10 steps, 3 made gives position 3, the fourth step; 10 made gives min(10, 9) = 9.
    return Math.min(this._rqstd?.accumulateRechargeId ?? 0, this.steps.length - 1)
  }

  private _initPageContent(): void {
    const [pattern] = this.pageView.children
    if (!pattern) return
    this._curPageIndex = this._unlockMaxPageIndex
    const nodes = [pattern, clone(pattern), clone(pattern)]
    this.pages = nodes.map((node, place) => {
      // The pattern already hangs in the view, so just its two clones are added. The three nodes
      // then stand at -1034, 0 and 1034.
      if (place) this.pageView.add(node)
      node.x = (place - 1) * PAGE_WIDTH
      const button = node.need('pulic_btn_yellow')
      this.tapRequest(button, this._onPageBtn)
      // The status is provisional; `_refreshSubPage` replaces it as soon as the page is filled.
      return { node, index: this._curPageIndex + place - 1, status: Status.LOCK }
    })
    for (const page of this.pages) this._initPage(page)
    this._refreshScrollBtns(this._curPageIndex)
  }

  private getPage(index: number): Page | undefined {
    return this.pages.find(page => page.index === index)
  }

  private _initPage(page: Page): void {
    const { node, index } = page
    const step = this.steps[index]
    // Neighbours beyond the ends have no step and are hidden, which keeps the three nodes valid at
    // the first and last step.
    node.active = step !== undefined
    // A step names an item, and the first parameter of that item is the id of the treasure.
    const treasure = step && DBMgr.row('GubaoDB', DBMgr.row('itemsDB', step.gubaoId)?.param[0] ?? 0)
    if (!treasure) return
    const skill = treasure.type === TreasureKind.SPECIAL ? DBMgr.row('GubaoSkillDB', treasure.skill) : undefined
    node.need('lab_name', Label).text = treasure.name
    node.need('icon', Sprite).src = `icon/${treasure.img}`
    node.need('lab_skill').active = skill !== undefined
    node.need('lab_skill', Label).text = skill?.describe ?? ''
    // The attributes are those of a treasure at level 0 with one star, cut to the first two.
    const attributes = treasurePairs({ id: treasure.id, lv: 0, starLv: 1 }).slice(0, 2)
    fillRows(node.need('atts'), attributes, (line, [key, value]) => {
      line.need('', Label).text = AttMgr.formatAtt(key, value)
    })
    GameTool.updateItems(node.need('reward'), step.reward)
    this._refreshSubPage(page)
  }

  private refreshPages(): void {
    for (const page of this.pages) this._refreshSubPage(page)
  }

  private _refreshSubPage(page: Page): void {
    const { node, index } = page
    // The parts filled here change with items and progress; what belongs to the step for good is
    // left to `_initPage`.
    const step = this.steps[index]
    if (!step) return
    const [item = 0, count = 0] = step.consume[0] ?? []
    const [have, need] = [UserModel.instance.getItemNum(item), int(count)]
    page.status = this.statusOf(step, have >= need)
    const isCurrent = page.status === Status.RECHARGE || page.status === Status.CAN
    node.need('bar').active = node.need('consume').active = isCurrent
    node.need('geted').active = page.status === Status.GETED
    node.need('lab_unlock_tip').active = page.status === Status.LOCK
    // Capped at the full width: 150 of 200 gives 280 * 0.75 = 210, while 300 of 200 stays at 280.
    // The label beside it shows the uncapped numbers.
    node.need('bar/pro').width = BAR_WIDTH * Math.min(1, have / need)
    node.need('bar/lab_pro', Label).text = `${have}/${need}`
    showCost(node.need('consume'), item, count)

    const button = node.need('pulic_btn_yellow')
    button.active = page.status !== Status.GETED
    button.need('red').active = page.status === Status.CAN
    // `BUTTONS` has no entry for a made treasure, so this return has to come before the lookup.
    if (page.status === Status.GETED) return
    const { frame, lang, color, outline } = BUTTONS[page.status]
    const caption = button.need('lb', Label)
    button.need('', Sprite).src = `ui/public#${frame}`
    caption.text = DBMgr.getLang(lang)
    caption.node.color = color
    caption.outline = outline
  }

  private statusOf({ id }: Step, isAffordable: boolean): Status {
    // If 3 was made last, `current` is 4: step 3 is `GETED`, step 5 is `LOCK`, and step 4 depends
    // on whether its cost is covered.
    const current = (this._rqstd?.accumulateRechargeId ?? 0) + 1
    if (id !== current) return id < current ? Status.GETED : Status.LOCK
    return isAffordable ? Status.CAN : Status.RECHARGE
  }

  private _refershJifen(): void {
    this.need('huobi/item1/label', Label).text = UserModel.instance.getItemNum(ItemEnums.RECHARGE_POINT)
  }

  private _onPageBtn(): void {
    // All three buttons share this handler, so the page is found by the position in view and not
    // by the button tapped.
    const page = this.getPage(this._curPageIndex)
    const step = this.steps[this._curPageIndex]
    if (!page || !step) return
    if (page.status === Status.RECHARGE) TipMgr.jumpCanPayPage(step.jump, this.whileOpen(this.hide))
    else if (page.status === Status.CAN) {
      this.request(13902, {}, ({ accumulateRechargeId, shareResult }) => {
        TipMgr.modifyRewardDataTip(step.reward, shareResult)
        // The new id has to be stored before `refreshPages`, which works out from it that this
        // step is made and the next one has its turn.
        this._rqstd = { accumulateRechargeId }
        this._refershJifen()
        this.refreshPages()
        // the player may have turned the page meanwhile
        if (this.steps[this._curPageIndex] === step) this.turnPage(1)
      })
    }
  }

  // Turning pages

  private onTouchStart(): void {
    this.dis = 0
  }

  private onTouchMove(touch: TouchInfo): void {
    for (const { node } of this.pages) {
      // A slide still running would go on setting `x` and pull the page away from the finger.
      stopTweens(node)
      node.x += touch.dx
    }
    this.dis += touch.dx
    // the button moves along under the finger, and must not take the drag for a tap
    if (Math.abs(this.dis) > MAX_TAP_DISTANCE) touch.take(this.pageView)
  }

  private onTouchEnd(): void {
    // Dragging to the left gives a negative distance and brings the next step. Zero means a plain
    // tap, which leaves the pages alone.
    if (this.dis) this.turnPage(this.dis < 0 ? 1 : -1)
  }

  /** Past the first or the last step the pages only spring back. */
  private turnPage(way: 1 | -1): void {
    // Cleared at once, so that a further end or cancel event without a new drag turns nothing.
    this.dis = 0
    const index = this._curPageIndex + way
    // The node on the side being left. With 3, 4 and 5 loaded and 4 in view, turning by 1 frees
    // the node of 3, makes 5 current and gives the freed node 6.
    const freed = this.getPage(this._curPageIndex - way)
    if (freed && this.steps[index]) {
      this._curPageIndex = index
      freed.index = index + way
      // Put far out on the side it now belongs to, so that it slides in from there and does not
      // cross the view.
      freed.node.x = way * FAR_AWAY
      // Needs the new `index`, from which it picks the step to show.
      this._initPage(freed)
    }
    // Runs even if no turn was possible; with the position unchanged, this is what brings dragged
    // pages back to their places.
    this.setPagePos()
    this._refreshScrollBtns(this._curPageIndex)
  }

  private setPagePos(): void {
    for (const { node, index } of this.pages) {
      // Ends an earlier slide, so that two tweens never compete for the same `x`.
      stopTweens(node)
      tween(node)
        .to(SLIDE_SECONDS, { x: (index - this._curPageIndex) * PAGE_WIDTH })
        .start()
    }
  }

  private _refreshScrollBtns(index: number): void {
    this.need('btn_left').active = index > 0
    this.need('btn_right').active = index < this.steps.length - 1
  }

  private _onBtnLeft(): void {
    this.turnByArrow(-1)
  }

  private _onBtnRight(): void {
    this.turnByArrow(1)
  }

  private turnByArrow(way: 1 | -1): void {
    // Unlike a drag, an arrow does nothing at the ends or before the first answer. The pause of
    // 0.3 seconds outlasts the slide of 0.1, so each slide started by an arrow can finish before
    // the next.
    if (!this._isBtnScroll || !this._rqstd || !this.steps[this._curPageIndex + way]) return
    this._isBtnScroll = false
    this.scheduleOnce(() => {
      this._isBtnScroll = true
    }, ARROW_PAUSE_SECONDS)
    this.turnPage(way)
  }
}
