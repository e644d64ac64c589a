import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Backdrop, Line, Plate } from './grounds.tsx'
import { Text, Title } from './texts.tsx'

/**
 * Shows off something new: a picture in "icon", with the name in "name" and a line
 * about it in "about".
 */
export function Gain({ title, ...rest }: NodeProps & { title: string }): Piece {
  return (
    <node {...rest}>
      <Backdrop />
      <Plate w={1100} h={330} y={40} />
      <Line w={900} y={205} />
      <Line w={900} y={-125} />
      <spine src="effect/uiEft_gongxihuode" animation="uiEft_gongxihuode_loop" loop y={40} scale={1.25} />
      <Title on="ink" text={title} size={sizes.banner} y={250} />
      <sprite name="frame" y={40} scale={2.4} />
      <sprite name="icon" y={40} scale={2.2} />
      <label name="name" size={sizes.banner} bold y={-170} />
      <Text on="ink" name="about" w={900} h={60} y={-222} fit="shrink" />
      <Text on="ink" text="点击任意处继续" y={-300} />
    </node>
  )
}
