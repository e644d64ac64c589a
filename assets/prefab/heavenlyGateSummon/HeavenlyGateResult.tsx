/*
 * Result screen of a draw, with one large cell for a single draw and ten smaller ones for a
 * tenfold draw. Both groups start hidden, and their repeat buttons share one position, so only one
 * of each pair should be shown at a time.
 */
import type { NodeProps } from '#engine'
import { Btn, Currency, Num } from '#kit'
import { HeavenlyGateResult } from '#modules/heavenlyGateSummon/HeavenlyGateResult.ts'
import { DrawButton, Stage } from '#modules/summon/pieces.tsx'

const Cell = (props: NodeProps) => (
  <node name="cell" {...props}>
    <spine name="special" src="effect/TianMen_XinYuan" animation="animation" loop />
    <node name="view">
      <Num name="name" y={-62} />
    </node>
    <spine name="effect" src="effect/TianMen_WuPin" />
  </node>
)

/**
 * The ten cells form two rows of five, centred on the middle column: n = 7 gives (7 % 5 - 2) * 190
 * = 0 and the lower row at -70. All are named `cell`, so their order tells them apart.
 */
export default (
  <node use={HeavenlyGateResult}>
    <Stage src="bg_tianmen_jieguo" />
    <particles src="effect/ChouKa_lizi" y={-330} />
    <node name="one" active={false}>
      <Cell y={30} scale={1.7} />
    </node>
    <node name="ten" active={false}>
      {Array.from({ length: 10 }, (_, n) => (
        <Cell x={((n % 5) - 2) * 190} y={n < 5 ? 120 : -70} scale={1.15} />
      ))}
    </node>
    <spine name="topEffect" src="effect/TianMen_JieGuo" />
    <Currency x={528} y={330} />
    <Btn name="btnConfirm" text="确定" tone="green" w={226} h={80} x={-140} y={-280} />
    <DrawButton name="btnOne" text="再祈一次" x={140} y={-280} />
    <DrawButton name="btnTen" text="再祈十次" x={140} y={-280} />
  </node>
)
