/*
 * Builds the recast window from four layers: the main panel, the choice between old and new affix,
 * the success notice and the table of possible values. The last three start inactive and have
 * their own controllers, while the outer one belongs to the whole window. They lie in one tree, so
 * their order decides what covers what.
 */
import { quality, sizes, text } from '#art/style.ts'
import { Backdrop, BackKnob, Btn, Close, Costs, Knob, List, Panel, Purse, Row, Small, Text } from '#kit'
import { AffixCard, RecastLine, Showpiece } from '#modules/yibao/pieces.tsx'
import { AffixList } from '#modules/yibao/recast/AffixList.ts'
import { ChoicePanel } from '#modules/yibao/recast/ChoicePanel.ts'
import { SuccessPanel } from '#modules/yibao/recast/SuccessPanel.ts'
import { YibaoChongzhu } from '#modules/yibao/YibaoChongzhu.ts'

const SIZE = [560, 590] as const
const QUALITIES = ['普通', '优良', '稀有', '史诗', '传说', '完美']
/**
 * Places the column for quality n, counted from 0: 146 * 0 - 262 = -262 for the first and 146 * 5
 * - 262 = 468 for the sixth. Heading and row both use it, which keeps them aligned.
 */
const columnX = (n: number) => 146 * n - 262

/** It hides the main panel. */
const curtain = <sprite name="blackBg" src="imgs/bg_yibao" color="#5a5058" blocks />

/**
 * The selection frame has no position here, as it belongs to whichever line is chosen. At 482 by
 * 74 it stands 6 beyond a 470 by 62 line on each side.
 */
const main = (
  <Panel name="main" title="神兵重铸" w={SIZE[0]} h={SIZE[1]}>
    {Showpiece({ size: 150, y: 142 })}
    <Small text="选择一条属性进行重铸" y={26} />
    {RecastLine({ number: 1, w: 470, h: 62, y: -26 })}
    {RecastLine({ number: 2, w: 470, h: 62, y: -100 })}
    <sprite name="choosed" src="ui/hero#dk_yxxq_gouxuan" mode="sliced" w={482} h={74} />
    <Costs name="cost" size={sizes.large} y={-172} />
    <Btn name="btn_gaizao_yb" text="重铸" w={200} y={-234} />
  </Panel>
)

/**
 * What lies under a card goes with it: the cost and the repeat button under the current affix, the
 * keep button under the result. The frame is drawn after the cards so that it shows on top; its x
 * is left to be set for the chosen card.
 */
const choice = (
  <node name="choice" use={ChoicePanel} active={false}>
    {curtain}
    <spine name="uiEft_jiesuanty" src="effect/uiEft_jiesuanty" y={262} scale={0.7} />
    <sprite src="ui/yibao#wz_yibao_xzsx" y={262} />
    <AffixCard name="card1" caption="当前属性" x={-180} y={30} />
    <AffixCard name="card2" caption="重铸结果" x={180} y={30} />
    <sprite name="choosed" src="ui/public#dk_common_xuanzhong" mode="sliced" w={286} h={356} y={30}>
      <sprite src="ui/yibao#icon_yibao_xuanzhong" y={-176} />
    </sprite>
    <Costs name="cost" on="ink" x={-180} y={-196} />
    <Btn name="btn_zaicigaizao_yb" text="再次重铸" tone="blue" w={200} x={-180} y={-250} />
    <Btn name="btn_zhuling_yb" text="保留所选" w={200} x={180} y={-250} />
    <Small on="ink" text="再次重铸时，以重铸前的属性继续进行" y={-314} />
    <Knob src="btn_common_xq" x={372} y={176} />
    <Small on="ink" text="属性一览" x={372} y={140} />
    <BackKnob name="close" />
  </node>
)

const success = (
  <node name="success" use={SuccessPanel} active={false}>
    {curtain}
    <spine name="uiEft_jiesuanty" src="effect/uiEft_jiesuanty" scale={2.2} />
    <sprite src="ui/yibao#wz_yibao_czcg" y={246} />
    <AffixCard name="card" caption="当前属性" />
    <Small on="ink" text="点击任意处继续" y={-240} />
  </node>
)

/**
 * The names a1 to a6 are made from the index plus one, and the same number picks the quality
 * colour. A seventh quality would need more width, since its column would lie at 614, outside the
 * panel.
 */
const list = (
  <node name="list" use={AffixList} active={false}>
    <Backdrop name="blackBg" />
    <Panel title="重铸属性一览" w={1140} h={590}>
      <Text text="属性" bold color={text.titleOnPaper} ax={0} x={-520} y={214} />
      {QUALITIES.map((name, n) => (
        <Text text={name} bold color={quality(n + 1).onPaper} x={columnX(n)} y={214} />
      ))}
      <List w={1090} h={464} y={-42} gap={6}>
        <Row w={1080} h={52}>
          <Text name="name" ax={0} x={-520} />
          {QUALITIES.map((_, n) => (
            <Text name={`a${n + 1}`} size={sizes.small} color={quality(n + 1).onPaper} x={columnX(n)} />
          ))}
        </Row>
      </List>
    </Panel>
    <Small on="ink" text="点击空白处关闭" y={-342} />
  </node>
)

/**
 * The purse comes after the choice panel, so it stays visible over that curtain while a repeat is
 * paid for. The success and list layers come later still and cover it.
 */
export default (
  <node use={YibaoChongzhu}>
    <Backdrop name="blackBg" />
    {main}
    <Close of={SIZE} />
    {choice}
    <Purse />
    {success}
    {list}
  </node>
)
