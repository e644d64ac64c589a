/*
 * Fills the panel of one labyrinth stage with its required power, star conditions, rewards and
 * buttons. Progress is read from the model at the moment of each call and nothing is kept here, so
 * a changed star count or double-drop allowance shows only once the function in question runs
 * again. A star count of zero marks a stage as not yet cleared, which decides both the rewards and
 * the buttons.
 */
import { smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Sprite, stopTweens } from '#engine'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { fillRows } from '#utils/fillRows.ts'
import { ChaosLabyrinthModel as Model } from './ChaosLabyrinthModel.ts'
import { type LabyrinthStage, runCost } from './rules.ts'

// The right side of the stage screen.

/** The buttons over which a double drop is called out, and the height of that badge. */
const DOUBLE_BADGES = { btnChallenge: 44, btnPass: 47 }

export function showConditions(panel: Node, { id, starDec, BattlePower }: LabyrinthStage): void {
  panel.need('powerLbl', Label).text = BattlePower
  for (const [index, words] of starDec.split('|').entries()) {
    const row = panel.need(`conditions/row${index + 1}`)
    row.need('lb', Label).text = words
    row.need('star', Sprite).src = Model.isHasStar(id, index + 1)
      ? 'ui/public#img_common_starda'
      : 'ui/public2#icon_common_xinxinkong'
  }
}

export function showRewards(panel: Node, { id, firstReward, rewardPreview }: LabyrinthStage): void {
  const isNew = Model.getStarCount(id) === 0
  // Doubles are offered only on a cleared stage: with 3 left, a stage without stars still shows 0
  // and state1, while one with stars shows 3 and state2.
  const doubles = isNew ? 0 : (Model.rspdData?.dualNum ?? 0)
  panel.need('double/state1').active = doubles <= 0
  panel.need('double/state2').active = doubles > 0
  panel.need('double/state2/countLbl', Label).text = `${doubles}${DBMgr.getLang(1147 /* 次 */)}`
  fillRows(
    panel.need('rewards'),
    isNew ? [...firstReward, ...rewardPreview] : rewardPreview,
    (slot, [item, count], index) => {
      const isFirstReward = isNew && index === 0
      Object.assign(ItemView.in(slot), { id: item, num: isFirstReward ? count : 0, first: isFirstReward })
    },
  )
}

export function showChallengeKind(panel: Node, isInstantKill: boolean): void {
  panel.need('btnChallenge', Sprite).src = `ui/ChaosLabyrinth#btn_hdmk_${isInstantKill ? 'yijiannianya' : 'tiaozhan'}`
}

export function showButtons(panel: Node, { id, copy, frontId }: LabyrinthStage): void {
  const isOpen = Model.isUnlockCheckpoint(copy, id)
  // Three states follow from these two flags. Locked shows both gray buttons; open without stars
  // shows a challenge with no cost and the new mark; cleared shows the cost and btnPass.
  const isCleared = isOpen && Model.getStarCount(id) > 0
  const [item, count] = runCost()
  const front = DBMgr.data.ChaosLabyrinthCopyRewardDB[frontId]?.harder ?? 0
  panel.need('btnChallengeGray').active = !isOpen
  panel.need('btnChallengeGray/lock/label', Label).text = DBMgr.getLang(
    1985 /* 通关第…层开启 */,
    Tool.numberToChinese(front),
  )
  panel.need('btnChallenge').active = isOpen
  panel.need('btnChallenge/consume').active = isCleared
  panel.need('btnChallenge/consume/icon', Sprite).src = smallIconOf(item)
  panel.need('btnChallenge/consume/num', Label).text = count
  panel.need('btnPass').active = isCleared
  panel.need('btnPassGray').active = !isCleared
  panel.need('newImg').active = isOpen && !isCleared
  for (const [button, y] of Object.entries(DOUBLE_BADGES)) {
    const badge = panel.need(`${button}/doubleImg`)
    // A tween still running from an earlier call would go on moving the badge, so it is stopped
    // before the height is reset.
    stopTweens(badge)
    badge.y = y
    badge.active = isCleared && (Model.rspdData?.dualNum ?? 0) > 0
    if (badge.active) Model.runDoubleImgAction(badge)
  }
}
