/*
 * Builds the controls of a test fight: a grid of buttons, a readout and a small table, all under
 * "testui", with a folding button beside it.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Btn, Num, Small } from '#kit'
import { Glass } from './pieces.tsx'

/**
 * The order decides name and place: 古宝+ is k = 5, so "btn6" at x -172 in the second row, and
 * "gubao" takes the next spot at -64.
 */
const TOOLS = ['布阵', '设置', '加速x1', '添加敌人', '古宝-', '古宝+']
const TOOL = { w: 104, h: 40, size: sizes.small, tone: 'blue', label: 'label' } as const
const COLUMNS = [
  ['name', '英雄', -110],
  ['hurt', '伤害', 0],
  ['cure', '治疗', 110],
] as const

/** The tools of a test fight, and the button that folds them away. */
export function testPanel(): Piece[] {
  // The folding button stands outside "testui", so hiding that node leaves it alone. Both levels
  // have a "btn4", so look it up from the right parent.
  return [
    <node name="testui" active={false}>
      {TOOLS.map((caption, k) => (
        <Btn name={`btn${k + 1}`} text={caption} {...TOOL} x={-280 + 108 * (k % 4)} y={k < 4 ? -62 : -106} />
      ))}
      <node name="gubao" x={-64} y={-106}>
        <Num name="lab" />
      </node>
      <node name="panel" x={300} y={-160}>
        <Glass name="blackBg" w={340} h={168} />
        <Small on="ink" text="每秒伤害" x={-110} y={64} />
        <Num name="hurt" text="0" y={64} />
        <Small on="ink" text="点击查看属性" size={sizes.tiny} x={110} y={64} />
        {COLUMNS.flatMap(([name, title, x]) => [
          <Small text={title} color={text.titleOnInk} x={x} y={32} />,
          ...[1, 2, 3].map(row => <Num name={`${name}${row}`} x={x} y={32 - 30 * row} />),
        ])}
      </node>
    </node>,
    <Btn name="btn4" text="测试面板" {...TOOL} x={-190} y={4} active={false} />,
  ]
}
