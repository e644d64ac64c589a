import { Button, Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { GameTool } from '#utils/GameTool.ts'
import { KunlunModel } from './KunlunModel.ts'
import { FOOT, placeOf, type Tollgate } from './rules.ts'

/** A tollgate with a first reward. They are claimed in their order, whichever button is tapped. */
export class KunlunRewardItem extends Component implements ListCell<Tollgate> {
  private readonly button = this.need('btn', Button)

  override onLoad(): void {
    // A button that is switched off still reports its taps.
    onRequestTap(this.button.node, () => this.button.interactable && claim())
  }

  showItem({ id, firstReward }: Tollgate): void {
    const [place, reached] = [placeOf(id), placeOf(KunlunModel.raiseMaxPoint())]
    const claimed = placeOf(KunlunModel.kunlunInfo?.receivedReward ?? FOOT) >= place
    const canClaim = !claimed && reached >= place
    const count = `(${claimed ? place : reached}/${place})`
    this.need('lab', Label).text = DBMgr.getLang(1100 /* 登临第{0}层 */, place) + count
    GameTool.updateItems(this.need('rewards'), firstReward)
    this.need('claimed').active = claimed
    this.button.node.active = !claimed
    this.button.need('lb', Label).text = canClaim ? DBMgr.getLang(1103 /* 领取 */) : DBMgr.getLang(1453 /* 未达成 */)
    this.button.interactable = canClaim
  }
}

function claim(): void {
  KunlunModel.sendKunlunFirstReward(({ rewardMap, shareResult }) => {
    // Nobody but the ascent's own windows listens for "no activity".
    MsgMgr.emit('REFRESHVIEW', 0)
    if (rewardMap) TipMgr.modifyRewardDataTip(rewardMap, shareResult)
    RedMgr.updateRed(RedMgr.KUNLUNFIRSTREWARD)
  })
}
