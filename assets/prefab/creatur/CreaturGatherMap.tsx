/*
 * Builds the gathering screen as a stack of lanes, one per entry in POINTS, with an ore in the
 * middle and a creature that can pull from either end. OreLane runs a lane, while CreaturGatherMap
 * runs the screen around them. The nodes "own" and "other" hold the controls for the player's
 * garden and for someone else's, over one shared plate.
 */
import { sizes } from '#art/style.ts'
import type { Piece } from '#engine'
import { Num, Plate, Rich, Text } from '#kit'
import { art } from '#modules/creatur/cards.ts'
import { CreaturGatherMap } from '#modules/creatur/gathering/CreaturGatherMap.ts'
import { LANE_END, LINE_LENGTH, OreLane } from '#modules/creatur/gathering/OreLane.ts'
import { OreCell } from '#modules/creatur/gathering/pieces.tsx'
import { POINTS } from '#modules/creatur/gathering/rules.ts'
import { Entry, Screen } from '#modules/creatur/pieces.tsx'

const FIGURE_SCALE = 0.9

/** The creature at one end of a lane; `side` is 1 on the right. Its line ends beneath the ore. */
function Puller({ name, side }: { name: string; side: number }): Piece {
  // Multiplying by side mirrors the positions: the purse sits at -166 on the left and 166 on the
  // right. scaleX gets the opposite sign, 0.9 on the left and -0.9 on the right, so the two
  // figures face each other. The name label exists on the left alone, so code that fills it must
  // not expect one under "gatherer".
  return (
    <node name={name} x={side * (LANE_END + 36)} active={false}>
      <sprite name="line" src={art('img_xianpu_sheng')} w={LINE_LENGTH} h={8} ax={0} y={-8} />
      <spine name="spine" x={side * 52} y={-36} scaleX={-side * FIGURE_SCALE} scaleY={FIGURE_SCALE} />
      <sprite src="ui/public#dk_purse" mode="sliced" w={84} h={28} x={side * 166} y={-18} />
      <Num name="timeLbl" x={side * 166} y={-18} />
      {side < 0 && <Num name="nameLbl" size={16} ax={1} x={-124} y={14} />}
    </node>
  )
}

/**
 * Lanes step down by 108 from 184, so the first three lie at 184, 76 and -32. Their names come
 * from the point's value and not from its index. "other" starts hidden because its owner label
 * covers the same plate as the counters in "own".
 */
export default (
  <Screen use={CreaturGatherMap} scene="bg_lingshou_xianpu" title="仙圃">
    {POINTS.map((point, index) => (
      <node name={`lane${point}`} y={184 - 108 * index} use={OreLane}>
        <Puller name="pirate" side={-1} />
        <Puller name="gatherer" side={1} />
        <OreCell name="point" active={false} />
      </node>
    ))}
    <Plate w={640} h={44} x={110} y={322} />
    <node name="own">
      <Text on="ink" name="countLbl" x={-30} y={322} />
      <Text on="ink" text="剩余可采集次数：" ax={1} x={280} y={322} />
      <Text on="ink" name="extraLbl" bold ax={0} x={280} y={322} />
      <Entry name="btnRecord" frame="btn_xianpu_jilu" text="记录" x={490} y={308} />
      <Entry name="btnRefresh" frame="btn_xianpu_shuaxin" text="刷新" x={580} y={308} />
      <Entry name="btnCamp" frame="btn_xianpu_shouyuan" text="兽苑" x={574} y={-150} />
    </node>
    <node name="other" active={false}>
      <Rich on="ink" name="ownerLbl" size={sizes.large} x={110} y={322} />
      <Entry name="btnHome" frame="btn_xianpu_huijia" text="回家" x={574} y={-150} />
    </node>
    <Entry name="btnExplore" frame="btn_xianpu_tansuo" text="探索" x={574} y={-276} />
    <Num text="点击资源派出灵兽：主人向右搬运，访客向左搬运" y={-332} />
  </Screen>
)
