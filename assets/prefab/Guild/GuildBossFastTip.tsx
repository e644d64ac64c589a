/*
 * Lays out the question asked before a boss is settled by the player's best damage, with the drops
 * to be gained and a box to stop asking for the day. GuildBossFastTip fills in damage and drops.
 */
import { sizes, text } from '#art/style.ts'
import { Check, Question, Text } from '#kit'
import { GuildBossFastTip } from '#modules/guild/guildBoss/GuildBossFastTip.ts'

/**
 * Shared by both sentences. The row layout places text, icon and number one after another with a
 * gap of 10, so no x is given and a longer number does not run into its neighbour.
 */
const inRow = { h: 40, layout: { kind: 'row', gap: 10, across: 'center', resize: true } } as const

export default (
  <Question use={GuildBossFastTip} title="一键碾压" ok="pulic_btn_yellow" cancel="btn_common_zi" closes h={350}>
    <node name="best" y={70} {...inRow}>
      <Text text="按你的最高伤害结算：" />
      <Text name="damage" size={sizes.title} bold color={text.titleOnPaper} />
    </node>
    <node name="gain" y={16} {...inRow}>
      <Text text="可得首领宝匣" />
      <sprite src="icon/Item_55301" w={40} h={40} />
      <Text name="drops" size={sizes.large} bold />
    </node>
    <Check text="今日不再提示" x={-64} y={-46} />
  </Question>
)
