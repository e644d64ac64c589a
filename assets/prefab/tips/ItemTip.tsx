import { Backdrop, Cells, Heading, Knob, Slate, Small, Text } from '#kit'
import { sizes, text } from '../../../src/art/style.ts'
import { ItemTip } from '../../../src/modules/tips/ItemTip.ts'
import { ItemTipItem } from '../../../src/modules/tips/ItemTipItem.ts'

const line = { ax: 0, w: 172, h: 26, align: 'left', fit: 'shrink' } as const

export default (
  <node use={ItemTip}>
    <Backdrop name="blackBg" />
    <Slate name="info2" w={300} h={400} x={157}>
      <Heading on="ink" text="可选其一" w={260} y={172} />
      <Cells w={276} h={330} y={-16} gap={6}>
        <node name="row" w={268} h={76} use={ItemTipItem}>
          <sprite src="ui/public#dk_common_xiaoheidi" mode="sliced" w={268} h={76} />
          <node name="content" x={-92} scale={0.75} />
          <Text on="ink" name="lb_name" x={-46} y={13} {...line} />
          <Small on="ink" name="lb_num" x={-46} y={-15} {...line} />
        </node>
      </Cells>
    </Slate>
    <Slate name="info" w={300} h={240} ay={1}>
      <sprite name="quality" mode="sliced" w={288} h={120} y={-66} />
      <node name="item" x={-88} y={-66} />
      <label name="name" size={sizes.large} bold x={-34} y={-38} {...line} h={62} />
      <Small on="ink" name="type" x={-34} y={-80} {...line} />
      <Small on="ink" name="num" x={-34} y={-104} {...line} />
      <label name="des" size={sizes.body} color={text.onInk} fit="wrap" align="left" w={260} ay={1} y={-142} />
      <Knob src="btn_common_yulan" x={122} y={-30} scale={0.8} />
    </Slate>
  </node>
)
