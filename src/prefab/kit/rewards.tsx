import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { Child } from '../jsx.ts'
import { Btn, RedDot, type Tone } from './buttons.tsx'
import { Num } from './texts.tsx'

const CELL_ROW = { kind: 'row', gap: 10, across: 'center', resize: true } as const

/** A row of item cells for `updateItems`; `ax` says to which side it grows. */
export function Rewards(props: NodeProps): Piece {
  return <node name="rewards" h={86} layout={CELL_ROW} {...props} />
}

/** Item cells that scroll sideways once there are many, for `showRewardStrip`. At its usual width five cells overflow. */
export function RewardStrip({ w = 430, h = 104, ...rest }: NodeProps): Piece {
  return (
    <node name="scrollView" w={w} h={h} scroll={{ horizontal: true, vertical: false }} {...rest}>
      <node name="view" w={w} h={h} mask>
        <Rewards name="content" />
      </node>
    </node>
  )
}

interface ClaimButtonsProps extends Pick<NodeProps, 'x' | 'y' | 'w' | 'h'> {
  names: readonly [underWay: string, claimable: string, claimed: string]
  /** Caption of the first button. */
  go?: string
  /** Its colour: grey where it leads nowhere. */
  goTone?: Tone
}

/** The go button, the claim button and the stamp of a row, all at one place, for `showStage`. */
export function claimButtons({
  names,
  go = '前往',
  goTone = 'blue',
  x = 0,
  y = 0,
  w = 132,
  h = 52,
}: ClaimButtonsProps): Piece[] {
  const button = { x, y, w, h, size: sizes.body + 2, active: false }
  return [
    <Btn name={names[0]} text={go} tone={goTone} {...button} />,
    <Btn name={names[1]} text="领取" {...button}>
      <RedDot of={[w, h]} active />
    </Btn>,
    <sprite name={names[2]} src="ui/public#bq_common_yilingqu" x={x} y={y} active={false} />,
  ]
}

interface TierSlotProps extends NodeProps {
  names?: readonly [cell: string, dot: string, caption: string]
  /** How large the item cell is drawn. */
  cellScale?: number
  children?: Child
}

/** One slot of a `TierTrack`, whose middle lies on the bar: the cell above it, the dot on it, the caption below. */
export function TierSlot({
  names = ['content', 'dian', 'lb'],
  cellScale = 0.8,
  children,
  ...rest
}: TierSlotProps): Piece {
  return (
    <node name="item" w={90} h={30} active={false} {...rest}>
      <node name={names[0]} w={86} h={86} y={56} scale={cellScale} />
      <sprite name={names[1]} src="ui/public#dk_vexo_jiedian1" />
      <Num name={names[2]} y={-28} size={sizes.body} />
      {children}
    </node>
  )
}
