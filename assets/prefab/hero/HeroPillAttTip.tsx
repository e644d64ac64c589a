/*
 * Lays out a small slate that lists attribute bonuses, or says that there are none. One item node
 * is the pattern for the rows read as content/0, content/1 and so on.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Heading, Slate, Small, Text } from '#kit'
import { HeroPillAttTip } from '#modules/hero/HeroPillAttTip.ts'

/**
 * The first row would span -60 to -104, so lab_not at -102 overlaps it and belongs to the empty
 * state.
 */
export default (
  <node use={HeroPillAttTip}>
    <Backdrop name="black" opacity={150} />
    <Slate name="info" w={380} h={170} ay={1}>
      <Heading on="ink" text="加成详情" w={340} y={-34} />
      <node name="content" w={300} ay={1} y={-60} layout={{ kind: 'column', resize: true }}>
        <node name="item" w={300} h={44}>
          <sprite name="icon" x={-80} />
          <Text on="ink" name="lab_att" size={sizes.large} ax={0} x={-52} />
        </node>
      </node>
      <Small on="ink" name="lab_not" text="暂无加成" size={sizes.large} y={-102} />
    </Slate>
  </node>
)
