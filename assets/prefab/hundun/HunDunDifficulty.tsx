/*
 * Lays out the difficulty window around a boss in the middle, with stage tabs on the left,
 * conditions and costs on the right, and reward and bestiary below. The parts are built as
 * constants and joined under `main`; `reveal` lies beside it and starts inactive. Node names make
 * up the paths that the sample reads, such as `main/right/power`.
 */
import { sizes, text } from '#art/style.ts'
import { FILL, Heading, Knob, List, Num, Plate, RedDot, Rich, RuleKnob, Slate, Small, Text, TitleBar } from '#kit'
import { HunDunDifficulty } from '#modules/HunDun/HunDunDifficulty.ts'

const art = (frame: string) => `ui/HunDun#${frame}`
/**
 * One size for the tab and its selected frame, so the frame covers the tab exactly.
 */
const TAB = { w: 190, h: 66 } as const

const tabs = (
  <List name="tabs" w={210} h={470} x={-520} y={-10}>
    <sprite name="item" src={art('dk_hdmk_guanka')} mode="sliced" {...TAB} button={{ zoom: 0.97 }}>
      <sprite name="selected" src={art('dk_hdmk_guanka2')} mode="sliced" {...TAB} />
      <Num name="lb" size={sizes.large} />
      <sprite name="lock" src="ui/public#dk_common_suo1" x={72} />
      <sprite name="cleared" src="ui/public#img_common_starda" x={72} w={30} h={30} />
    </sprite>
  </List>
)

/**
 * Stars 1 to 3 put their rows at y 156, 122 and 88, between the two headings. The rewards hang
 * from y 22 and are scaled by 0.84, so 184 becomes about 155 and they end near -133, just above
 * the cost row, whose top is at -145.
 */
const panel = (
  <Slate name="right" w={350} h={520} x={452} y={-10}>
    <Small on="ink" text="推荐战力" ax={1} x={-6} y={228} />
    <Text name="power" size={sizes.large} bold color={text.titleOnInk} ax={0} x={6} y={229} />
    <Heading text="星级条件" on="ink" w={310} y={190} />
    <node name="conditions">
      {[1, 2, 3].map(star => (
        <node name={`row${star}`} x={-110} y={190 - 34 * star}>
          <sprite name="star" w={28} h={28} />
          <Text name="lb" on="ink" ax={0} x={26} />
        </node>
      ))}
    </node>
    <Heading text="可能获得" on="ink" w={310} y={46} />
    <node name="rewards" w={290} h={184} ay={1} y={22} scale={0.84} layout={{ kind: 'grid', gap: 12 }} />
    <node name="cost" h={34} y={-162} layout={{ kind: 'row', gap: 4, across: 'center', resize: true }}>
      <sprite name="icon" />
      <Rich name="num" on="ink" />
    </node>
    <Knob name="btnQuick" src={art('btn_hdmk_mijingsutong')} x={-82} y={-212} />
    <Knob name="btnChallenge" src={art('btn_hdmk_mijingtiaozhan')} x={82} y={-212} />
  </Slate>
)

/**
 * The bar is fixed by its left end at -48, 3 inside the trough's end at -51, and has no width
 * here. A width of 96 would fill the trough with the same margin on the right.
 */
const reward = (
  <node name="btnReward" x={-330} y={-286} w={120} h={120} button>
    <node name="item" scale={0.8} y={10} />
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={102} h={16} y={-42} />
    <sprite name="bar" src="ui/public#dk_common_jsxthuang" mode="sliced" ax={0} x={-48} h={10} y={-42} />
    <Num name="lb" y={-42} />
    <RedDot of={[110, 110]} />
  </node>
)

/**
 * Fixed by its left end, so children count x from there: 115 is half of 230 and centres the heads.
 * The mask cuts off what goes beyond the strip.
 */
const bestiary = (
  <sprite name="bestiary" src="ui/public#dk_common_tips" mode="sliced" w={230} h={104} ax={0} x={-130} y={-286} mask>
    <node name="heads" x={115} h={80} layout={{ kind: 'row', gap: 14, across: 'center', resize: true, scaled: true }} />
  </sprite>
)

export default (
  <node widget={FILL} use={HunDunDifficulty}>
    <sprite name="bg" blocks />
    <node name="main">
      <spine name="boss" y={-160} />
      <Plate w={300} h={44} y={-200} />
      <Num name="bossName" size={sizes.title} color={text.titleOnInk} y={-200} />
      <node name="race" x={-300} y={190}>
        <Num name="lb1" size={64} color={text.titleOnInk} />
        <Num name="lb2" size={sizes.title} y={-52} />
      </node>
      <Knob name="btnInfo" src="btn_common_xq" x={176} y={-200} />
      <Knob name="btnBestiary" src={art('btn_hdmk_tujian')} x={-180} y={-282}>
        <Num name="lb" size={sizes.body} y={-44} />
      </Knob>
      {bestiary}
      {tabs}
      {panel}
      {reward}
    </node>
    <node name="reveal" active={false}>
      <spine name="shadow" y={-150} color="#000000" />
    </node>
    <TitleBar text="混沌秘境" />
    <RuleKnob title="混沌秘境" />
  </node>
)
