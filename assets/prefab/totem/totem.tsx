/*
 * Declares the tree for Totem, with the totems on the left, a paper on the right and two purses
 * above. Both sides hold two views: tutengxianshi3 and xianshi3 deal with all three totems,
 * tutengxianshi1 and xianshi1 with a single one. Builders make the numbered parts, so names such
 * as bg2, img2 and btn2 follow from the totem's number.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Heading, PageTitle, Paper, Small, Text, Title } from '#kit'
import { Totem } from '#modules/totem/Totem.ts'

/**
 * Numbers start at 1, as the node names do, so PLACES is read with k - 1.
 */
const TOTEMS = [1, 2, 3]
const PLACES = [
  [0, 150],
  [-250, -110],
  [250, -110],
] as const

/**
 * Parts of totem k, all placed from its middle. For k = 1 that is 0, 150, which puts its name at
 * -20, -16 and its level at 44, -16.
 */
const figure = (k: number) => {
  // A number without a place would fall back to the centre, 0, 0.
  const [x = 0, y = 0] = PLACES[k - 1] ?? []
  return [
    <sprite name={`bg${k}`} src="ui/totem1#img_tt_tutengdi1" w={290} h={290} x={x} y={y} />,
    <sprite name={`img${k}`} scale={0.58} x={x} y={y} />,
    <sprite name={`name${k}`} x={x - 20} y={y - 166} />,
    <sprite src="ui/public#dk_common_dengji" w={36} h={36} x={x + 44} y={y - 166} />,
    <Text on="ink" name={`lv${k}`} bold x={x + 44} y={y - 166} />,
  ]
}

/**
 * One button of the row: 1, 2 and 3 stand at -128, 0 and 128, and 122 of width leaves 6 between
 * them. The name of the ground differs between the two views, its picture doesn't. Callers wrap
 * this in an arrow function, since map would otherwise pass the index as ground.
 */
const button = (k: number, ground: string) => (
  <node name={`btn${k}`} x={128 * (k - 2)} y={236}>
    <sprite name={ground} src="ui/totem1#btn_up_tt_xuanze" mode="sliced" w={122} h={116} button={{ zoom: 0.97 }} />
    <sprite name="name" y={28} scale={0.9} />
    <sprite name="icon" x={-30} y={-8} />
    <Text name="lb_txt1" x={8} y={-8} />
    <Small text="点亮" ax={1} x={6} y={-37} />
    <Small name="lb_txt2" bold color={text.good} ax={0} x={12} y={-37} />
  </node>
)

/**
 * A purse with the item's small picture and a named amount. Item 101 at 390 takes
 * icon/Item_101_xiao, stands from 315 to 465 and keeps 12 from the second purse, which starts at
 * 477.
 */
const resource = (name: string, item: number, x: number) => [
  <sprite src="ui/public#dk_purse" mode="sliced" w={150} h={36} x={x} />,
  <sprite src={`icon/Item_${item}_xiao`} x={x - 60} />,
  <Text on="ink" name={name} w={100} h={30} x={x + 12} fit="shrink" />,
]

/**
 * The seven effect rows stand 58 apart, from 148 - 58 = 90 down to 148 - 406 = -258, with icon sx
 * and text att on the same height. The scale of 1.2 on tutengxianshi1 also enlarges whatever is
 * placed inside it.
 */
export default (
  <node use={Totem}>
    <sprite name="bg" src="imgs/bg_yingxiongtuteng" blocks />
    <node name="tuteng" x={-215} y={-20}>
      <node name="tutengxianshi3">{TOTEMS.map(figure)}</node>
      <node name="tutengxianshi1" scale={1.2}>
        <sprite name="base" />
        <sprite name="img" />
        <sprite name="selected" src="ui/hero#dk_yxxq_xuanzhong" w={84} h={84} />
      </node>
    </node>
    <Paper name="rightkuang" w={420} h={644} x={416} y={-26} blocks>
      <node name="xianshi3">
        {TOTEMS.map(k => button(k, 'btn_up_tt_xuanze'))}
        <Heading text="图腾效果" w={370} y={144} />
        {[1, 2, 3, 4, 5, 6, 7].map(n => [
          <sprite name={`sx${n}`} x={-166} y={148 - 58 * n} />,
          <Text name={`att${n}`} ax={0} align="left" x={-140} y={148 - 58 * n} w={330} h={40} fit="shrink" />,
        ])}
        <Small name="none" text="选择一个图腾，点亮它的星位" y={-60} />
      </node>
      <node name="xianshi1">
        {TOTEMS.map(k => button(k, 'bg'))}
        <Title name="name" y={120} />
        <Heading text="点亮效果" w={370} y={66} />
        <Text name="info" w={350} fit="wrap" y={6} />
        <node name="props" y={-130} h={120} layout={{ kind: 'row', gap: 10, across: 'center', resize: true }}>
          <node w={130} h={120}>
            <node name="item" y={16} scale={0.8} />
            <node name="count" y={-40} h={26} layout={{ kind: 'row', across: 'center', resize: true }}>
              <Text name="have" />
              <Text name="need" />
            </node>
          </node>
        </node>
        <Btn name="btn_tt_jihuo" text="点亮" w={200} y={-256} />
        <Text name="tip" size={sizes.body} color={text.warning} w={350} fit="wrap" y={-180} />
        <sprite name="geted" src="ui/totem1#bq_tt_yidianliang" y={-180} />
      </node>
    </Paper>
    <node name="ziyuan" y={330}>
      {resource('lb_txt01', 101, 390)}
      {resource('lb_txt02', 7, 552)}
    </node>
    <PageTitle back="btn_pulic_houtui" text="英雄图腾" />
  </node>
)
