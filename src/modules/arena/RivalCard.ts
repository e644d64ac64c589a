/*
 * Draws one place of the arena's list and decides whether it offers a fight or a sweep. The window
 * calls `show` with new data and reads `rival` and `isCHallenge` back when a button is tapped, so
 * the flag and the visible button have to change together, in `offerFight`.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Label, type Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ArenaInfo, ArenaRival } from './messages.ts'
import { maySweep, robotOf } from './rules.ts'

const ROBOT_FRAME = '1'

/** One of the five rivals, with the button that suits him. */
export class RivalCard {
  readonly node: Node
  rival: ArenaRival | undefined
  /** The card offers a fight, and no sweep. */
  isCHallenge = false

  constructor(node: Node) {
    this.node = node
  }

  show(rival: ArenaRival | undefined, own: ArenaInfo): void {
    // Stored even when undefined, so that the window's handlers find no rival and do nothing for
    // an empty place.
    this.rival = rival
    this.node.need('body').active = rival !== undefined
    if (!rival) return
    const robot = robotOf(rival)
    const { uId, rivalPic, rivalLv, userHeadsFrame, userHeadsFrameExt } = rival
    const avatar = this.node.need('body/PlayerAvatar', PlayerAvatar)
    if (robot) avatar.updateView(uId, robot.image, robot.leaderGrade, ROBOT_FRAME, null, false)
    else avatar.updateView(uId, rivalPic, rivalLv, userHeadsFrame, null, false, userHeadsFrameExt)
    this.node.need('body/TouXian', TouXian).updateView(rival.tianDaoId, robot?.name ?? rival.rivalName ?? '')
    this.node.need('body/fight/power', Label).text = robot?.fightingCapacity ?? rival.fightingValue ?? 0
    this.node.need('body/rank', Label).text = DBMgr.getLang(1115 /* 第…名 */, rival.rank)
    // Decided anew on each call, so a fight that was offered after a refused sweep lasts only
    // until the next `show`.
    this.offerFight(!maySweep(rival, own))
  }

  offerFight(isChallenge: boolean): void {
    this.isCHallenge = isChallenge
    this.node.need('body/btnChallenge').active = isChallenge
    this.node.need('body/btnSteamroll').active = !isChallenge
  }
}
