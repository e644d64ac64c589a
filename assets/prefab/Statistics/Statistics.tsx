/*
 * Builds the battle statistics window in two forms, one wide table against monsters and two half
 * tables for a match between teams. Both are made from the same Line and side helpers, which take
 * a set of measures and place every part by it. Figures, bar widths and the choice of form are not
 * set here.
 */
import { cinnabar, indigo, sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Backdrop, Close, EdgeTab, Num, Panel, Row, Small, Stars, Text } from '#kit'
import { Statistics } from '#modules/Statistics/Statistics.ts'

const SIZE = [1120, 590] as const
const ROW = 114
/**
 * The y of the first row; the others go down from it by ROW and the titles stand 82 above it.
 */
const TOP = 126
/**
 * The order fixes the numbering: num1, bar1 and pro1 are damage dealt, 2 is damage taken, 3 is
 * healing.
 */
const COLUMNS = [
  ['伤害', 'dk_zhandou_xuetiaohong'],
  ['承伤', 'dk_zhandou_nengliang'],
  ['治疗', 'dk_zhandou_xuetiaolv'],
] as const

/** Where the parts of a row stand: against monsters across the window, else in one half of it. */
const pve = { width: 1040, head: -456, bar: 170, first: -200, step: 246 }
/**
 * The third column starts at -148 + 2 * 140 = 132 and its bar ends at 253, inside the half width
 * of 267.
 */
const pvp = { width: 534, head: -214, bar: 121, first: -148, step: 140 }
type Measures = typeof pve

/**
 * Draws one row from the measures given; name and position pass through to the Row. Without hero
 * the job, level and stars are left out and the head shrinks to 68. The name is added only when
 * `of` is the pve object itself, so a copy with equal numbers would lose it. Bars start at width 0
 * over a trough that reaches 2 further on either side.
 */
function Line({ of, hero = true, ...rest }: NodeProps & { of: Measures; hero?: boolean }): Piece {
  const columnX = (k: number) => of.first + of.step * k
  return (
    <Row w={of.width} h={ROW - 10} {...rest}>
      <node name="head" x={of.head}>
        <sprite name="quality03" w={86} h={86} />
        <sprite name="head" w={hero ? 78 : 68} h={hero ? 78 : 68} />
        {hero && [
          <sprite name="job" x={-29} y={29} scale={0.8} />,
          <Num name="lv" size={sizes.tiny} ax={1} x={40} y={30} />,
          <Stars frame="img_common_starda" gap={-8} y={-34} scale={0.5} />,
        ]}
      </node>
      {of === pve && <Text name="name" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={of.head + 62} />}
      {COLUMNS.flatMap(([, filling], k) => [
        <Text name={`num${k + 1}`} bold ax={0} x={columnX(k)} y={22} />,
        <sprite
          src="ui/game#dk_zhandou_xuecao"
          mode="sliced"
          ax={0}
          x={columnX(k) - 2}
          y={-3}
          w={of.bar + 4}
          h={14}
          opacity={150}
        />,
        <sprite name={`bar${k + 1}`} src={`ui/game#${filling}`} ax={0} x={columnX(k)} y={-3} w={0} h={10} />,
        <Small name={`pro${k + 1}`} ax={0} x={columnX(k)} y={-26} />,
      ])}
    </Row>
  )
}

/** The titles over a side, and its three heroes from row `first` on. */
const side = (of: Measures, x: number, first: number, name: string, color: string) => [
  <Text text={name} bold color={color} x={x + of.head} y={TOP + 82} />,
  ...COLUMNS.map(([title], k) => (
    <Text text={title} bold color={text.titleOnPaper} ax={0} x={x + of.first + of.step * k} y={TOP + 82} />
  )),
  ...[0, 1, 2].map(place => <Line name={`user${first + place}`} of={of} x={x} y={TOP - ROW * place} />),
]

/** They stand on the window's upper edge. */
const tabs = (name: string, count: number) => (
  <node name={name} x={-SIZE[0] / 2 + 96} y={SIZE[1] / 2 + 20} active={false}>
    {Array.from({ length: count }, (_, k) => [
      <EdgeTab name={`tab${k + 1}`} chosen="img" x={146 * k} w={140} h={52} />,
      <label name={`lb${k + 1}`} text={`队伍${k + 1}`} size={sizes.body} bold outline="#6b3a16" x={146 * k} y={2} />,
    ]).flat()}
  </node>
)

/** Leaves room for the tabs. */
const LOWERED = -12
/**
 * Halves 534 wide, centred at -273 and 273, leave 12 between them and end at 540, within the
 * window's 560.
 */
const HALF = 273
/**
 * The place of a fourth row, 126 - 342 = -216, under the three heroes.
 */
const TREASURE_Y = TOP - 3 * ROW

/**
 * The backdrop is raised by as much as the window is lowered, so it stays centred on the screen.
 * Both sets of tabs stand in the same place and start inactive. The win and lose nodes hold the
 * same two marks with sides swapped, so just one of them fits a given match.
 */
export default (
  <node use={Statistics} y={LOWERED}>
    <Backdrop name="blackBg" y={-LOWERED} />
    {tabs('tabs', 3)}
    {tabs('tabs1', 2)}
    <Panel title="战斗统计" w={SIZE[0]} h={SIZE[1]} />
    <node name="pve">
      {side(pve, 0, 1, '英雄', text.titleOnPaper)}
      <Line name="gubao" of={pve} hero={false} y={TREASURE_Y} />
    </node>
    <node name="pvp">
      {side(pvp, -HALF, 1, '我方', indigo.base)}
      {side(pvp, HALF, 4, '敌方', cinnabar.base)}
      <node name="gubao" y={TREASURE_Y}>
        <Line name="gubao1" of={pvp} hero={false} x={-HALF} />
        <Line name="gubao2" of={pvp} hero={false} x={HALF} />
      </node>
      {['win', 'lose'].map((name, k) => (
        <node name={name} y={TOP + 82}>
          <sprite src={`ui/game#wz_zhandou_${k ? 'fu' : 'sheng'}`} x={-HALF - 254} scale={0.8} />
          <sprite src={`ui/game#wz_zhandou_${k ? 'sheng' : 'fu'}`} x={HALF - 254} scale={0.8} />
        </node>
      ))}
    </node>
    <Small on="ink" text="点击空白处关闭" y={-SIZE[1] / 2 - 22} />
    <Close of={SIZE} />
  </node>
)
