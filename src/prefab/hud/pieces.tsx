import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece, TagProps } from '#engine'
import { Num } from '#kit'
import type { Child } from '../jsx.ts'

// What the groups of the battle's HUD are made of.

/** 1 for what belongs to the left edge, -1 for its mirror image at the right one. */
export type Side = 1 | -1

type ArtProps = Omit<TagProps['sprite'], 'src' | 'frame'> & { frame: string; children?: Child }

/** A frame of the battle's atlas, named after it. */
export function Art({ frame, children, ...rest }: ArtProps): Piece {
  return (
    <sprite name={frame} src={`ui/game#${frame}`} {...rest}>
      {children}
    </sprite>
  )
}

export function Groove(props: NodeProps & { w: number; h: number }): Piece {
  return <Art frame="dk_zhandou_xuecao" mode="sliced" {...props} />
}

export function Glass({ children, ...rest }: NodeProps & { w: number; h: number; children?: Child }): Piece {
  return (
    <Art frame="dk_zhandou_mianban" mode="sliced" {...rest}>
      {children}
    </Art>
  )
}

/** A face in a gilded ring; its picture is the child `picture`. */
export function Face({
  w,
  ring = 'dk_zhandou_touxiang',
  picture = 'img',
  ...rest
}: NodeProps & { w: number; ring?: string; picture?: string }): Piece {
  const inner = w * 0.88
  return (
    <node name="head" w={w} h={w} mask={{ shape: 'ellipse' }} {...rest}>
      <Art frame={ring} w={w} h={w} />
      <sprite name={picture} w={inner} h={inner} y={w * 0.01} />
      <Art frame="dk_zhandou_huan" w={w} h={w} />
    </node>
  )
}

/** Icons of effects hang from here, and run away from the screen's edge. */
export function Buffs({ side, ...rest }: NodeProps & { side: Side }): Piece {
  return <node name="buff" ax={side > 0 ? 0 : 1} ay={1} layout={{ kind: 'row', gap: 3, resize: true }} {...rest} />
}

export function Name(props: TagProps['label']): Piece {
  return <Num name="nameLab" size={sizes.tiny + 2} color={text.onInk} {...props} />
}
