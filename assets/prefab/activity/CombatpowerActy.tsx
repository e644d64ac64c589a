/*
 * Lays out the combat power event: a strip with the highest power and its tiers on top, a grid of
 * targets below. `CombatpowerActy` is attached to the frame, `CombatpowerActyAchieveItem` to the
 * card. The strip is a node with its own middle, while the grand prize beside its bar is a child
 * of the frame and so adds `HALL_BODY.x` itself.
 */
import { sizes } from '#art/style.ts'
import { Cells, claimButtons, HALL_BODY, HallFrame, Num, Plate, Progress, Rewards, Row, Text, TierSlot } from '#kit'
import { CombatpowerActy } from '#modules/activity/CombatpowerActy.ts'
import { CombatpowerActyAchieveItem } from '#modules/activity/CombatpowerActyAchieveItem.ts'

const art = (frame: string) => `ui/combatpowerActy#${frame}`
/**
 * Four rows with three gaps of 8 take 448 of the grid's 452, so a higher card would cut off the
 * fourth.
 */
const CARD = { w: 496, h: 106 } as const
const CARD_BAR = { w: 180, x: -142, y: -22 } as const
/** From the middle of the strip. */
const BAR = { w: 640, x: -14 } as const

const target = (
  <Row {...CARD} use={CombatpowerActyAchieveItem}>
    <Text name="lb_1" bold size={sizes.large} ax={0} x={-232} y={20} w={190} h={34} align="left" fit="shrink" />
    <Progress {...CARD_BAR} tone="red" />
    <Num name="lb_2" {...CARD_BAR} w={0} />
    <Rewards name="itemContent" x={32} scale={0.7} />
    {claimButtons({ names: ['pulic_btn_zi', 'pulic_btn_yellow', 'dk_common_bqk'], x: 172, w: 116 })}
  </Row>
)

/**
 * `reward` starts 3 inside the bar's left end: -14 - 320 + 3 = -331. Tiers placed in it can
 * therefore count their x from the start of the bar.
 */
const strip = (
  <node name="LevelsReward" x={HALL_BODY.x} y={196}>
    <sprite src={art('dk_zxrw_zhanqi')} mode="sliced" w={HALL_BODY.w} h={158} />
    <Num text="最高战力" x={-430} y={26} />
    <Num name="lab_pro" size={sizes.title} x={-430} y={-8} />
    <Progress w={BAR.w} x={BAR.x} y={-22} tone="gold" />
    <node name="reward" x={BAR.x - BAR.w / 2 + 3} y={-22}>
      <TierSlot names={['content', 'dk_vexo_jiedian1', 'lb_1']} cellScale={1} />
    </node>
  </node>
)

export default (
  <HallFrame bg="imgs/bg_zhanlihuodong" title="战力突破" use={CombatpowerActy}>
    {strip}
    <sprite
      name="icon_zxrw_zhileichui"
      src={art('icon_zxrw_zhileichui')}
      x={HALL_BODY.x + 430}
      y={216}
      button={{ zoom: 0.97 }}
    />
    <Num text="终极大奖" x={HALL_BODY.x + 430} y={138} />
    <Cells grid x={HALL_BODY.x} y={-124} w={HALL_BODY.w} h={452} gap={8}>
      {target}
    </Cells>
    <Plate x={470} y={328} w={300} h={36} />
    <Text on="ink" name="timeLbl" x={470} y={328} />
  </HallFrame>
)
