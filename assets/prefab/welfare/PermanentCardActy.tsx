/*
 * Lays out the permanent card page in two halves: four treasures in a two by two block on the
 * left, and a panel with three reward rows and the buttons on the right. `PermanentCardActy` is
 * bound to the frame, and the numbered node names give it a handle on each treasure.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Num, PriceNum, Rewards, Small, WelfareFrame } from '#kit'
import { PermanentCardActy } from '#modules/welfare/PermanentCardActy.ts'

const art = (frame: string) => `ui/permanentCard#${frame}`
/**
 * `btn_get` and `btn_recharge` share this spot and both start inactive.
 */
const BUTTON = { w: 250, h: 66, y: -250 } as const
const STEP = { x: 278, y: 278 } as const

/**
 * Fills row by row from the top left: index 0 is at (-139, 92), 1 at (139, 92), 2 at (-139, -186)
 * and 3 at (139, -186).
 */
const placeOf = (index: number) => ({ x: -139 + STEP.x * (index % 2), y: 92 - STEP.y * Math.floor(index / 2) })

const treasure = (index: number) => {
  const { x, y } = placeOf(index)
  // Node names count from 1 while the places count from 0, so index 3 becomes `gubao4`.
  const digit = index + 1
  return [
    <sprite src={art('dk_zhongshen_gubao')} x={x} y={y} />,
    <sprite name={`gubao${digit}`} x={x} y={y + 48} w={128} h={128} button={{ zoom: 0.95 }} />,
    <label name={`gubao_name${digit}`} size={sizes.large} bold color={text.titleOnInk} x={x} y={y - 36} />,
    <label
      name={`gubao_des${digit}`}
      size={sizes.small}
      color={text.onInk}
      x={x}
      y={y - 88}
      w={236}
      h={72}
      fit="wrap"
    />,
  ]
}

const rewardRow = (name: string, caption: string, y: number) => [
  <sprite src="ui/monthCard#dk_yueka_jiangli" mode="sliced" w={430} h={122} y={y} />,
  <Small text={caption} on="ink" ax={0} x={-198} y={y + 44} />,
  <Rewards name={name} y={y - 12} scale={0.94} />,
]

export default (
  <WelfareFrame use={PermanentCardActy}>
    <node name="beijing" x={-250}>
      <spine name="uiEft_zska" src="effect/uiEft_zska" y={-40} />
      <sprite src={art('wz_zhongshen')} x={-170} y={268} />
      <Num text="一次激活，终身受用" size={sizes.large} ax={0} x={-60} y={264} />
      {[0, 1, 2, 3].map(treasure)}
    </node>
    <sprite name="right" src={art('dk_zhongshen_jiangli')} x={286} y={4}>
      {rewardRow('activate_rewards', '激活立得', 214)}
      {rewardRow('daily_rewards', '每日可得', 76)}
      {rewardRow('weekly_rewards', '每周可得', -62)}
      <Btn name="btn_get" text="领取" label="lab" {...BUTTON} active={false} />
      <Btn name="btn_recharge" tone="red" {...BUTTON} active={false}>
        <PriceNum name="lab" y={2} />
      </Btn>
    </sprite>
  </WelfareFrame>
)
