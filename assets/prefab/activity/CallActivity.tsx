/*
 * Lays out the summoning event: the round's grand prize with its counters on the left, the targets
 * with their rewards on the right. `CallActivity` is attached to the frame and `CallActivityItem`
 * to the single row inside `Cells`. Both halves take their x from `HALL_BODY.x`, so they move with
 * the body of the hall.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, HALL_BODY, HallFrame, Knob, Num, Plate, Progress, RedDot, Rewards, Rich, Row, Text } from '#kit'
import { CallActivity } from '#modules/activity/CallActivity.ts'
import { CallActivityItem } from '#modules/activity/CallActivityItem.ts'

const art = (frame: string) => `ui/CallActivity#${frame}`
const ROW = { w: 600, h: 112 } as const
const ROW_BAR = { w: 210, x: -178, y: -22 } as const
/**
 * `btnGo`, `btnGet` and `received` all sit at this x, one for each state of a target, so they are
 * meant to show one at a time.
 */
const BUTTON = { x: 222, w: 124, h: 52 } as const
/** The altar with the round's grand prize. */
const ALTAR_X = HALL_BODY.x - 320
/**
 * A row's left edge falls at 196 - 300 = -104 from the body's middle, clear of the plate under the
 * altar, which ends at -160.
 */
const LIST_X = HALL_BODY.x + 196

/**
 * The later `w={0}` overrides the width from `ROW_BAR`, so the number takes the bar's position but
 * not its size.
 */
const target = (
  <Row {...ROW} use={CallActivityItem}>
    <Rich name="descLbl" size={sizes.large} ax={0} x={-282} y={22} />
    <Progress {...ROW_BAR} />
    <Num name="progressLbl" {...ROW_BAR} w={0} />
    <Rewards x={44} scale={0.74} />
    <Btn name="btnGo" text="求仙" tone="blue" {...BUTTON} />
    <Btn name="btnGet" text="领取" {...BUTTON}>
      <RedDot of={[BUTTON.w, BUTTON.h]} active />
    </Btn>
    <sprite name="received" src="ui/public#bq_common_yilingqu" x={BUTTON.x} />
  </Row>
)

export default (
  <HallFrame bg="imgs/bg_qiuxianhuodong" title="限时求仙" use={CallActivity}>
    <sprite src={art('dk_xsqx_paibian')} x={ALTAR_X} y={206}>
      <Text text="本轮大奖" size={sizes.title} bold color={text.titleOnInk} />
    </sprite>
    <Rewards name="bigReward" x={ALTAR_X} y={-20} scale={1.3} />
    <Plate x={ALTAR_X} y={-176} w={320} h={86} />
    <Num text="轮次" size={sizes.body} x={ALTAR_X - 76} y={-158} />
    <Num name="countLbl" size={sizes.title} x={ALTAR_X - 76} y={-190} />
    <Num text="本轮求仙" size={sizes.body} x={ALTAR_X + 64} y={-158} />
    <Num name="proLbl" size={sizes.title} x={ALTAR_X + 64} y={-190} />
    <Cells x={LIST_X} y={-30} w={ROW.w} h={630} gap={10}>
      {target}
    </Cells>
    <Plate x={400} y={328} w={300} h={36} />
    <Text on="ink" name="timeLbl" x={400} y={328} />
    <Knob name="btnRule" src="btn_common_xq" x={590} y={328} />
  </HallFrame>
)
