/*
 * Builds a hidden button from three stacked animations, a caption and a hint that is hidden on its
 * own; the attached `trusteeship` runs it.
 */
import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Num, Rich } from '#kit'
import { trusteeship } from '#modules/xunxian/trusteeship.ts'

/** Shows how far the ascent of Kunlun is, while it goes on in the background. */
export function AscentBadge(props: NodeProps): Piece {
  // `props` come last, so a caller can override name, size and visibility, as well as place the
  // badge.
  return (
    <node name="trusteeshipBtn" w={96} h={96} active={false} button use={trusteeship} {...props}>
      <spine name="di" src="effect/uiEft_kldx_tuoguan" animation="1" loop />
      <spine name="xihe" src="role/tuoshanlu" animation="move" loop scale={0.42} y={-34} />
      <spine name="num" src="effect/uiEft_kldx_cengshu" scale={0.6} />
      <Num name="lab1" size={sizes.body} y={-46} />
      <sprite name="dk_kldx_tuoguan3" src="ui/xunxian#dk_kldx_tuoguan3" x={70} y={76} active={false}>
        <Rich name="lab2" on="ink" size={sizes.small} />
      </sprite>
    </node>
  )
}
