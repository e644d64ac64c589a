/*
 * Lays out one row of the duel's records, with the fighters mirrored around the middle and the
 * stars and time between them.
 */
import type { Piece } from '#engine'
import { Row, Small, Text } from '#kit'
import { GuildDuelNoticeItem } from '#modules/guild/guiildDuel/GuildDuelNoticeItem.ts'
import { threeStars } from './pieces.tsx'

/**
 * `side` mirrors the offsets and the anchor alike, so names run inwards: on the left from -270 to
 * -100, on the right from 270 to 100.
 */
const fighter = (name: string, side: 1 | -1) => (
  <node name={name} x={side * 250}>
    <sprite src="ui/public#dk_common_touxiang" x={side * 58} scale={0.7} />
    <node name="head" x={side * 58} w={58} h={58} mask={{ shape: 'ellipse' }}>
      <sprite name="icon" scale={0.64} />
    </node>
    <Text name="name" bold ax={side < 0 ? 0 : 1} x={side * 20} w={170} h={28} fit="shrink" />
  </node>
)

/** One attack: who fought whom, for how many stars, and how it ended. */
export function DuelRecordRow({ w }: { w: number }): Piece {
  // The two outer icons follow `w`, but the fighters do not: their portraits stay 308 from the
  // middle at every width.
  return (
    <Row w={w} h={92} use={GuildDuelNoticeItem}>
      {fighter('self', -1)}
      {fighter('other', 1)}
      <sprite name="icon1" x={-w / 2 + 34} y={24} />
      <sprite name="icon2" x={w / 2 - 34} y={24} />
      <sprite name="jinatou" y={2} scale={0.85} />
      <node name="starNode" y={32}>
        {threeStars(22)}
      </node>
      <Small name="time" y={-30} />
    </Row>
  )
}
