/*
 * Fills one gift row with its text, progress, rewards and claim stage, read from the player's own
 * hero. Stars are capped at the target, so 7 stars against a target of 5 read (5/5); a hero
 * missing from `heroMap` counts as 0.
 */
import { showStage, stageOf } from '#common/claims.ts'
import { Label, type Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'

/** Fills a row, or the panel, of the gifts for stars. */
export function showStarGift(row: Node, gift: Row<'AscendingStarDB'>, claimed: readonly number[]): void {
  const [hero, target] = gift.parameter
  const stars = Math.min(target, UserModel.instance.heroMap[hero]?.starLv ?? 0)
  row.need('descLbl', Label).text = DBMgr.getLang(2386 /* …达到…星 */, DBMgr.data.RoleDB[hero]?.alias ?? '', target)
  row.need('proLbl', Label).text = `(${stars}/${target})`
  GameTool.updateItems(row.need('wupin'), gift.reward)
  showStage(row, ['btnGo', 'btnGet', 'getedImg'], stageOf(stars >= target, claimed.includes(gift.rewardID)))
}
