/*
 * Draws the weekly card page: the card's picture on the left, and on the right two reward sheets
 * with the days left and a button below. The rewards, the day count and the buttons have names for
 * WeeklyCardActivity to find. The count and all three buttons start hidden until the page knows
 * the card's state.
 */
import { gold, sizes, text } from '#art/style.ts'
import { Btn, HALL_BODY, HallFrame, Num, PriceNum, Rewards } from '#kit'
import { WeeklyCardActivity } from '#modules/activity/WeeklyCardActivity.ts'
import type { Child } from '#src/prefab/jsx.ts'

const art = (name: string) => `ui/weeklyCard#${name}`

const CARD = HALL_BODY.x - 310
const COLUMN = HALL_BODY.x + 170
const SHEET = { w: 560, h: 176 }

/**
 * Caption and note are anchored at opposite ends, 24 in from the edges: with a width of 560 they
 * start at -256 and end at 256, whatever their length.
 */
const sheet = (caption: string, note: string, y: number): Child => (
  <sprite src={art('dk_zhouka_jiangli')} mode="sliced" x={COLUMN} y={y} {...SHEET}>
    <Num text={caption} size={sizes.large} color={text.titleOnInk} ax={0} x={-SHEET.w / 2 + 24} y={62} />
    <Num text={note} size={sizes.body} ax={1} x={SHEET.w / 2 - 24} y={62} />
  </sprite>
)

/**
 * One place for three buttons, so at most one may be active at a time. It has no key named button,
 * so spreading it leaves the button={false} of btnGeted in force.
 */
const button = { x: COLUMN, y: -226, w: 260, h: 74 }

export default (
  <HallFrame title="周卡" bg="imgs/weekly_card" use={WeeklyCardActivity}>
    <sprite src={art('img_zhouka')} x={CARD} y={-20} />
    {sheet('购买立得', '当场到手', 166)}
    <Rewards name="recharge_rewards" x={COLUMN} y={146} />
    {sheet('每日好礼', '连领七日，每日5:00更新', -30)}
    <Rewards name="daily_rewards" x={COLUMN} y={-50} />
    <node name="timeNode" x={COLUMN} y={-156} active={false}>
      <Num text="剩余天数：" size={sizes.body} ax={1} x={20} />
      <Num name="timeLbl" size={sizes.large} color={gold.light} ax={0} x={24} />
    </node>
    <Btn name="btnRecharge" tone="red" {...button} active={false}>
      <PriceNum name="label" size={sizes.title} y={2} />
    </Btn>
    <Btn name="btnGet" text="领取" size={sizes.title} {...button} active={false} />
    <Btn name="btnGeted" text="今日已领取" tone="grey" button={false} {...button} active={false} />
  </HallFrame>
)
