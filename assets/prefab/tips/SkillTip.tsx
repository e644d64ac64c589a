/*
 * Declares the tree for SkillTip, a slate with picture, name and level on top, a main text below a
 * line, and a column of further texts. Width and margin come from the SkillTip module, so layout
 * and code share the same numbers. Texts that carry SkillBuffTip stand next to an affix card in
 * the tree.
 */
import { sizes, text } from '#art/style.ts'
import { AffixCard, Backdrop, Line, Rich, Slate, Small } from '#kit'
import { SkillBuffTip } from '#modules/tips/SkillBuffTip.ts'
import { MARGIN, SkillTip, WIDTH } from '#modules/tips/SkillTip.ts'

// Everything stands from the left edge on, because long texts make the panel wider.
const line = { ax: 0, x: 20, w: WIDTH - 40 } as const
/**
 * Anchored at the upper left corner, so a text grows to the right and downwards. With MARGIN as
 * its x, the same margin is left on both sides.
 */
const words = { on: 'ink', w: WIDTH - 2 * MARGIN, ax: 0, ay: 1, use: SkillBuffTip } as const

/**
 * Neither line2 nor rts has a y here, so their place under richtext1 isn't fixed by this tree.
 */
export default (
  <node use={SkillTip}>
    <Backdrop name="blackBg" />
    <node name="info">
      <Slate name="bg" w={WIDTH} h={260} ax={0} ay={1} color="#857e77" />
      <sprite name="img" x={66} y={-62} />
      <label
        name="name"
        size={sizes.large}
        bold
        color={text.titleOnInk}
        w={330}
        h={34}
        ax={0}
        x={120}
        y={-46}
        align="left"
        fit="shrink"
      />
      <Small on="ink" name="lv" ax={0} x={120} y={-78} />
      <Line name="tag" y={-112} {...line} />
      <Rich name="richtext1" x={MARGIN} y={-128} {...words} />
      <Line name="line2" ay={1} {...line} />
      <node name="rts" ay={1} layout={{ kind: 'column', gap: 6, paddingTop: 12, resize: true }}>
        <Rich x={MARGIN} {...words} />
      </node>
    </node>
    <AffixCard />
  </node>
)
