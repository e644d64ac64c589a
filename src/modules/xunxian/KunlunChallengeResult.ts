/*
 * Compares yesterday's highest tollgate with the current one in three lines, and marks a new
 * record.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { KunlunModel } from './KunlunModel.ts'
import { FOOT, placeOf } from './rules.ts'

/** All three heroes have fallen: how far the run has led. */
export class KunlunChallengeResult extends UIBase {
  override init(): void {
    this.tap('dk_common_menhei80', this.hide)
  }

  override show(): void {
    const yesterday = KunlunModel.yesterdayMaxPoint || FOOT
    const lines = [
      DBMgr.getLang(2132 /* 昨日止步：第{0}层 */, placeOf(yesterday)),
      DBMgr.getLang(2133 /* 如今登临：第{0}层 */, KunlunModel.getCurIndex()),
      DBMgr.getLang(2134 /* 仙路漫漫，来日再登 */),
    ]
    // Cleared on showing, so that neither the reward window's closing nor the return from the
    // background announces the same defeat again.
    KunlunModel.isAllDie = false
    for (const [index, line] of lines.entries()) this.need(`lab${index + 1}`, Label).text = line
    // Equal ids are no record, and missing progress counts as the foot.
    this.need('xinjilu').active = yesterday < (KunlunModel.kunlunInfo?.tollgateId ?? FOOT)
    super.show()
  }
}
