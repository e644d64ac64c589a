/*
 * Sends the requests of the ascent, and one that saves a team, and copies what the replies bring
 * into KunlunModel or UserModel. The caller's done runs after that copy, so it can read the model
 * as well as the reply. The rank list is the exception: its reply is handed straight to done and
 * is stored nowhere here.
 */
import { Http } from '#koru/net/Http.ts'
import type { Reply } from '#koru/net/protocol.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer, MessageId, Num } from '#types'
import { int } from '#utils/num.ts'
import { KunlunModel } from './KunlunModel.ts'

// What the ascent asks the server. Each reply goes into the model first, then to the caller.

type Done<K extends MessageId> = (reply: Answer<K>) => void
type Refused = (reply: Reply) => void

const RANKS_SHOWN = 100

export function sendsaveTeam(
  teamType: number,
  teamHeroIdList: readonly string[],
  leader: Num,
  gubaoId?: number,
  creaturId?: number,
  done?: Done<10105>,
): void {
  const team = { teamType, teamHeroIdList, leaderHeroId: int(leader), assistHeroIdList: null, gubaoId, creaturId }
  Http.send(10105, team, reply => {
    // Stored under the type that the reply names, not the one that was asked for.
    UserModel.instance.setTeam(reply.team.teamType, reply.team)
    done?.(reply)
  })
}

/**
 * Only this request takes refused, which is passed on to Http.send.
 */
export function sendKunlunInfo(done?: Done<14105>, refused?: Refused): void {
  const store = (reply: Answer<14105>) => {
    const { kunlunInfo, kunLunHeroMap, fightState, refreshNum } = reply
    const { maxPoint, yesterdayMaxPoint, userModel, userName } = reply
    Object.assign(KunlunModel, { kunlunInfo, kunLunHeroMap, fightState, refreshNum })
    Object.assign(KunlunModel, { maxPoint, yesterdayMaxPoint, userModel, userName })
    done?.(reply)
  }
  Http.send(14105, {}, store, 0, refused)
}

/** Begins the stage anew. */
export function sendKunlunChongzhi(done?: Done<14108>): void {
  Http.send(14108, {}, reply => {
    const { kunlunInfo, kunLunHeroMap, fightState, refreshNum, rewardMap, shareResult } = reply
    Object.assign(KunlunModel, { kunlunInfo, kunLunHeroMap, fightState, refreshNum })
    // A reply without rewardMap brings no reward tip; the state above is stored all the same.
    if (rewardMap) TipMgr.modifyRewardDataTip(rewardMap, shareResult)
    done?.(reply)
  })
}

export function sendKunlunNext(stageId: number, done?: Done<14109>): void {
  Http.send(14109, { stageId }, reply => {
    const { kunlunInfo, userModel, userName } = reply
    Object.assign(KunlunModel, { kunlunInfo, userModel, userName })
    done?.(reply)
  })
}

export function sendKunlunFirstReward(done?: Done<14110>): void {
  Http.send(14110, {}, reply => {
    // Just receivedReward is taken over, so the player's position in the model stays as it was.
    // Before any info has been loaded there is nothing to update.
    if (KunlunModel.kunlunInfo) KunlunModel.kunlunInfo.receivedReward = reply.kunlunInfo.receivedReward
    done?.(reply)
  })
}

export function sendKunlunRank(done?: Done<14111>): void {
  Http.send(14111, { minRank: 1, maxRank: RANKS_SHOWN }, done)
}

/** A strong hero passes without a fight. While the ascent goes on by itself, the screen then walks after him. */
export function sendKunlunSeckill(heroId: Num, tollgateId?: number, done?: Done<14112>): void {
  // A tollgateId of 0 or undefined spreads to nothing, so the field is then left out of the
  // request.
  Http.send(14112, { heroId: int(heroId), ...(tollgateId && { tollgateId }) }, reply => {
    const { kunlunInfo, rewardMap, fightState, userModel, userName } = reply
    // Has to be worked out before kunlunInfo is replaced. With isAuto on and the model at 105, a
    // reply at 106 makes it true; a reply still at 105 makes it false. A model without info counts
    // as 0.
    KunlunModel.isSprint = KunlunModel.isAuto && kunlunInfo.tollgateId > (KunlunModel.kunlunInfo?.tollgateId ?? 0)
    if (KunlunModel.isSprint) {
      // During a sprint the new info waits here, and kunlunInfo is left at the old tollgate.
      KunlunModel.newKunlunInfo = kunlunInfo
      KunlunModel.TempReward = rewardMap ?? {}
    } else KunlunModel.kunlunInfo = kunlunInfo
    if (fightState) KunlunModel.fightState = fightState
    Object.assign(KunlunModel, { userModel, userName })
    done?.(reply)
  })
}

export function sendKunlunPass(done?: Done<14113>): void {
  Http.send(14113, {}, reply => {
    KunlunModel.passInfo = reply
    done?.(reply)
  })
}

/** Claims the box for the whole path. */
export function sendKunlunPassReward(done?: Done<14114>): void {
  Http.send(14114, {}, reply => {
    const { pass, hasReward, rewardMap, shareResult } = reply
    // Only pass and hasReward are overwritten; the other fields that sendKunlunPass stored stay.
    KunlunModel.passInfo = { ...KunlunModel.passInfo, pass, hasReward }
    if (rewardMap) TipMgr.modifyRewardDataTip(rewardMap, shareResult)
    done?.(reply)
  })
}
