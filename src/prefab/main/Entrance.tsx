import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Num, RedDot } from '#kit'
import type { Child } from '../jsx.ts'

interface EntranceProps extends NodeProps {
  name: string
  /** The frame "an_zhucheng_" + `icon` of the main atlas. */
  icon: string
  caption: string
  /** Width of the picture. */
  size?: number
  /** Name of the picture's node. */
  picture?: string
  /** What moves on the picture. */
  effect?: Child
  children?: Child
}

/** A round button of the main screen, with its name across its foot and its badge. */
export function Entrance(props: EntranceProps): Piece {
  const { icon, caption, size = 72, picture = 'img', effect, children, ...rest } = props
  return (
    <node w={size + 6} h={size + 8} button {...rest}>
      <sprite name={picture} src={`ui/main#an_zhucheng_${icon}`} w={size} h={size} y={4}>
        {effect}
      </sprite>
      <Num name="lb" text={caption} size={size < 60 ? sizes.tiny + 1 : sizes.small + 1} y={6 - size / 2} />
      <RedDot of={[size, size + 6]} />
      {children}
    </node>
  )
}

/** A few words that an entrance calls out, hidden until it has something to say. Its text is the rich text `label`. */
export function Callout(props: NodeProps & { text?: string; label?: string; children?: Child }): Piece {
  const { text: words = '', label = 'label', children, ...rest } = props
  return (
    <sprite
      src="ui/main#dk_zhucheng_qipao"
      mode="sliced"
      h={36}
      active={false}
      layout={{ kind: 'row', gap: 4, across: 'center', resize: true, paddingLeft: 8, paddingRight: 8 }}
      {...rest}
    >
      {children}
      <rich name={label} text={words} size={sizes.small} lineHeight={34} color={text.titleOnPaper} />
    </sprite>
  )
}
