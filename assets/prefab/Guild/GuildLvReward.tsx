/*
 * Lays out the list of guild levels, each row with its level, the effects it brings and a reward.
 * GuildLvRewardItem is attached to each row, so a row handles its own state.
 */
import { sizes } from '#art/style.ts'
import { Cells, Popup, Small, Text } from '#kit'
import { GuildLvReward } from '#modules/guild/GuildLvReward.ts'
import { GuildLvRewardItem } from '#modules/guild/GuildLvRewardItem.ts'

const ROW = { w: 690, h: 110 } as const

/**
 * The lines node stacks its entries and resizes, with a single entry as pattern; the text in none
 * covers a level without effects. Cell, light and claimed mark overlap in one reward node.
 */
export default (
  <Popup use={GuildLvReward} title="仙盟等级奖励" w={740} h={610}>
    <Cells w={700} h={516} y={-24} gap={6}>
      <sprite src="ui/public#dk_common_tiaomu" mode="sliced" {...ROW} use={GuildLvRewardItem}>
        <Text name="lv" size={sizes.title} bold x={-278} />
        <Small name="none" text="此等级没有其他效果" ax={0} x={-206} />
        <node name="lines" x={-8} layout={{ kind: 'column', gap: 6, resize: true }}>
          <node w={390} h={28}>
            <sprite name="dian" x={-180} />
            <Text name="lb" ax={0} x={-162} w={350} h={28} align="left" fit="shrink" />
          </node>
        </node>
        <node name="reward" w={90} h={90} x={276}>
          <node name="cell" scale={0.92} />
          <spine name="light" src="effect/uiEft_guildReward" animation="animation" loop />
          <sprite name="claimed" src="ui/public#bq_common_yilingqu" scale={0.7} />
        </node>
      </sprite>
    </Cells>
  </Popup>
)
