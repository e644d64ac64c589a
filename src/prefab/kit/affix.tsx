import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Slate } from './grounds.tsx'
import { Rich } from './texts.tsx'

/** Explains a term that was tapped in a text with `SkillBuffTip`; hidden until then. It grows with its text. */
export function AffixCard(props: NodeProps): Piece {
  return (
    <node name="buffTip" active={false} {...props}>
      <Slate
        name="bg"
        w={290}
        h={120}
        ay={1}
        layout={{ kind: 'column', gap: 8, paddingTop: 18, paddingBottom: 20, resize: true }}
      >
        <node name="head" w={254} h={56}>
          <sprite name="icon" x={-99} />
          <label name="name" size={sizes.large} bold color={text.titleOnInk} ax={0} x={-58} />
        </node>
        <Rich on="ink" name="des" w={254} />
      </Slate>
    </node>
  )
}
