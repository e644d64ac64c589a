/*
 * Lays out the main summoning screen, driven by Summon. Three heroes pose around an altar in the
 * middle, with settings and tasks to the left and wishes and the draw buttons to the right. Most
 * interactive pieces are found by name, so renaming a node breaks the script or the samples that
 * look it up.
 */
import { sizes } from '#art/style.ts'
import { Num, PageTitle, Plate, RedDot, Rich, Text } from '#kit'
import {
  BarCurrency,
  DrawButton,
  Guarantee,
  RoundButton,
  RoundHead,
  Stage,
  SummonMenuBar,
} from '#modules/summon/pieces.tsx'
import { Summon } from '#modules/summon/Summon.ts'
import { Privilege, TaskStrip } from '#modules/summon/sidePieces.tsx'
import { WishCard } from '#modules/summon/wish/pieces.tsx'

/**
 * Centre of the altar scene. Poses are given as offsets from it: -185 and 185 put the side heroes
 * at x -255 and 115.
 */
const ALTAR_X = -70

/** A legendary hero who poses on the altar; a negative scale turns him to the left. */
const poser = (hero: string, x: number, y: number, scale: number) => (
  <spine
    src={`roleBig/${hero}`}
    animation="animation"
    loop
    x={ALTAR_X + x}
    y={y}
    scaleX={scale}
    scaleY={Math.abs(scale)}
  />
)

/**
 * Houyi's scale of -0.56 becomes scaleX -0.56 and scaleY 0.56, so he is mirrored without being
 * turned upside down. tip_call4 starts inactive and waits to be shown. The btn1 labels sit inside
 * the button, so they move with it, and the two wish cards are scaled to 0.9 to fit side by side,
 * 148 apart.
 */
export default (
  <node use={Summon}>
    <Stage src="bg_soushen" />
    <spine src="effect/ChouKa_DaiJi" animation="idle" loop x={ALTAR_X} y={70} />
    {poser('nezha', -185, -2, 0.56)}
    {poser('houyi', 185, -2, -0.56)}
    {poser('change', 0, 12, 0.72)}
    <particles src="effect/ChouKa_lizi" x={ALTAR_X} y={-190} />

    <PageTitle text="求仙阁" back="btn" rule />
    <node name="ziyuan" x={430} y={330}>
      {BarCurrency({ x: -92, icon: 'Item_4', names: ['icon1', 'lb_gold', 'btn_main_add'] })}
      {BarCurrency({ x: 98, icon: 'Item_5', names: ['icon2', 'lb_ticket', 'btn_main_add2'] })}
    </node>

    <RoundButton name="btn3" icon="yulan" text="卡池" x={-584} y={244} />
    <RoundButton name="btn4" icon="shezhi" text="设置" x={-584} y={144} />
    <Plate name="tip_call4" w={290} h={40} x={-476} y={-208} button={{ zoom: 0.97 }} active={false}>
      <RoundHead size={62} x={-114} />
      <Text on="ink" name="lb" size={sizes.small} ax={0} x={-76} />
    </Plate>
    <TaskStrip name="weaponAct" x={-480} y={-120} />

    <RoundButton name="btnRecommend" icon="tuijian" text="推荐阵容" x={584} y={244}>
      <RedDot of={[68, 68]} />
    </RoundButton>
    <Privilege x={490} y={244} />
    <TaskStrip name="callAct" x={476} y={140} />

    <node name="wish" x={462} y={-66}>
      <Plate name="dk_soushen_xinyuandan2" w={300} h={34} y={126} />
      <Rich on="ink" name="rt1" y={126} />
      <WishCard slot={1} x={-74} scale={0.9} />
      <WishCard slot={2} x={74} scale={0.9} />
    </node>

    <Guarantee name="tip_call1" before="再求仙" after="必得传说英雄" x={386} y={-196} />
    <DrawButton name="btn1" text="求仙一次" tone="blue" x={266}>
      <Num name="lab_free" size={sizes.body} y={-16} />
      <Num name="lab_timer" y={56} />
      <RedDot of={[226, 80]} />
    </DrawButton>
    <DrawButton name="btn2" text="求仙十次" x={506}>
      <RedDot of={[226, 80]} />
    </DrawButton>
    <SummonMenuBar own={1} />
  </node>
)
