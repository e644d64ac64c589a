/*
 * Draws six stage goals side by side, joined by a road whose bar fills as the player advances.
 * ZandorActivity sizes that bar in its own units, so the drawing scales the bar and derives the
 * road's ends from the same ratio. Goals, road and scale all follow from STEP and SLOTS.
 */
import { sizes } from '#art/style.ts'
import { Btn, HALL_BODY, HallFrame, Num, Plate, Rich } from '#kit'
import { ZandorActivity } from '#modules/activity/ZandorActivity.ts'

const SLOTS = 6
const CARD = { w: 156, h: 372 }
/**
 * Cards 156 wide leave 11 between them.
 */
const STEP = 167
/**
 * Centres the row: five steps of 167 make 835, so the first goal lies 417.5 left of the middle and
 * the last as far right.
 */
const FIRST = HALL_BODY.x - (STEP * (SLOTS - 1)) / 2
const ROAD_Y = -196
/** The page counts 426 units from one goal to the next, and 100 up to the first. */
const ROAD_SCALE = STEP / 426
/**
 * The ratio is about 0.392, so the road begins some 39 before the first goal. A bar 100 long ends
 * on that goal and one of 526 on the second, 167 further on.
 */
const ROAD_START = FIRST - 100 * ROAD_SCALE
const LAST = FIRST + STEP * (SLOTS - 1)

/**
 * Slot names count from 1 while the index counts from 0. The claim button and the claimed mark
 * share a place and both start hidden, and wupinlan is empty until the page fills it with rewards.
 */
const goal = (index: number) => (
  <node name={`slot${index + 1}`} x={FIRST + STEP * index} w={CARD.w} h={CARD.h}>
    <spine name="effect" src="effect/uiEft_zandor_kelingqu" animation="animation" loop y={60} active={false} />
    <sprite src="ui/zandorRes#dk_zandor_fan" y={50} />
    <node name="guanka" y={190}>
      <Num name="label" size={sizes.body} w={CARD.w - 20} h={30} fit="shrink" />
    </node>
    <node
      name="wupinlan"
      y={56}
      scale={0.8}
      layout={{ kind: 'column', gap: 8, across: 'center', align: 'center', resize: true }}
    />
    <Btn name="btnGet" text="领取" w={124} h={50} y={-124} active={false} />
    <sprite name="rewarded" src="ui/public#bq_common_yilingqu" y={-124} active={false} />
    <sprite name="imgTuBiao" src="ui/zandorRes#dk_vexo_jiedian1" y={ROAD_Y} />
  </node>
)

/**
 * The groove is drawn at true size, with 4 to spare at each end, while imgBar is shrunk by
 * ROAD_SCALE. Its width must therefore be set in the page's units, not in those of the groove.
 */
export default (
  <HallFrame bg="imgs/bg_zandor" title="闯关有礼" use={ZandorActivity}>
    <sprite
      src="ui/public#btn_common_jdtx1"
      mode="sliced"
      ax={0}
      x={ROAD_START - 4}
      y={ROAD_Y}
      w={LAST - ROAD_START + 8}
      h={18}
    />
    <sprite
      name="imgBar"
      src="ui/public#btn_common_jdtx2"
      mode="sliced"
      ax={0}
      x={ROAD_START}
      y={ROAD_Y}
      w={0}
      h={12}
      scaleX={ROAD_SCALE}
    />
    <node name="rewardNode">{Array.from({ length: SLOTS }, (_, index) => goal(index))}</node>
    <Plate name="conditionNode" x={HALL_BODY.x - 116} y={-282} w={720} h={46}>
      <Rich name="planeLbl" on="ink" maxWidth={680} align="center" />
    </Plate>
    <Btn name="btnOneKey" text="一键领取" x={HALL_BODY.x + 390} y={-282} w={200} h={62} />
  </HallFrame>
)
