import type { NodeProps, Piece } from '#engine'
import { Btn, Rewards, Row, Text } from '#kit'

/** A boss reward with its progress, its claim button and its stamp. */
export function BossRewardRow(props: NodeProps): Piece {
  return (
    <Row w={760} h={104} {...props}>
      <Text name="name" bold ax={0} x={-358} y={0} w={280} h={60} align="left" fit="wrap" />
      <Rewards x={80} scale={0.86} />
      <Btn name="btn" text="" x={298} w={132} h={54} />
      <sprite name="claimed" src="ui/public#bq_common_yilingqu" x={298} />
    </Row>
  )
}
