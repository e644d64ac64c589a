/*
 * Lays out the welfare page for two cards, mirrored 266 units left and right of centre, from one
 * shared `Card` piece. Both cards hang under a `WelfareFrame` bound to `MonthCardActy`, and the
 * digit at the end of most node names tells one card's nodes from the other's. The buttons and the
 * glow start inactive.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, DiscountBtn, Num, RedDot, Rewards, Small, WelfareFrame } from '#kit'
import { MonthCardActy } from '#modules/welfare/MonthCardActy.ts'

const art = (frame: string) => `ui/monthCard#${frame}`
/**
 * Three buttons of a card are stacked on this one spot, so showing two at once would overlap them.
 */
const BUTTON = { w: 240, h: 66, y: -222 } as const

interface CardProps {
  name: string
  /** Ends the names of its nodes. */
  digit: number
  /**
   * Completes two art frame names: `putong` gives `dk_yueka_putong` and `wz_yueka_putong`.
   */
  look: string
  x: number
}

/**
 * Returns loose siblings, so the `Rewards` node hangs directly under the card. With y 62 the
 * caption lands at 106 and the icons at 50.
 */
const rewardRow = (name: string, caption: string, y: number) => [
  <sprite src={art('dk_yueka_jiangli')} mode="sliced" w={456} h={122} y={y} />,
  <Small text={caption} on="ink" ax={0} x={-212} y={y + 44} />,
  <Rewards name={name} y={y - 12} scale={0.94} />,
]

const Card = ({ name, digit, look, x }: CardProps) => (
  <sprite name={name} src={art(`dk_yueka_${look}`)} x={x} y={6}>
    <sprite src={art(`wz_yueka_${look}`)} x={36} y={246} />
    <node name="time" x={36} y={202}>
      <Small text="有效期" on="ink" ax={1} x={-4} />
      <label name="timeLbl" size={sizes.large} bold color={text.titleOnInk} ax={0} x={6} />
    </node>
    <node name={`att${digit}`} y={150}>
      <label name="label" size={sizes.body} color={text.onInk} w={440} h={30} fit="shrink" />
    </node>
    {rewardRow(`buyReward${digit}`, '立即可得', 62)}
    {rewardRow(`dailyReward${digit}`, '每日可得', -74)}
    <sprite name={`notActive${digit}`} src={art('img_yueka_weijihuo')} x={190} y={222} />
    <DiscountBtn name={`btnBuy${digit}`} {...BUTTON} active={false} />
    <Btn name={`btnGet${digit}`} text="领取" {...BUTTON} active={false}>
      <RedDot of={[BUTTON.w, BUTTON.h]} active />
    </Btn>
    <Btn name={`btnTomorrow${digit}`} text="明日可领" tone="grey" {...BUTTON} active={false} />
    <spine name={`activeEffect${digit}`} src="effect/uiEft_yueka_jihuo" y={-160} active={false} />
  </sprite>
)

export default (
  <WelfareFrame use={MonthCardActy} discount>
    <Card name="common" digit={1} look="putong" x={-266} />
    <Card name="vip" digit={2} look="zhizun" x={266} />
    <Num text="每日5:00刷新，当日未领取的奖励次日由邮件送达" y={-311} />
  </WelfareFrame>
)
