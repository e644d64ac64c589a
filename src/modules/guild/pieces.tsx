import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Avatar, NameTag, Row, Text } from '#kit'

/** A row of the lists of contributions. Its class places the name. */
export function DevotionCell({ w, ...rest }: NodeProps & { w: number }): Piece {
  return (
    <Row w={w} h={84} {...rest}>
      <sprite name="rankImg" x={-w / 2 + 42} />
      <Text name="lab_rank" size={sizes.large} bold x={-w / 2 + 42} />
      <Avatar x={-w / 2 + 126} scale={0.72} />
      <NameTag ax={0} maxWidth={w / 2 - 40} color="#524c39" />
      <Text name="num" size={sizes.large} bold x={w / 2 - 64} />
    </Row>
  )
}
