/*
 * Lays out the popup of yesterday's activity, with a caption and the total on one line above a
 * scrolling list of members.
 */
import { sizes } from '#art/style.ts'
import { Cells, Popup, Text } from '#kit'
import { GuildYesterdayContribute, GuildYesterdayContributeItem } from '#modules/guild/GuildYesterdayContribute.ts'
import { DevotionCell } from '#modules/guild/pieces.tsx'

/**
 * The caption ends at x 30 and the total starts at x 34, so a longer number grows to the right,
 * away from the caption.
 */
export default (
  <Popup use={GuildYesterdayContribute} title="昨日活跃" w={620} h={600}>
    <Text text="仙盟昨日总活跃：" ax={1} x={30} y={222} />
    <Text name="total" size={sizes.large} bold color="#a25322" ax={0} x={34} y={222} />
    <Cells w={580} h={456} y={-44}>
      <DevotionCell w={570} use={GuildYesterdayContributeItem} />
    </Cells>
  </Popup>
)
