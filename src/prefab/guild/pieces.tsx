import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Num, Small, Text } from '#kit'

// What the windows of the guild duel share.

const BAR = { even: 240, h: 20 }

/** Star race, banners and names of both guilds, for `showStarRace`; the bars grow from the middle, below all else. */
export function starRace(): Piece[] {
  return [-1, 1].map(side => {
    const [name, bar] = side < 0 ? ['self', 'btn_common_jdtx2'] : ['rival', 'dk_zhandou_jsxthong']
    const far = { ax: side < 0 ? 0 : 1 }
    return (
      <node name={name}>
        <sprite
          name="bar"
          src={`ui/public#${bar}`}
          mode="sliced"
          ax={side < 0 ? 1 : 0}
          x={side * 70}
          y={-13}
          w={BAR.even}
          h={BAR.h}
        />
        <sprite name="flag" w={46} h={46} x={side * 420} y={22} />
        <Text on="ink" name="name" bold {...far} x={side * 382} y={24} w={190} h={28} fit="shrink" />
        <sprite src="ui/GuildDuel#icon_xmdj_xing" x={side * 100} y={24} w={28} h={28} />
        <Num name="stars" size={sizes.large} x={side * 134} y={24} />
      </node>
    )
  })
}

/** A guild's banner and name, one for each side of a report, for `showGuilds`. */
export function guildSigns(x: number): Piece[] {
  return [-1, 1].map(side => (
    <node name={side < 0 ? 'self' : 'rival'} x={side * x}>
      <sprite name="flag" w={46} h={46} />
      <Text name="name" bold ax={side < 0 ? 0 : 1} x={side * -32} w={190} h={28} fit="shrink" />
    </node>
  ))
}

/** Three stars of which the window shows as many as were fought for. */
export function threeStars(gap = 26): Piece[] {
  return [1, 2, 3].map(star => (
    <sprite name={`star${star}`} src="ui/GuildDuel#icon_xmdj_xing" x={gap * (star - 2)} w={gap} h={gap} />
  ))
}

export const PLATE_Y = -81
/** Covers the numeral of a dais. */
export const podiumPlate = <sprite src="ui/GuildDuel#dk_xmdj_jifen" mode="sliced" w={176} h={32} y={PLATE_Y} />

/** Stars and challenge points under a place of the podium, with the line that shows while it is taken. */
export function podiumResult(): Piece[] {
  return [
    podiumPlate,
    <sprite src="ui/GuildDuel#icon_xmdj_xing" x={-56} y={PLATE_Y} w={22} h={22} />,
    <Num name="starNum" size={sizes.body} ax={0} x={-42} y={PLATE_Y} />,
    <Num name="progressLab" color={text.titleOnInk} ax={0} x={-10} y={PLATE_Y} />,
  ]
}

/** Marks the player's own guild below its place on the podium. */
export function podiumUnderline(place: number): Piece {
  return (
    <sprite
      name={`xiahuaxian${place}`}
      src="ui/GuildDuel#dk_xmdj_xian"
      mode="sliced"
      w={210}
      h={8}
      y={-100}
      active={false}
    />
  )
}

/** A caption and a text beside it, on paper. */
export function Caption({ text: words, ...rest }: NodeProps & { text: string }): Piece {
  return <Small text={words} ax={0} {...rest} />
}
