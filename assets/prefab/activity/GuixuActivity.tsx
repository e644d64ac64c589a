/*
 * Lays out the tower event: the top prize on the left, the targets on the right, and a strip with
 * the floors cleared along the bottom. `GuixuActivity` is attached to the frame and
 * `GuixuActivityAchievementItem` to the row inside `Cells`. The strip places its parts from its
 * own middle; the prize and the list count from `HALL_BODY.x`.
 */
import { sizes } from '#art/style.ts'
import {
  Btn,
  Cells,
  claimButtons,
  HALL_BODY,
  HallFrame,
  Num,
  Plate,
  Progress,
  Rewards,
  Row,
  Text,
  TierSlot,
} from '#kit'
import { GuixuActivity } from '#modules/activity/GuixuActivity.ts'
import { GuixuActivityAchievementItem } from '#modules/activity/GuixuActivityAchievementItem.ts'

const art = (frame: string) => `ui/guixuactivity#${frame}`
/** Not quite a fifth of the list, so that the next row peeps out. */
const ROW = { w: 640, h: 84 } as const
/**
 * Runs from -303 to -89, under the caption, whose box runs from -304 to -84.
 */
const ROW_BAR = { w: 214, x: -196, y: -18 } as const
/**
 * Rows begin at 176 - 320 = -144 from the body's middle, while the plate of the prize ends at -336
 * + 130 = -206.
 */
const LIST_X = HALL_BODY.x + 176
const PRIZE_X = HALL_BODY.x - 336
const PRIZE_Y = 130
/** From the middle of the strip. */
const BAR = { w: 800, x: 30 } as const

const target = (
  <Row {...ROW} use={GuixuActivityAchievementItem}>
    <Text name="lb_1" bold size={sizes.large} ax={0} x={-304} y={16} w={220} h={34} align="left" fit="shrink" />
    <Progress {...ROW_BAR} />
    <Num name="lb_2" {...ROW_BAR} w={0} />
    <Rewards name="itemContent" x={30} scale={0.7} />
    {claimButtons({ names: ['pulic_btn_zi', 'pulic_btn_yellow', 'dk_common_bqk'], x: 236 })}
  </Row>
)

/**
 * The glow comes before the icon on the same centre, so it shines from behind. `PRIZE_Y` moves
 * glow, icon and plate together.
 */
const prize = [
  <sprite src={art('dk_gxcg_guangyun')} x={PRIZE_X} y={PRIZE_Y} additive />,
  <sprite name="icon_gxcg_zixuan" src={art('icon_gxcg_zixuan')} x={PRIZE_X} y={PRIZE_Y} button={{ zoom: 0.97 }} />,
  <Plate x={PRIZE_X} y={PRIZE_Y - 94} w={260} h={34} />,
  <Num text="登顶大奖" size={sizes.large} x={PRIZE_X} y={PRIZE_Y - 94} />,
]

/**
 * The backing sits 20 above the node's middle, so its top is at -292 + 20 + 73 = -199, just under
 * the list, which ends at 46 - 241 = -195. `reward` starts at 30 - 400 + 3 = -367, 3 inside the
 * bar's left end.
 */
const strip = (
  <node name="LevelsReward" x={HALL_BODY.x} y={-292}>
    <sprite src={art('dk_gxcg_jindu')} mode="sliced" w={HALL_BODY.w} h={146} y={20} />
    <Num text="已通层数" size={sizes.small} x={-446} y={34} />
    <Num name="lab_pro" size={sizes.title} x={-446} y={2} />
    <Progress w={BAR.w} x={BAR.x} y={-8} />
    <node name="reward" x={BAR.x - BAR.w / 2 + 3} y={-8}>
      <TierSlot names={['content', 'dk_vexo_jiedian1', 'lb_1']} cellScale={1} />
    </node>
  </node>
)

export default (
  <HallFrame bg="imgs/bg_guixuhuodong" title="归墟争锋" use={GuixuActivity}>
    {prize}
    <Cells x={LIST_X} y={46} w={ROW.w} h={482} gap={6}>
      {target}
    </Cells>
    {strip}
    <Plate x={300} y={328} w={300} h={36} />
    <Text on="ink" name="timeLbl" x={300} y={328} />
    <Btn name="btn_go_guixu" text="前往归墟" tone="blue" x={536} y={328} w={168} h={52} />
  </HallFrame>
)
