import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Num } from '#kit'
import { Art } from './pieces.tsx'

const SIZE = 104
/** Rings fill from the top. */
const RADIAL = { mode: 'radial', fillStart: 0.25 } as const

interface PowerProps extends NodeProps {
  /** The creature's skill; else the treasure's ultimate. */
  pet?: boolean
  /** The two-team layout shows only how far it is. */
  small?: boolean
}

/** The round button of a team's power, in the ring of its charge. */
export function Power({ pet = false, small = false, ...rest }: PowerProps): Piece {
  const picture = pet ? 64 : 68
  return (
    <node name={pet ? 'skill2' : 'skill1'} w={SIZE} h={SIZE} button={pet && !small} {...rest}>
      {!small && <spine name="full" src="effect/uiEft_jinengman" animation="animation" loop active={false} />}
      <Art frame="dk_zhandou_ewjn" button={!pet && !small && { zoom: 0.96 }} />
      <Art name="pro" frame={pet ? 'dk_zhandou_lingshoujindu' : 'dk_zhandou_gubaojindu'} {...RADIAL} fill={0} />
      <sprite name="img" w={picture} h={picture} />
      {!small && (
        <Art name="mask" frame="dk_zhandou_lengque" active={false}>
          <Art name="cd" frame="dk_zhandou_lengque" {...RADIAL} />
          <Num name="label" size={sizes.title} />
        </Art>
      )}
      <spine name="click" src="effect/uiEft_jinengtishi" animation="animation" loop active={false} />
      <Art name="auto" frame="bq_zhandou_zidong" y={-48} scale={small ? 1.4 : 1.1} active={false} />
      {pet &&
        !small && [
          <Art frame="dk_zhandou_cishu" x={38} y={38} scale={1.15} />,
          <Num name="num" x={38} y={38} size={sizes.body} />,
        ]}
      {pet && <Num name="tipLab" w={92} h={48} fit="shrink" color={text.softOnInk} active={false} />}
    </node>
  )
}
