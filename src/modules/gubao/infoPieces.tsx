/*
 * Builds the card that treasure popups share, with attributes above and skill below.
 * `showInfoBody` fills the named nodes and answers the height down to the skill's end, from which
 * the card's final height can be worked out.
 */
import { text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Heading, Line, Rich, Slate, Small, Text } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'
import { HEAD_HEIGHT } from './infoCard.ts'

const CARD_WIDTH = 470
/**
 * 470 - 60 = 410, which leaves 30 free on either side.
 */
const INNER = CARD_WIDTH - 60

/** The card of an info popup, for `showInfoBody`. `header` names its coloured head, over which the children lie. */
export function InfoCard({ header, children }: { header: string; children: Child }): Piece {
  // Anchored left at -205, the inner edge. The `att` line overrides the colour after the spread.
  const line = { ax: 0, x: -INNER / 2, color: text.titleOnInk }
  // Hanging from its upper edge, the card can grow downwards without moving its head; 400 is only
  // the starting height.
  return (
    <Slate name="info" w={CARD_WIDTH} h={400} ay={1}>
      <sprite name={header} mode="sliced" w={CARD_WIDTH - 12} h={132} y={-72} />
      <Heading on="ink" name="t1" label="title" text="基础属性" w={INNER} y={-162} />
      <node name="atts" ay={1} y={-182} w={INNER} layout={{ kind: 'grid', gapY: 4, resize: true }}>
        <Text on="ink" w={INNER / 2} h={44} align="left" fit="shrink" />
      </node>
      <Heading on="ink" name="t2" label="title" text="古宝技能" w={INNER} y={-254} />
      <node
        name="skill"
        w={INNER}
        ay={1}
        y={-HEAD_HEIGHT}
        layout={{ kind: 'column', gap: 8, paddingBottom: 16, resize: true }}
      >
        <Rich on="ink" name="des" w={INNER} />
        <Text name="pro" {...line} />
        <Text name="att" {...line} color={text.goodOnInk} />
      </node>
      <Small name="te" text="特殊古宝无法培养" color="#ff9a86" ay={1} />
      <Line name="line2" w={INNER} />
      {children}
    </Slate>
  )
}
