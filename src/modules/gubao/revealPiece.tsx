/*
 * Builds a fixed tree of nodes and fills in just the title and the set captions. The picture,
 * name, attributes and description stay empty under their node names for the code that shows the
 * piece, so those names must not change here alone.
 */
import { fontFiles, sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Backdrop, Band, Line, Plate, Rich, Small, Text } from '#kit'

/**
 * Shared by the light effect and the picture, which must stay centred on each other; the name
 * plate takes only `x`.
 */
const PICTURE = { x: -270, y: 30 }

/**
 * `rest` is spread last, so a caller's props win over these defaults.
 */
function Caption({ text: words, ...rest }: NodeProps & { text: string }): Piece {
  return (
    <sprite src="ui/public#dk_head" mode="sliced" ax={0} w={300} h={38} {...rest}>
      <label name="title" text={words} size={sizes.large} bold color={text.titleOnInk} ax={0} x={22} />
    </sprite>
  )
}

/** The prefab of a `TreasureReveal`: the treasure in its light on the left, what it gives on the right. */
export function Reveal({ title, ...rest }: NodeProps & { title: string }): Piece {
  // The attribute lines sit at 36 - 36 * 1 = 0 and 36 - 36 * 2 = -36. `fgx` and `pro` start
  // inactive and must be switched on to be seen.
  return (
    <node {...rest}>
      <Backdrop />
      <Band w={1500} h={655} y={-17} />
      <Line w={1100} y={210} />
      <Line w={1100} y={-220} />
      <label text={title} font={fontFiles.brush} size={58} bold color={text.titleOnInk} outline="#4a2c1a" y={268} />
      <spine name="uiEft_jiesuanty" src="effect/uiEft_jiesuanty" {...PICTURE} />
      <sprite name="img" w={240} h={240} {...PICTURE} />
      <Plate name="name" w={340} h={54} x={PICTURE.x} y={-150}>
        <label name="lab" size={34} bold />
      </Plate>
      <Caption name="t1" text="基础属性" y={158} />
      <node name="atts" y={108}>
        {[1, 2].flatMap(line => [
          <Text on="ink" name={`attname${line}`} ax={0} x={22} y={36 - 36 * line} />,
          <Text name={`att${line}`} color={text.goodOnInk} bold ax={0} y={36 - 36 * line} />,
        ])}
      </node>
      <Caption name="t2" text="被动技能" y={16} />
      <Rich on="ink" name="des" ax={0} ay={1} maxWidth={450} maxHeight={124} y={-16} />
      <Line name="fgx" w={520} ax={0} y={-146} active={false} />
      <Text name="pro" color={text.titleOnInk} ax={0} y={-176} active={false} />
      <Small on="ink" text="点击任意处继续" y={-250} />
    </node>
  )
}
