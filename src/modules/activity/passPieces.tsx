import type { NodeProps, Piece } from '#engine'

const CELL = 86

interface PassRewardProps extends NodeProps {
  /** Behind the names of its marks. */
  suffix?: string
  /** It belongs to the paid track, and can be locked. */
  paid?: boolean
}

/** What marks a reward of the battle pass: it can be claimed, or was. */
export function claimMarks({ suffix = '', paid = false }: PassRewardProps): Piece[] {
  return [
    <spine
      name={`effect${suffix}`}
      src="effect/uiEft_kelingqu"
      animation="animation"
      loop
      scale={1.2}
      active={false}
    />,
    <sprite name={`has${suffix}`} src="ui/public#dk_common_iconmh" active={false}>
      <sprite src="ui/public#img_common_gou" />
    </sprite>,
    ...(paid ? [<PadLock />] : []),
    <node name={`btnGet${suffix}`} w={CELL} h={CELL} button={{ zoom: 0.95 }} active={false} />,
  ]
}

export function PadLock(props: NodeProps): Piece {
  return <sprite name="imgLock" src="ui/public#img_common_suo" x={30} y={30} scale={0.5} active={false} {...props} />
}

/** A reward of the paid track. */
export function PaidReward(props: NodeProps): Piece {
  return (
    <node name="item" w={CELL} h={CELL} {...props}>
      <node name="wupin" />
      {claimMarks({ paid: true })}
    </node>
  )
}
