/*
 * Draws the seven-day celebration's growth page: a hero figure on the left, day tabs over a task
 * list, and a long growth bar with reward tiers along the bottom. Task rows carry a progress bar
 * of their own, built like the growth bar from a fixed trough and a fill that starts at width 0.
 */
import { text as colors, sizes } from '#art/style.ts'
import { Btn, FILL, List, Num, PageTitle, Plate, RedDot, Rewards, Row, Text, TierSlot } from '#kit'
import { CelebrationGrowTask } from '#modules/OpeningCelebration/CelebrationGrowTask.ts'
import { Stage } from '#modules/summon/pieces.tsx'

/**
 * Rows are 8 narrower than this, which leaves 4 on each side.
 */
const LIST = { w: 880, h: 408 } as const
const ROW = { w: 872, h: 96 } as const
/**
 * Seven tabs with gaps of 7 take 7 × 118 + 6 × 7 = 868, just inside the 880-wide strip.
 */
const TAB = { w: 118, h: 50 } as const
const BUTTON = { w: 132, h: 52 } as const
/**
 * Both buttons and the stamp sit here, so a row has room for one at a time. A button's right edge,
 * 350 + 66 = 416, stays 20 inside the row.
 */
const BUTTON_X = 350
/**
 * The fill is anchored at its left end, so it grows to the right up to 467. The trough adds 3 at
 * each end as a rim.
 */
const BAR = { x: -410, y: -20, w: 467 } as const
/**
 * Middle of both the tab strip and the list, which keeps the two aligned.
 */
const CENTER = 178
/** Left end and height of the growth bar, which is drawn at half its length. */
const GROWTH = { x: -302, y: -296, w: 1784 } as const

/**
 * The growth fill is scaled by 0.5, so its width is set in unhalved units: 1784 draws as 892, from
 * x -302 to 590. The trough is not scaled and halves the width itself. The reward node starts at
 * the bar's left end and is not scaled either, so a tier halfway along the bar belongs at 446
 * inside it, not 892.
 */
export default (
  <node use={CelebrationGrowTask} widget={FILL}>
    <Stage src="bg_czrw" />
    <spine name="Hero" x={-450} y={-196} />
    <sprite name="wz_czrw_biaoti" x={-450} y={232} />
    <Plate w={320} h={36} x={460} y={322} />
    <Num name="lab_timer" size={sizes.body} x={460} y={322} />
    <List name="subMenu" sideways w={LIST.w} h={64} gap={7} x={CENTER} y={268}>
      <sprite name="tab" src="ui/CelebrationGrowTask#btn_czrw_tianshu2" mode="sliced" {...TAB} button={{ zoom: 0.97 }}>
        <label name="lab_1" size={sizes.body} bold w={TAB.w - 14} h={40} fit="shrink" />
        <sprite
          name="dk_common_lock"
          src="ui/CelebrationGrowTask#dk_common_lock"
          x={-TAB.w / 2 + 5}
          y={19}
          scale={0.7}
        />
        <RedDot of={[TAB.w, TAB.h]} />
      </sprite>
    </List>
    <List {...LIST} x={CENTER} y={24} gap={6}>
      <Row {...ROW} active={false}>
        <Text name="lab_1" bold size={sizes.large} ax={0} x={BAR.x} y={18} />
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={BAR.x - 3} y={BAR.y} w={BAR.w + 6} h={18} />
        <sprite name="btn_common_jdtda3" src="ui/public#btn_common_jdtda3" mode="sliced" ax={0} {...BAR} w={0} h={12} />
        <Num name="lab_2" x={BAR.x + BAR.w / 2} y={BAR.y} />
        <Rewards name="itemContent" x={174} scale={0.72} />
        <Btn name="btnGo" text="前往" tone="blue" {...BUTTON} x={BUTTON_X} />
        <Btn text="领取" {...BUTTON} x={BUTTON_X}>
          <RedDot of={[BUTTON.w, BUTTON.h]} />
        </Btn>
        <sprite name="dk_common_bqk" x={BUTTON_X} />
      </Row>
    </List>
    <Plate w={1640} h={150} y={-272} />
    <Num text="成长值" size={sizes.large} x={-420} y={-250} />
    <Num name="lab_1" size={sizes.title} color={colors.titleOnInk} x={-420} y={-288} />
    <sprite
      src="ui/public#btn_common_jdtx1"
      mode="sliced"
      ax={0}
      {...GROWTH}
      x={GROWTH.x - 3}
      w={GROWTH.w / 2 + 6}
      h={18}
    />
    <sprite
      name="btn_common_jdtx3"
      src="ui/public#btn_common_jdtx3"
      mode="sliced"
      ax={0}
      {...GROWTH}
      w={0}
      h={12}
      scaleX={0.5}
    />
    <node name="reward" x={GROWTH.x} y={GROWTH.y}>
      <TierSlot names={['content', 'dian', 'lb2']} cellScale={0.78}>
        <node name="effect" y={56} />
      </TierSlot>
    </node>
    <PageTitle text="七日庆典" />
  </node>
)
