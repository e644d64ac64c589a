/*
 * Compares the artifact before and after refining: stars, then attack and life, then whatever the
 * new star has opened. The opened column resizes, so an affix or skill that is not new can be left
 * out.
 */
import { sizes, text } from '#art/style.ts'
import { Stars, Text } from '#kit'
import { AffixText, Change, Result } from '#modules/yibao/pieces.tsx'
import { YibaoJingcuiTip } from '#modules/yibao/YibaoJingcuiTip.ts'

const caption = (words: string) => <Text text={words} size={sizes.large} color={text.titleOnInk} ax={0} />

/**
 * The two star rows are anchored toward the arrow at x 216 and grow away from it, so any number of
 * stars keeps the same gap. The empty icon takes the left place when there was no star before.
 */
export default (
  <Result use={YibaoJingcuiTip} banner="wz_yibao_jccg">
    <sprite name="empty" src="ui/public#icon_common_xinxinkong" x={164} y={124} scale={1.3} />
    <Stars name="stars1" frame="img_common_starda" gap={-6} ax={1} x={182} y={124} />
    <sprite src="ui/public#icon_common_jiantou" w={30} h={30} x={216} y={124} />
    <Stars name="stars2" frame="img_common_starda" gap={-6} ax={0} x={250} y={124} />
    {Change({ caption: '神兵攻击', names: ['caption1', 'att1', 'natt1'], y: 56 })}
    {Change({ caption: '神兵生命', names: ['caption2', 'att2', 'natt2'], y: 0 })}
    <node name="opened" x={20} y={-44} ay={1} layout={{ kind: 'column', resize: true }}>
      <node name="citiao" h={60}>
        {caption('新属性')}
        {AffixText({ on: 'ink', x: 160 })}
      </node>
      <node name="skill" h={60}>
        {caption('新技能')}
        <Text name="name" size={sizes.large} bold color={text.goodOnInk} ax={0} x={104} />
      </node>
    </node>
  </Result>
)
