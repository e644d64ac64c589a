import { sizes } from '#art/style.ts'
import type { Component, NodeProps, Piece, Type } from '#engine'
import type { Child } from '#jsx/jsx-runtime'
import { Btn, Num, RedDot, Row, Text } from '#kit'
import { ROW_BAR_WIDTH } from './rows.ts'

export const REWARD_CELLS = { kind: 'row', gap: 8, resize: true } as const

/** A groove, and in front of it the bar of this name, which the window makes as wide as it has to be. */
export function Bar({
  name = 'bar',
  w,
  h = 22,
  x = 0,
  y = 0,
}: Pick<NodeProps, 'name' | 'h' | 'x' | 'y'> & { w: number }): Piece[] {
  return [
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={x - 3} y={y} w={w + 6} h={h} />,
    <sprite name={name} src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={x} y={y} w={0} h={h - 6} />,
  ]
}

/** A task's row of this width; the children say its name and progress. */
export function TaskRow({ w, cell, children }: { w: number; cell: Type<Component>; children: Child }): Piece {
  const button = { x: w / 2 - 94, w: 148, h: 54 }
  return (
    <Row w={w} h={96} use={cell}>
      <Text name="lb_1" size={sizes.large} bold ax={0} x={26 - w / 2} y={18} />
      {children}
      <node name="content" ax={1} x={button.x - 100} scale={0.82} layout={REWARD_CELLS} />
      <Btn name="go" text="前往" tone="blue" {...button} />
      <Btn name="get" text="领取" {...button}>
        <RedDot of={[button.w, button.h]} active />
      </Btn>
      <sprite name="geted" src="ui/public#bq_common_yilingqu" x={button.x} />
    </Row>
  )
}

export function RowBar({ x }: { x: number }): Piece[] {
  return [...Bar({ w: ROW_BAR_WIDTH, x, y: -22 }), <Num name="lb_5" x={x + ROW_BAR_WIDTH / 2} y={-22} />]
}
