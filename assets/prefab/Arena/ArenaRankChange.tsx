/*
 * Lays out the rank change notice in two forms, a single line for the current rank and a taller
 * one that adds the highest rank and its reward.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Heading, Num, Rewards, Slate, Small, Title } from '#kit'
import { ArenaRankChange } from '#modules/arena/ArenaRankChange.ts'
import { IN_ROW } from '#src/prefab/contests/pieces.tsx'

/**
 * Returns two siblings: the caption ends at x -110 and the numbers start at -80, so both keep
 * their distance whatever their length. The name tiao1 occurs under rank1 and rank2, so it must be
 * looked up through its parent.
 */
const bar = (name: string, caption: string, y: number) => [
  <Small on="ink" text={caption} size={sizes.body} ax={1} x={-110} y={y} />,
  <node name={name} ax={0} x={-80} y={y} h={40} layout={{ ...IN_ROW, gap: 8 }}>
    <Num name="old" size={sizes.title} />
    <sprite src="ui/public#icon_common_jiantou" scale={0.7} />
    <Num name="new" size={sizes.title} />
    <sprite name="arrow" />
    <Num name="difference" size={sizes.title} />
  </node>,
]

export default (
  <node use={ArenaRankChange}>
    <Backdrop name="blackBg" />
    <Slate w={620} h={360} blocks={false} />
    <Title on="ink" text="排名变动" size={38} color={text.titleOnInk} y={130} />
    <node name="rank1">{bar('tiao1', '当前排名', 10)}</node>
    <node name="rank2">
      {bar('tiao1', '当前排名', 74)}
      {bar('tiao2', '历史最高', 28)}
      <Heading on="ink" text="最高排名奖励" w={540} y={-26} />
      <Rewards y={-96} />
    </node>
    <Small on="ink" text="点击空白处关闭" y={-206} />
  </node>
)
