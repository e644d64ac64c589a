import type { NodeProps, Piece } from '#engine'
import { sizes } from '../../art/style.ts'
import { Backdrop, Plate } from './grounds.tsx'
import { Small, Title } from './texts.tsx'

/** Shows off somebody or something new: the picture in "icon" and the name in "name". */
export function Gain({ title, ...rest }: NodeProps & { title: string }): Piece {
  return (
    <node {...rest}>
      <Backdrop />
      <Plate w={760} h={300} />
      <Title on="ink" text={title} size={sizes.banner} y={190} />
      <sprite name="frame" y={30} scale={1.9} />
      <sprite name="icon" y={30} scale={1.75} />
      <label name="name" size={sizes.title} bold y={-100} />
      <Small on="ink" text="点击任意处继续" y={-200} />
    </node>
  )
}
