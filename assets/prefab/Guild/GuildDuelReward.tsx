/*
 * Lays out a popup with three fixed rows, each a caption with its rewards at the right.
 */
import { sizes, text } from '#art/style.ts'
import { Popup, Rewards, Row, Text } from '#kit'
import { GuildDuelReward } from '#modules/guild/guiildDuel/GuildDuelReward.ts'

/**
 * The order matters: the rows have no names, so they are reached by index, as in layout/0/reward.
 */
const ROWS = ['挑战对手胜利奖励', '仙盟对决胜利奖励', '仙盟对决失败奖励']

export default (
  <Popup use={GuildDuelReward} title="对决奖励" w={760} h={500}>
    <node name="layout" y={-26}>
      {ROWS.map((caption, index) => (
        <Row w={690} h={124} y={134 - 134 * index}>
          <Text text={caption} size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-320} />
          <Rewards name="reward" ax={1} x={320} />
        </Row>
      ))}
    </node>
  </Popup>
)
