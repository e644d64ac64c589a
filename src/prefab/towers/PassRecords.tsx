/*
 * Builds a popup that holds a list with one inactive row, and a text for when there are no
 * records.
 */
import { text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Avatar, Empty, List, NameTag, Popup, Row, Small, TeamStrip, Text } from '#kit'

/**
 * Spread before `props`, so a caller's `w` or `h` wins; the list inside stays 1000 by 480
 * regardless.
 */
const SIZE = { w: 1040, h: 560 }

/** Who has cleared a floor, and with whom. `showPassRecords` fills it. */
export function PassRecords(props: NodeProps): Piece {
  return (
    <Popup title="通关记录" {...SIZE} {...props}>
      <List w={1000} h={480} y={-26} gap={8}>
        <Row w={980} h={96} active={false}>
          <Avatar x={-430} scale={0.78} />
          <NameTag ax={0} x={-376} y={18} maxWidth={300} color="#464348" />
          <Small text="战力" ax={0} x={-376} y={-20} />
          <Text name="power" bold color={text.titleOnPaper} ax={0} x={-334} y={-20} />
          <TeamStrip locks={false} x={210} scale={0.8} />
        </Row>
      </List>
      <Empty text="尚无人通关此层，等你来开先河" y={-20} />
    </Popup>
  )
}
