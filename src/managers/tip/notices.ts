import { FightUpTip } from '#common/FightUpTip.ts'
import { PaoMa } from '#common/PaoMa.ts'
import { SimpleTip } from '#common/SimpleTip.ts'
import { type Node, RichText, stage } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ZOrder } from '#koru/ui/window.ts'
import type { Pair } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import type { ChatRecord } from '../chat/format.ts'
import { DBMgr } from '../DBMgr.ts'
import type { KnownLang } from '../db/texts.ts'
import { TipMgr } from '../TipMgr.ts'

let banner: FightUpTip | undefined

/** A toast over everything else. The text may be marked up; an empty one shows nothing. */
export function showTip(text?: string): void {
  if (!text) return
  const tip = SimpleTip.create(text)
  tip.z = ZOrder.TOAST
  stage.canvas.add(tip)
}

/** A toast of a language text. The values that fill it may be names, so they show as they are. */
export function langTip<Id extends Num>(id: KnownLang<Id>, ...values: Num[]): void {
  TipMgr.showTip(
    DBMgr.getLang<Num>(id, ...values.map(value => (typeof value === 'string' ? RichText.escape(value) : value))),
  )
}

/** Lets a chat line run by, once the marquee is unlocked. */
export function paoma(record: ChatRecord): void {
  if (SceneModel.funOpen(Feature.MARQUEE)) PaoMa.create(record)
}

/** Rewards float up from the node that brought them. */
export function rewardFloatingText(rewards: readonly Pair[], from: Node): void {
  MsgMgr.emit('REWARDFLOATINGTEXT', rewards, from)
}

/** The combat power rises before the player's eyes. */
export function fightUp(before: number, gain: number): void {
  if (!banner?.valid) {
    banner = stage.canvas.add(new FightUpTip())
    banner.z = ZOrder.POWER_BANNER
  }
  banner.show(before, gain)
}
