import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { GainResult, Rewards, RewardTipData } from '#model/scene/rewards.ts'
import { popupChain, popupsFor } from '#utils/popupChain.ts'
import type { GainedItems } from './events.ts'
import { newheroTip, newWeaponTip } from './heroes.ts'
import { getActiveGubaoTip, getGubaoTip } from './treasures.ts'

/** The reward window with what was won. */
export function showItems(reward?: Rewards | RewardTipData | GainedItems): void {
  if (reward) UIMgr.dispatch(UIEnums.GETITEMTIP, 'GETITEMS', reward)
  else flog.log('reward is null')
}

/** What comes before the rewards, a window for each, in this order. */
const firsts = [
  ['newHeroList', newheroTip],
  ['newGubaoList', (id: number, next: () => void) => getGubaoTip(id, true, next)],
  ['newWeaponList', newWeaponTip],
  ['newActiveGubaoList', (id: number, next: () => void) => getActiveGubaoTip(id, true, next)],
] as const

/**
 * Shows what a reply brought: whoever and whatever the player has for the first time, one after the other, and then all
 * of it. `cb` runs when the reward window closes.
 */
export function modifyRewardDataTip(
  reward?: Rewards,
  shareResult?: GainResult,
  style = 1,
  markupType?: number,
  special?: Rewards,
  cb?: () => void,
  str?: string,
): void {
  const data = SceneModel.modifyRewardData(reward, shareResult, special)
  Object.assign(data, { style: style || 1, markupType, isModify: true, cb, str })
  const popups = firsts.flatMap(([list, open]) => popupsFor(data[list].splice(0), open))
  popupChain(popups, () => showItems(data))
}
