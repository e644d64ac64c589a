/*
 * Lays out the treasure draw page: the altar scene with its light effects, purse, side buttons, a
 * hint strip and the single and tenfold draw buttons. Scene pieces and buttons take their x from
 * one middle line, so they move together.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cost, Knob, Num, Plate, RedDot, Rich } from '#kit'
import { GubaoCall } from '#modules/gubao/GubaoCall.ts'
import { PurseBar } from '#modules/gubao/growthPieces.tsx'
import { PageFrame } from '#modules/gubao/pagePieces.tsx'
import { Page } from '#modules/gubao/TreasurePage.ts'
import { Privilege, TaskStrip } from '#modules/summon/sidePieces.tsx'

/** Where the altar of the scene stands. */
const MIDDLE = 60
/**
 * Leaves x out so that each button adds its own, 160 either side of the middle; at 230 wide they
 * keep 90 between them.
 */
const BUTTON = { w: 230, h: 70, y: -272, size: sizes.title }

/**
 * Placed relative to the button: its lower edge is at -35, so the plate, from -40 to -72, hangs
 * just below it. The free-draw label of the single button shares y -56 with the cost, so the two
 * overlap if both show.
 */
const price = [
  <Plate w={220} h={32} y={-56} />,
  <Cost name="xiaohao" on="ink" y={-56} />,
  <RedDot of={[BUTTON.w, BUTTON.h]} />,
]

export default (
  <PageFrame use={GubaoCall} page={Page.DRAW} scene="bg_gubao_xunbao">
    <spine src="effect/uiEft_hdmkrk_up" animation="animation" loop x={MIDDLE} y={10} />
    <node name="callEffs" x={MIDDLE - 500} y={-230}>
      <spine name="uiEft_xunbao_guangzhu" src="effect/uiEft_xunbao_guangzhu" active={false} />
    </node>
    <PurseBar name="ziyuan" x={530} y={328} />
    <Knob src="ui/GuBao#btn_gubao_jlyl" x={570} y={236}>
      <Num text="奖励预览" y={-44} />
    </Knob>
    <Privilege caption="label" x={570} y={-110} />
    <TaskStrip name="weaponAct" x={-470} y={-300} />
    <sprite name="dk_gubao_tishi" src="ui/GuBao#dk_gubao_tishi" mode="sliced" w={620} h={40} x={MIDDLE} y={-200}>
      <Rich on="ink" name="rt" />
    </sprite>
    <Btn name="an_soushen_dcsh" text="寻宝一次" tone="blue" {...BUTTON} x={MIDDLE - 160}>
      {price}
      <label name="lb_free" size={sizes.body} color={text.goodOnInk} y={-56} />
    </Btn>
    <Btn name="an_soushen_scsh" text="寻宝十次" {...BUTTON} x={MIDDLE + 160}>
      {price}
    </Btn>
  </PageFrame>
)
