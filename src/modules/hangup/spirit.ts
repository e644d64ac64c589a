/*
 * Lets the time spent idle show in the strip's spirit: its stage, its animation and what it says.
 * A request brings the idle state, the answer is turned into `_step` and `_vx`, and a line of talk
 * follows. The countdowns `_passtime` and `_talktime` are set here but run in the frame update of
 * view.ts, which calls back for the next poll or line.
 */
import { Label } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { MINUTE, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { askIdleState, idleSeconds } from '#modules/mainpanel/idleIncome.ts'
import type { HangUp } from '#src/HangUp.ts'
import { int } from '#utils/num.ts'
import { pickOne } from '#utils/pickOne.ts'
import { Pace } from './StripState.ts'

/** The idle seconds from which the second, third and fourth stage begin. */
const STAGE_STARTS = [60, 3600, 7200]
/** At the last stage the monsters stop so much earlier. */
const LAST_STAGE_ROOM = 60

export function rqstHangup(strip: HangUp): void {
  // Reset before the check, so that a player without the feature isn't tested again in each frame.
  strip._passtime = 0
  if (SceneModel.funOpen(Feature.IDLE_INCOME)) askIdleState(strip.updateShouyi)
}

export function updateShouyi(strip: HangUp): void {
  const idle = SceneModel.hangupdata
  if (!idle || !strip._node.valid) return
  const seconds = idleSeconds(idle)
  // The next poll comes a second after the server has counted another minute. One that is just due is not put off.
  const isPollDue = seconds % MINUTE <= 1 && strip._passtime > MINUTE / 2
  // With 130 idle seconds the counter is set to 9 and reaches 60 after 51 more, at 181.
  if (!isPollDue) strip._passtime = (seconds % MINUTE) - 1
  // 59 seconds give stage 1, 60 give stage 2, and 7200 or more give stage 4.
  strip._step = 1 + STAGE_STARTS.filter(start => seconds >= start).length
  // `advance` adds this to the contact line, which moves from 60 to 120.
  strip._vx = strip._step > STAGE_STARTS.length ? LAST_STAGE_ROOM : 0
  const animation = `${strip._step}dang${strip._state === Pace.STAND ? '_1' : ''}`
  // Setting the same animation again would start its loop over.
  if (strip.spirit.animation !== animation) strip.spirit.setAnimation(0, animation, true)
  strip.showTalk()
}

export function showTalk(strip: HangUp): void {
  const { maxCheckpointId, threadCheckpoints } = UserModel.instance
  if (maxCheckpointId < int(DBMgr.setting('BUBBLE_HIDING'))) return
  const lines = DBMgr.HangLines(threadCheckpoints?.chapterId ?? 0, strip._step ?? 0)
  if (!lines) return
  const line = pickOne(lines)
  const bubble = strip.field.need('talk')
  bubble.active = line !== undefined && strip.spirit.node.active
  if (!line) return
  bubble.need('label', Label).text = line.lines
  // Counts from now, like the bubble's own time below, so the interval includes the seconds in
  // which the line is visible.
  strip._talktime = line.interval
  strip.startTimer('_bubbletime', line.lengthOfPlay * SECOND_MS, () => {
    bubble.active = false
  })
}

export function profitHandler({ spirit }: HangUp): void {
  if (SceneModel.funOpen(Feature.IDLE_INCOME, true) && spirit.node.active) UIMgr.show(UIEnums.HANGUPPROFIT)
}
