/*
 * Builds the node tree that Dialogue drives. Dialogue finds its parts by path, such as "role1",
 * "talk/words" or "talk/name1/name", so a node renamed or moved here has to change there too.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import type { Child } from '#jsx/jsx-runtime'
import { Text } from '#kit'
import { Dialogue } from './Dialogue.ts'
import { Typewriter } from './Typewriter.ts'

/** Larger than any screen. */
export const SCREEN = { w: 2000, h: 1000 } as const
/**
 * The inner parts are placed from this size: the words get 1120 - 130 = 990 in width, and the name
 * plates sit at 176 / 2 + 6 = 94, across the top edge.
 */
const BOX = { w: 1120, h: 176, y: -256 }

/** The portraits and the box of a dialogue. Taps go through it. */
export function Talk({ children }: { children?: Child }): Piece {
  // The children become siblings of the box inside the outer node, the level at which Plot looks
  // up "talk/choice".
  return (
    <node name="talk" use={Dialogue}>
      <spine name="role1" />
      <spine name="role2" />
      <sprite name="talk" src="ui/plot#dk_juqing_duihua" mode="sliced" {...BOX}>
        <Text name="words" size={sizes.large} w={BOX.w - 130} ay={1} y={50} fit="wrap" align="left" use={Typewriter} />
        <sprite name="arrow" src="ui/plot#img_juqing_jiantou" x={BOX.w / 2 - 48} y={-46} />
        {[1, 2].map(side => (
          <sprite
            name={`name${side}`}
            src="ui/plot#dk_juqing_mingzi"
            mode="sliced"
            w={220}
            h={48}
            x={side === 1 ? -410 : 410}
            y={BOX.h / 2 + 6}
          >
            <label name="name" size={sizes.large} bold color={text.titleOnInk} w={190} h={40} y={2} fit="shrink" />
          </sprite>
        ))}
      </sprite>
      {children}
    </node>
  )
}
