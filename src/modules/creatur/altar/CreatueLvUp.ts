/*
 * Spends items to raise the level that the creatures share, and shows the strongest creature
 * beside the price. `showPrices` picks the state of the buttons from the level, the feed progress
 * and the creatures owned. Both feeding and a confirmed breakthrough go through `press`, which
 * sends the same request, and the server's reply leads to `showGrowth` and a redraw.
 */
import { fontFiles } from '#art/style.ts'
import { ChangeNum } from '#common/ChangeNum.ts'
import { smallIconOf } from '#common/costs.ts'
import { Label, Node, Skeleton, Sprite, tween } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { isLocked } from '#koru/ui/locks.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import { CreaturModel } from '../CreaturModel.ts'
import { attributeOf, eachAttribute, fillBar, showAttributes } from '../cards.ts'
import { feedCost, kindOf } from '../rules.ts'
import { AltarPage } from './AltarPage.ts'

const CURRENCIES = [5001, 5003]
const RISE = { color: '#409a43', size: 22, x: 10, y: -14, slide: -20, seconds: 0.5 }

const user = () => UserModel.instance
/**
 * Relies on the list having its strongest creature first; without creatures the power counts as 0.
 */
const bestPower = () => SceneModel.haveScreaturList()[0]?.clientFight ?? 0

/** Feeds the level that all creatures share. */
export class CreatueLvUp extends AltarPage {
  /** Its lock stands for any press, also that of the breakthrough window. */
  private readonly feedButton = this.need('feedGroup/btnLvUp')
  private readonly attributes = this.need('strongest/attributes')
  private strongest: CreaturRecord | undefined

  override init(): void {
    // `CreaturBreak` emits this on confirmation. It takes the feed button's lock although another
    // button was pressed, so both ways of pressing exclude each other.
    this.hear('CREATURBREAKHANDLE', () => this.lockDuring(this.feedButton, () => this.press()))
    // Food may be bought at its sources while this window stays open.
    this.hear('HIDE', () => this.isShow && this.showPrices())
    this.tapRequest(this.feedButton, this.press)
    // While a press is still under way, the breakthrough window does not open.
    this.tap('breakGroup/btnBreak', () => isLocked(this.feedButton) || UIMgr.show(UIEnums.CREATURBREAK))
    this.tap('btnGray', () => TipMgr.langTip(1891 /* 请先孵化一只灵兽 */))
    for (const item of CURRENCIES) this.tap(`currency${item}/add`, () => TipMgr.itemWay(item))
  }

  override flushData(): void {
    this.start()
  }

  override start(): void {
    this.strongest = CreaturModel.getMaxFightCreatur()
    this.need('strongest').active = !!this.strongest
    this.need('empty').active = !this.strongest
    if (this.strongest) {
      showAttributes(this.attributes, this.strongest)
      this.need('drawing', Sprite).src = `roleBig/${kindOf(this.strongest)?.drawing}`
    }
    this.showPrices()
  }

  /**
   * Computed afresh at each use, since it depends on the items owned. A player without a feed
   * record counts as level 1 with no experience.
   */
  private get cost() {
    return feedCost(user().creaturFeedMap ?? { lv: 1, exp: 0 }, item => user().getItemNum(item))
  }

  private showPrices(): void {
    for (const item of CURRENCIES) {
      this.need(`currency${item}/icon`, Sprite).src = smallIconOf(item)
      this.need(`currency${item}/lb`, Label).text = user().getItemNumFormat(item)
    }
    // Exactly one of four nodes shows: `imgFull` at the highest level, `btnGray` without a
    // creature or feed record, and otherwise `breakGroup` or `feedGroup`. The price below is
    // filled in for the last two alone.
    const { creaturLv: level, creaturFeedMap: feed, creaturMap } = user()
    const { isBreak, item, count, need } = this.cost
    const isFull = level >= CreaturModel.maxCreaturLv
    const mayGrow = !isFull && !!feed && Object.keys(creaturMap).length > 0
    this.need('imgFull').active = isFull
    this.need('btnGray').active = !isFull && !mayGrow
    this.need('feedGroup').active = mayGrow && !isBreak
    this.need('breakGroup').active = mayGrow && isBreak
    if (!mayGrow) return

    const group = this.need(isBreak ? 'breakGroup' : 'feedGroup')
    const price = group.need(`${isBreak ? 'btnBreak' : 'btnLvUp'}/cost`)
    price.need('icon', Sprite).src = smallIconOf(item)
    price.need('num', Label).text = DBMgr.formatNum(count)
    group.need('lvLbl', Label).text = isBreak ? `${level}/${level}` : level
    if (isBreak) return
    // With 30 experience of 120 needed, the bar stands at 0.25 and the label reads 30/120.
    fillBar(group.need('gauge'), feed.exp / need)
    group.need('gauge/expLbl', Label).text = `${feed.exp}/${need}`
  }

  private press(): void {
    const { item, count } = this.cost
    // Too few items open the list of their sources, and no request is sent.
    if (user().getItemNum(item) < count) return void TipMgr.itemWay(item)
    // Taken before the request, because the reply is compared with these old values.
    const [level, power] = [user().creaturLv, bestPower()]
    // Just the growth display depends on the window; the change in power and the red dot are
    // handled on every successful reply.
    const showGrowth = this.whileOpen(() => this.showGrowth(user().creaturLv > level))
    Http.send(13460, {}, () => {
      AttMgr.showSubFight(power, bestPower())
      showGrowth()
      RedMgr.updateRed(RedMgr.CREATURLVUP)
    })
  }

  private showGrowth(isNewLevel: boolean): void {
    if (isNewLevel) {
      this.need('effect').active = true
      this.need('effect', Skeleton).setAnimation(0, 'animation')
    }
    // Has to come before `start`, which redraws the same rows: the rise is the new value less the
    // number still on the label.
    const { strongest } = this
    if (strongest)
      eachAttribute(this.attributes, (row, key) => showRise(row.need('value', Label), attributeOf(strongest, key)))
    this.start()
  }
}

/**
 * A label at 120 with a new value of 135 gets a "+15" that slides for half a second and then
 * removes itself, while the label counts up.
 */
function showRise(label: Label, value: number): void {
  const rise = new Node('rise')
  rise.use(Label, { text: `+${value - int(label.text)}`, size: RISE.size, font: fontFiles.serif })
  rise.color = RISE.color
  rise.anchorX = 0
  rise.place(label.node.x + RISE.x, label.node.y + RISE.y)
  // A sibling of the label, so that the label's own coordinates apply to it.
  label.node.parent?.add(rise)
  tween(rise)
    .by(RISE.seconds, { x: RISE.slide })
    .call(() => rise.destroy())
    .start()
  new ChangeNum(label, value, RISE.seconds)
}
