/*
 * Builds the totem page: a column of race tabs on the left, the totem over a strip of heroes in
 * the middle, and a panel with level, attributes and upgrade cost on the right. The page is bound
 * to RaceTotem, while each hero cell has a class of its own.
 */
import { ink, sizes, text } from '#art/style.ts'
import {
  Btn,
  Cells,
  Costs,
  flatCurrency,
  Heading,
  Num,
  PageTitle,
  Paper,
  Plate,
  RedDot,
  Rich,
  Small,
  Text,
  Title,
} from '#kit'
import { RaceTotem } from '#modules/RaceTotem/RaceTotem.ts'
import { RaceTotemHeroItem } from '#modules/RaceTotem/RaceTotemHeroItem.ts'

/**
 * The first value is the race's number, which has no 2. It goes into the node name and the art
 * name, so it must not be replaced by the position in the list.
 */
const RACES = [
  [1, '神族'],
  [3, '人族'],
  [4, '妖族'],
  [5, '鬼族'],
  [6, '魔族'],
] as const
/**
 * Shared x of the pedestal, both effects and the hero strip, which keeps them in one line between
 * tabs and panel.
 */
const MIDDLE = -150

/**
 * Position n sets only the height: n = 0 stands at 226 and n = 4 at 226 - 496 = -270. The name
 * follows the race, so the second tab is item3.
 */
const tab = ([race, caption]: (typeof RACES)[number], n: number) => (
  <node name={`item${race}`} w={120} h={116} y={226 - 124 * n} button={{ zoom: 0.97 }}>
    <sprite name="choosed" src="ui/hero#dk_yxxq_xuanzhong" w={104} h={104} y={10} />
    <sprite src={`ui/RaceTotem#icon_tuteng_${race}`} y={10} />
    <sprite src="ui/public#dk_purse" mode="sliced" w={116} h={28} y={-40} />
    <label
      name="lab"
      text={caption}
      size={sizes.body}
      bold
      color={text.onInk}
      outline={ink.black}
      ax={0}
      x={-48}
      y={-40}
    />
    <Num name="lab_lv" color={text.titleOnInk} ax={1} x={50} y={-40} />
    <RedDot of={[88, 108]} />
  </node>
)

/**
 * Anchored at its top, so added lines push downwards. Five lines of 30 from y 130 end at -20,
 * clear of the next heading at -70.
 */
const attributes = (name: string, y: number) => (
  <node name={name} w={380} y={y} ay={1} layout={{ kind: 'column', resize: true }}>
    <node w={380} h={30}>
      <Text name="name" color={text.softOnPaper} ax={0} x={-170} />
      <Rich name="value" ax={1} x={170} />
    </node>
  </node>
)

/**
 * The consume group and the full mark lie over each other near y -240, so they exclude one
 * another: at level 20 the sample reads consume as empty.
 */
export default (
  <node use={RaceTotem}>
    <sprite name="bg" src="imgs/bg_qiyuntuteng" blocks />
    <sprite src="ui/hero#img_yxxq_taizi" x={MIDDLE} y={-50} scale={1.1} />
    <spine name="uiEft1" x={MIDDLE} y={-122} />
    <spine name="uiEft2" x={MIDDLE} y={100} />
    <node name="tabs" x={-562}>
      {RACES.map(tab)}
    </node>
    <node name="heroes" x={MIDDLE} y={-282}>
      <sprite src="ui/HeroList#dk_yxlb_liebiao" mode="sliced" w={660} h={124} />
      <Plate w={220} h={32} y={64} />
      <Text name="lab_3" bold color={text.titleOnInk} y={64} />
      <Cells w={636} h={108} y={-6} sideways gap={4} list={{ isHorizontalCenter: true }}>
        <node name="item" w={98} h={100} use={RaceTotemHeroItem}>
          <node name="wupin" scale={0.92} />
          <sprite name="mask" src="ui/public#dk_common_iconmh" w={82} h={82} />
        </node>
      </Cells>
    </node>
    <Paper name="panel" w={420} h={644} x={416} y={-26} blocks>
      <Title name="lab_1" y={286} />
      <Small name="lab_2" w={360} lineHeight={24} fit="wrap" y={240} />
      <node name="lv" y={190} h={36} layout={{ kind: 'row', gap: 18, across: 'center', resize: true }}>
        <Text name="lab_lv1" size={sizes.title} bold />
        <sprite name="jiantou" src="ui/public#icon_common_jiantou" w={32} h={32} />
        <Text name="lab_lv2" size={sizes.title} bold color={text.good} />
      </node>
      <Heading text="基础属性" w={370} y={148} />
      {attributes('atts1', 130)}
      <Heading text="特殊属性" w={370} y={-70} />
      {attributes('atts2', -88)}
      <node name="consume" y={-240}>
        <Costs size={sizes.large} y={32} />
        <Btn name="btnup" text="升级" w={200} y={-26}>
          <RedDot of={[200, 58]} />
        </Btn>
      </node>
      <sprite name="full" src="ui/HeroList#bq_yxmj_manji" y={-246} />
    </Paper>
    <node name="huobi" y={330}>
      {flatCurrency(1, 360)}
      {flatCurrency(2, 542)}
    </node>
    <PageTitle text="气运图腾" />
  </node>
)
