import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Cells } from './list.tsx'
import { Num } from './texts.tsx'

const frame = (name: string) => `ui/warOrderActivity#${name}`

interface PassTrackProps extends NodeProps {
  w: number
  h: number
  /** Height at which the bar of levels crosses the cells. */
  stripY?: number
  /** The cell of one level. */
  children: Piece
}

/** The levels of a pass side by side, with the bar of a `LevelStrip` across them. */
export function PassTrack({ stripY = 0, children, ...rest }: PassTrackProps): Piece {
  const strip = (
    <sprite
      name="bg"
      src={frame('dk_zhanling_jindu')}
      mode="sliced"
      ax={0}
      x={-rest.w / 2}
      y={stripY}
      w={rest.w}
      h={14}
    >
      <sprite name="imgBar" src={frame('img_zhanling_jindu')} mode="sliced" ax={0} w={0} h={8} />
      <node name="lvNode" />
      <sprite name="cloneLv" src={frame('dk_zhanling_xiaodengji1')} active={false}>
        <label name="lvLbl" size={sizes.small} bold />
      </sprite>
    </sprite>
  )
  const list = (
    <Cells sideways gap={0} {...rest}>
      {children}
    </Cells>
  )
  return { ...list, children: list.children.map(view => ({ ...view, children: [...view.children, strip] })) }
}

interface PassProgressProps extends NodeProps {
  /** Of the whole bar on the screen. */
  w: number
  /** Of the full bar as the window counts it. */
  length: number
}

/** The level of a pass and the experience inside it, for `showPassProgress`. */
export function PassProgress({ w, length, ...rest }: PassProgressProps): Piece {
  const scaleX = (w - 6) / length
  return (
    <node name="progress" {...rest}>
      <sprite name="progressBar" src="ui/public#btn_common_jdtx1" mode="sliced" w={w} h={22} x={24}>
        <node name="node" x={3 - w / 2} scaleX={scaleX}>
          <sprite name="bar" src={frame('img_zhanling_jingyan')} mode="sliced" ax={0} w={length} h={16} />
        </node>
        <Num name="progressLbl" />
        <Num name="maxLbl" text="已满级" active={false} />
      </sprite>
      <sprite src={frame('dk_zhanling_dengji')} x={8 - w / 2} />
      <Num name="lvLbl" size={sizes.large} x={8 - w / 2} y={2} />
    </node>
  )
}
