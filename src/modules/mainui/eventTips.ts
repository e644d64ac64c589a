import { marks, type Node, RichText, Skeleton, Sprite, type TouchInfo } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { BossRanks } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { WORLD_BOSS_TEMPLATE } from '#modules/activityworldboss/rules.ts'
import { DaoyunModel } from '#modules/Daoyun/DaoyunModel.ts'
import type { MainUI } from '#src/MainUI.ts'
import type { Num } from '#types'
import { underlinedName } from './tips.ts'

declare module '#types' {
  interface Messages {
    /** The player's ranks against the world boss. */
    13663: { ask: object; answer: { bossRankMap?: Partial<BossRanks> | null } }
  }
}

declare module '#src/engine/marks.ts' {
  interface Marks {
    /** The item that a tip calls out, and that a tap on it explains. */
    rewardId?: Num
  }
}

/** Ranks on the whole server up to this one are told in place of that in the group. */
const LAST_OVERALL_RANK = 30

/** The stages of the world boss's entrance. */
const Stage = { PREVIEW: 1, OPEN: 2, SECOND_BOSS: 3 } as const
/** `stage` of an activity's row. */
const SECOND_STAGE = 2

export function _refreshWorldBossActivityStatus(screen: MainUI): void {
  const button = screen._uiLeft.need('btnBoss')
  const activity = ActivityModel.getTemplateCurActivity(WORLD_BOSS_TEMPLATE)
  button.active = activity !== undefined
  if (activity === undefined) return
  const firstStage = SceneModel.funOpen(Feature.WORLD_BOSS) ? Stage.OPEN : Stage.PREVIEW
  const stage = DBMgr.activityToStageValue(activity) === SECOND_STAGE ? Stage.SECOND_BOSS : firstStage
  if (stage === screen._refreshWorldBossStat) return
  screen._refreshWorldBossStat = stage
  screen._refreshWorldBossRankTip()
  const effect = button.need('uiEft', Skeleton)
  const path = stage === Stage.SECOND_BOSS ? 'effect/uiEft_bossrukou2' : 'effect/uiEft_bossrukou1'
  ResMgr.loadSpine(path, effect, () => effect.setAnimation(0, stage === Stage.OPEN ? 'animation2' : 'animation', true))
}

export function scheduleWorldBossRank(screen: MainUI): void {
  if (!ActivityModel.isOpeningAct(WORLD_BOSS_TEMPLATE) || !SceneModel.funOpen(Feature.WORLD_BOSS)) return
  Http.send(13663, {}, ({ bossRankMap: ranks }) => {
    if (screen.valid)
      SceneModel.activityBossRankMap = { sortNum: ranks?.sortNum ?? 0, groupSortNum: ranks?.groupSortNum ?? 0 }
  })
}

function callOut(tip: Node, words: string, item?: Num): void {
  tip.active = words !== ''
  tip.need('rt_1', RichText).text = words
  marks(tip).rewardId = item
}

function tellRank(tip: Node, rank: number): void {
  tip.need('rt_rank', RichText).text = DBMgr.getLang(1925 /* 第{0}名 */, rank)
}

/** Calls out a reward that is still to be won, else the player's rank, else that taking part pays. */
export function _refreshWorldBossRankTip(screen: MainUI): void {
  const button = screen._uiLeft.need('btnBoss')
  if (!button.active) return
  const [rewardTip, rankTip] = [button.need('tip_reward'), button.need('tip_rank')]
  const rewards = DBMgr.worldBossDamageRewardList(ActivityModel.getTemplateCurActivity(WORLD_BOSS_TEMPLATE) ?? 0)
  const reward = rewards?.find(({ id, bubble }) => bubble === 1 && !UserModel.instance.bossReceivedList.includes(id))
  const item = reward?.Reward[0]?.[0]
  const { sortNum, groupSortNum } = SceneModel.activityBossRankMap
  rankTip.active = !reward && groupSortNum > 0
  if (reward) {
    callOut(rewardTip, DBMgr.formatContent(reward.word, [underlinedName(item)]), item)
    return
  }
  if (!rankTip.active) {
    callOut(rewardTip, DBMgr.getLang(2407 /* 参与挑战即可获得奖励 */))
    return
  }
  const isOverall = sortNum >= 1 && sortNum <= LAST_OVERALL_RANK
  rewardTip.active = false
  rankTip.need('global').active = rankTip.need('tagImg').active = isOverall
  rankTip.need('group').active = !isOverall
  tellRank(rankTip, isOverall ? sortNum : groupSortNum)
}

/** A tip without an item is a part of its button. */
export function bossRewardHandler(touch: TouchInfo): void {
  const { rewardId } = marks(touch.currentTarget)
  if (!rewardId) return
  TipMgr.itemTip(rewardId)
  touch.stop()
}

export function refreshYiShouLaiXiBtn(screen: MainUI): void {
  const button = screen._uiLeft.need('btnYiShouLaiix')
  const activity = DaoyunModel.getActivity()
  button.active = activity !== undefined
  if (activity?.label) ResMgr.loadSpriteFrame('ui/main', activity.label, button.need('an_zhucheng_hsbz', Sprite))
  screen.updateYiShouLaiXiTip()
}

/** Calls out the player's rank in the secret realm, or without one what its shop has. */
export function updateYiShouLaiXiTip(screen: MainUI): void {
  const button = screen._uiLeft.need('btnYiShouLaiix')
  if (!button.active) return
  const [rewardTip, rankTip] = [button.need('rewardGroup'), button.need('rankGroup')]
  const { daoYunRank } = UserModel.instance
  rankTip.active = daoYunRank > 0
  if (rankTip.active) {
    rewardTip.active = false
    tellRank(rankTip, daoYunRank)
    return
  }
  const item = DaoyunModel.getShopBubbleData()?.commodity[0]?.[0]
  callOut(
    rewardTip,
    item ? DBMgr.getLang(2411 /* 可兑换{0} */, underlinedName(item)) : DBMgr.getLang(2413 /* 商店有新的宝物上架 */),
    item,
  )
}
