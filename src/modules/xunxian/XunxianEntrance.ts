/*
 * Lists the journeys from FunctionFeaturesDB as rows and opens the one that is tapped. A closed
 * row stops at its picture, lock and unlock hint; an open one gets its reward preview, and Kunlun
 * and Penglai a red dot as well. Kunlun's row also keeps a background badge up to date and asks
 * the server for the pass state, whose answer decides between the preview and the reward box.
 * KunlunModel holds the state that the badge, the box and the way in share.
 */
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { KunlunModel } from './KunlunModel.ts'
import { sendKunlunPass, sendKunlunPassReward } from './requests.ts'
import { showAscent } from './showAscent.ts'

type Entry = Row<'FunctionFeaturesDB'>

/** The box for the whole path of Kunlun. */
const Box = {
  claimable: { animation: '2', color: '#FFE974', text: 2419 },
  claimed: { animation: '3', color: '#908E84', text: 2420 },
} as const

/** The search for the immortals: a gate to each of its journeys. */
export class XunxianEntrance extends UIBase {
  override init(): void {
    this.fullScreen = true
    this.tap('title/btn_common_back', this.hide)
  }

  override start(): void {
    const entries = Object.values(DBMgr.data.FunctionFeaturesDB).filter(
      ({ primaryId }) => primaryId === Feature.XUNXIAN,
    )
    fillRows(this.need('layout'), entries, (item, entry) => this.showEntry(item, entry))
  }

  private showEntry(item: Node, entry: Entry): void {
    const { functionId, rewardPreview, introduceTips, functionBackground, functionName } = entry
    const isOpen = SceneModel.funOpen(functionId)
    item.name = String(functionId)
    item.need('entranceIcon', Sprite).src = `ui/XunxianEntrance#${functionBackground}`
    item.need('entranceIcon', Sprite).grey = !isOpen
    item.need('title', Sprite).src = `ui/XunxianEntrance#${functionName}`
    item.need('lock').active = !isOpen
    item.need('dk_xxwl_jiangli').active = isOpen
    item.need('lab', Label).text = isOpen ? introduceTips : (DBMgr.data.FunctionUnlockDB[functionId]?.clew ?? '')
    // Bound before the check below, so closed rows react too; enter then asks funOpen again at the
    // moment of the tap.
    this.tap(item, () => this.enter(functionId))
    if (!isOpen) return
    if (rewardPreview[0]?.length) GameTool.updateItems(item.need('reward'), rewardPreview)
    if (functionId === Feature.KUNLUN) this.setUpKunlun(item)
    if (functionId === Feature.PENGLAI) RedMgr.bindRed(RedMgr.PENGLAI, item.need('red'), UIEnums.XUNXIANENTRANCE)
  }

  // --- Kunlun

  private setUpKunlun(item: Node): void {
    RedMgr.bindRed(RedMgr.KUNLUNREWARD, item.need('red'), UIEnums.XUNXIANENTRANCE)
    const badge = item.need('trusteeship')
    const refresh = () => showTrusteeship(badge)
    // The background run moves on while this window is open, so the badge is read anew each
    // second. The direct call after it spares the player a wait for the first tick.
    this.schedule(refresh, 1)
    refresh()
    this.tapRequest(item.need('pass'), touch => {
      // The box lies inside the row, whose own tap would otherwise open the ascent as well.
      touch.stop()
      if (KunlunModel.passInfo?.hasReward) sendKunlunPassReward(this.whileOpen(() => showBox(item)))
    })
    // Until the answer comes, the row keeps its preview. Claiming draws the box again through the
    // same function, which turns it from claimable to claimed.
    sendKunlunPass(this.whileOpen(() => showBox(item)))
  }

  private enter(feature: number): void {
    if (!SceneModel.funOpen(feature, true)) return
    if (feature === Feature.KUNLUN) this.enterKunlun()
    else if (feature === Feature.PENGLAI) UIMgr.show(UIEnums.PENGLAIXIANJING)
  }

  /** An ascent that goes on in the background is brought back instead. */
  private enterKunlun(): void {
    // A passed path is refused only when no first reward is left to fetch; with one waiting, the
    // player still gets in.
    if (KunlunModel.passInfo?.pass && !RedMgr.kunlunFirstRewardRed()) TipMgr.langTip(2421 /* 昆仑已登顶，静待新路 */)
    else {
      // Read before showAscent, so that the choice rests on the state at the tap, whatever that
      // call does to the flag.
      const isInBackground = KunlunModel.istrusteeship
      showAscent()
      if (isInBackground) this.hide()
    }
  }

  override hide(): void {
    RedMgr.updateRed(RedMgr.XUNXIAN)
    RedMgr.updateRed(RedMgr.PENGLAI)
    super.hide()
  }
}

function showTrusteeship(badge: Node): void {
  badge.active = KunlunModel.istrusteeship
  if (!badge.active) return
  badge.need('lab1', Label).text = KunlunModel.isAuto
    ? DBMgr.getLang(2331 /* 登仙中 */)
    : DBMgr.getLang(2329 /* 登仙已止 */)
  badge.need('lab2', Label).text = DBMgr.getLang(2332 /* 第…关 */, KunlunModel.getCurIndex())
}

/** Once the whole path is passed, the box takes the place of the preview. */
function showBox(item: Node): void {
  // With no pass info both count as 0, which leaves the preview in place. Pass 1 with hasReward 1
  // shows the claimable box with its red dot; pass 1 with hasReward 0 shows the claimed one
  // without it.
  const { pass, hasReward } = KunlunModel.passInfo ?? { pass: 0, hasReward: 0 }
  const box = item.need('pass')
  const { animation, color, text } = hasReward ? Box.claimable : Box.claimed
  box.active = pass === 1
  for (const name of ['reward', 'plate', 'lab', 'dk_xxwl_jiangli']) item.need(name).active = !box.active
  if (!box.active) return
  box.need('red').active = hasReward === 1
  box.need('box', Skeleton).setAnimation(0, animation, true)
  box.need('lab', Label).text = DBMgr.getLang(text)
  box.need('lab').color = color
}
