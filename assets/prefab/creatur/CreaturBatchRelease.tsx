/*
 * Lays out the batch release popup: a grid of creature cards on the left, what the release yields
 * on the right, and a quality filter at the bottom. The filter list starts inactive and opens
 * upward from its button.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Cells, Heading, Paper, Popup, Text } from '#kit'
import { CreaturBatchRelease } from '#modules/creatur/altar/CreaturBatchRelease.ts'
import { CreaturBatchReleaseItem } from '#modules/creatur/altar/CreaturBatchReleaseItem.ts'
import { Card, ChosenMask } from '#modules/creatur/pieces.tsx'

/**
 * The number names the node, so 4 makes item4, which the sample taps. The order sets the position,
 * from y 0 for item6 down to -230 for item0.
 */
const OPTIONS = [
  [6, '红色'],
  [5, '橙色'],
  [4, '紫色'],
  [3, '蓝色'],
  [2, '绿色'],
  [0, '无'],
] as const
const OPTION = { w: 150, h: 44 }
/**
 * Keeps the filter button, its paper and its options in one column. The paper ends at -242, just
 * above the button's top at -245.
 */
const FILTER_X = -316

export default (
  <Popup use={CreaturBatchRelease} title="批量放生" w={1060} h={640}>
    <Cells grid x={-160} y={14} w={684} h={470} gap={10}>
      <Card caption="战力" use={CreaturBatchReleaseItem}>
        <ChosenMask />
      </Card>
    </Cells>
    <Paper x={350} y={14} w={310} h={480} />
    <Heading text="放生所得" w={270} x={350} y={220} />
    <node name="wupin" x={350} y={190} ay={1} w={282} h={400} layout={{ kind: 'grid', gap: 6 }} />
    <Text text="按品质选择" ax={0} x={-504} y={-268} />
    <sprite name="btnOpen" src="ui/public#dk_input" mode="sliced" w={160} h={46} x={FILTER_X} y={-268} button>
      <Text name="conditionLbl" x={-12} />
      <sprite src="ui/public#img_common_xiala" x={56} />
    </sprite>
    <Btn name="btnReset" text="重置" tone="zi" x={96} y={-268} />
    <Btn name="btnRelease" text="放生" tone="red" x={350} y={-268} />
    <node name="filterGroup" active={false}>
      <Backdrop opacity={60} />
      <Paper w={180} h={300} x={FILTER_X} y={-92} blocks />
      <node name="content" x={FILTER_X} y={23}>
        {OPTIONS.map(([quality, words], index) => (
          <node name={`item${quality}`} {...OPTION} y={-46 * index} button>
            <sprite name="selected" src="ui/public#btn_common_neiqiehuan2" mode="sliced" {...OPTION} />
            <label name="lb" text={words} size={sizes.body} bold />
          </node>
        ))}
      </node>
    </node>
  </Popup>
)
