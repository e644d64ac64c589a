/*
 * Builds a portrait and a name tag without any player's data in them; each root carries a
 * component through `use`, and the named nodes inside start blank or hidden.
 */
import { readableScale, sizes, text } from '#art/style.ts'
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { give, type NodeProps, type Piece } from '#engine'

const LEVEL_SIZE = 16

/** A player's portrait, 92 wide with its frame. The window fills it: `need('PlayerAvatar', PlayerAvatar).updateView`. */
export function Avatar({ scale = 1, ...rest }: NodeProps): Piece {
  // `scale` is taken out of the props because it is needed twice: on the root, and with the size
  // of the digits to work out the level badge's own scale.
  return (
    <node name="PlayerAvatar" w={92} h={92} scale={scale} use={PlayerAvatar} {...rest}>
      <sprite name="bg" src="ui/public#dk_common_touxiang" />
      <node name="head" w={82} h={82} mask={{ shape: 'ellipse' }}>
        <sprite name="icon" scale={0.9} />
      </node>
      <spine name="headFrame" active={false} />
      <spine name="headTitle" y={-80} active={false} />
      <sprite
        name="lvNode"
        src="ui/public#dk_common_dengji"
        x={37}
        y={-20}
        w={32}
        h={32}
        scale={readableScale(LEVEL_SIZE, scale)}
      >
        <label name="lv" size={LEVEL_SIZE} bold color={text.onInk} outline="#1b1714" w={26} h={20} fit="shrink" />
      </sprite>
    </node>
  )
}

/** A player's rank title and his name, one beside the other. A long name is cut short at `maxWidth`. */
export function NameTag({
  maxWidth = 0,
  color,
  outline,
  ...props
}: NodeProps & { maxWidth?: number; outline?: string }): Piece {
  // `color` and `outline` go to the player's name alone, and `maxWidth` to the component, not to
  // the root. Since `props` comes last, a caller can replace even the layout.
  return (
    <node
      name="TouXian"
      h={34}
      layout={{ kind: 'row', gap: 6, across: 'center', resize: true, scaled: true }}
      use={give(TouXian, { maxWidth })}
      {...props}
    >
      <sprite name="tag" src="ui/public2#dk_common_chenghao0" active={false}>
        <label name="name" size={sizes.body} bold outlineWidth={3} w={110} h={30} fit="shrink" />
      </sprite>
      <label name="userName" size={sizes.large} color={color} outline={outline} />
    </node>
  )
}
