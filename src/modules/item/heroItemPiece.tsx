/*
 * Lays out the hero card as a 200 by 360 node driven by the HeroItem component.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Stars } from '#kit'
import { HeroItem } from './HeroItem.ts'

/**
 * The caller's props come last and so override size or component. Two sprites are named img, one
 * inside head and one directly on the card, so they must be told apart by path.
 */
export function HeroItemCard(props: NodeProps): Piece {
  return (
    <node w={200} h={360} use={HeroItem} {...props}>
      <sprite name="bz_img_kuangdi01" />
      <node name="head" y={52}>
        <sprite name="img" w={180} h={240} />
      </node>
      <sprite name="bz_img_kuangdi02" />
      <sprite name="tag" x={-72} y={152} />
      <sprite name="type" x={56} y={152} />
      <sprite name="status" x={-62} y={112} />
      <Stars count={5} y={-52} />
      <label name="namelb" size={sizes.body} bold color={text.onInk} outline="#1b1714" y={-86} />
      <sprite name="img" w={54} h={54} x={-40} y={-136} />
      <sprite name="kuan1" x={-40} y={-136} />
      <sprite name="icon" w={54} h={54} x={40} y={-136} />
      <sprite name="kuan2" x={40} y={-136} />
    </node>
  )
}
