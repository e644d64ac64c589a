/*
 * Lays out a tall slate with a title, a rule and a masked scroll area whose column grows with its
 * text.
 */
import { Backdrop, Line, Slate, Text, Title } from '#kit'
import { HeroCharacteristic } from '#modules/hero/HeroCharacteristic.ts'

/**
 * Top edge of the slate: 286 is half its height of 572, which centres it. Title, line and scroll
 * area hang from it at 256, 230 and 224.
 */
const TOP = 286
/**
 * Shared by scrollView and view, so the mask covers exactly the area that scrolls.
 */
const TEXT = { w: 460, h: 490 }

export default (
  <node use={HeroCharacteristic}>
    <Backdrop name="bg" />
    <Slate name="dk_common_tips" w={520} h={572} ay={1} y={TOP} />
    <Title on="ink" name="label" y={TOP - 30} />
    <Line w={460} y={TOP - 56} />
    <node name="scrollView" {...TEXT} ay={1} y={TOP - 62} scroll>
      <node name="view" {...TEXT} ay={1} mask>
        <node name="content" w={TEXT.w} ay={1} layout={{ kind: 'column', gap: 8, paddingTop: 8, resize: true }}>
          <Text on="ink" w={TEXT.w - 40} lineHeight={30} fit="wrap" align="left" />
        </node>
      </node>
    </node>
  </node>
)
