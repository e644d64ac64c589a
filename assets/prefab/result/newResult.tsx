/*
 * Lays out the battle result screen for all its modes in one tree: the hero on the left, the
 * outcome on the right and the stars on top. The role, the right side and its panels start
 * inactive, and newResult has to switch on what an outcome needs. Small helpers build the repeated
 * pieces, and many reuse the same node names in different panels, so a node is found by its path
 * and not by its name alone.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Avatar, Backdrop, Btn, Heading, List, Num, Plate, Rich, Small, Text, Title } from '#kit'
import { newResult } from '#modules/result/newResult.ts'
import type { Child } from '#src/prefab/jsx.ts'

/** The middle of the right side, and the width of what stands there. */
const X = 400
const WIDTH = 446
/**
 * Shared height of the bottom buttons. btn_1 and btn_2 both start at x 400, and btnNext at 517
 * would overlap them, being 190 wide like them, so they need moving apart before they show
 * together.
 */
const BUTTON_Y = -302
const art = (name: string) => `ui/result#${name}`

/**
 * A local wrapper, not the kit's Panel. The given props are spread last and can override the
 * defaults: win3 passes x 0, and its contents add X themselves.
 */
function Panel({ children, ...rest }: NodeProps & { children: Child }): Piece {
  return (
    <node x={X} active={false} {...rest}>
      {children}
    </node>
  )
}

/** A panel's title between two curls. */
const headline = (words: string, y = 74) => [
  <Title on="ink" name="lb_1" text={words} y={y} />,
  ...[-1, 1].map((side, k) => (
    <sprite name={`img_common_zs0${k + 1}`} src={art('img_common_zs')} x={side * 116} y={y} scaleX={side} />
  )),
]

/**
 * Used by the drop lists and by win2's own list, so that their rows are spaced alike.
 */
const grid = { kind: 'grid', gap: 12, align: 'center', paddingTop: 6, paddingBottom: 6, resize: true } as const

/**
 * Padding of 6 + 6 and a gap of 12 leave 172, or 86 a row, the height of the arena's items node.
 * drops(-48) puts the list's middle at -48 - 20 - 98 = -166, so its top edge is 20 below the
 * heading's y.
 */
const TWO_ROWS = 196

/** The drops: four in a row, and more rows by scrolling. */
const drops = (top: number, h = TWO_ROWS) => [
  <Heading on="ink" text="获得奖励" w={WIDTH} y={top} />,
  <List name="ScrollView" content="items" w={WIDTH} h={h} y={top - 20 - h / 2} flow={grid} />,
]

/** A groove of this width with its filling, which is the sibling "bar". */
const gauge = (w: number, frame: string) => [
  <sprite src="ui/game#dk_zhandou_xuecao" mode="sliced" w={w + 6} h={22} />,
  <sprite name="bar" src={`ui/game#${frame}`} ax={0} x={-w / 2} w={0} h={16} />,
]

/**
 * The badge for a new record. Callers must pass a name and a place, as the script's nodes for it
 * are named differently in each panel.
 */
const record = (props: NodeProps) => <sprite src="ui/game#bq_zhandou_xinjilu" {...props} />
/**
 * Props come last here too, so a caller could replace the size or colour.
 */
const figure = (props: NodeProps) => <Num size={sizes.banner} color="#ffe08a" {...props} />

/**
 * The position gives the name and place: btn1 at x -146, btn2 at 0 and btn3 at 146. Reordering the
 * entries therefore changes which picture and caption a button name stands for.
 */
const advice = [
  ['btn_jiesuan_yingxiong', '英雄升级'],
  ['btn_jiesuan_buzhen', '再次挑战'],
  ['btn_jiesuan_zhuangbei', '提升装备'],
] as const

/**
 * Used for tx1 and tx2, at equal distances from the icon between them; the name below shrinks to
 * fit its 170.
 */
const contestant = (name: string, x: number) => (
  <node name={name} x={x} y={-14}>
    <Avatar />
    <Text on="ink" name="lb_2" y={-66} w={170} h={28} fit="shrink" />
  </node>
)

/**
 * Places -1, 0 and 1 become star1 to star3 at x 334, 400 and 466. Zero is falsy, so the middle
 * star gets y 320 and the outer two 306. The empty set has its stars active inside a hidden group
 * and appears as a whole; the filled set has hidden stars inside a visible group, so they can be
 * lit singly. As it comes later at the same coordinates, a lit star covers its empty one.
 */
const stars = (frame: string, active: boolean) =>
  [-1, 0, 1].map(place => (
    <sprite name={`star${place + 2}`} src={art(frame)} x={X + 66 * place} y={place ? 306 : 320} active={active} />
  ))

/**
 * Several nodes share a spot as alternatives: exp and guildboss in win, num2 and lb_3 in win2,
 * lb_1 and lb_lost in jingji. In exp, lb_4 ends and lb_5 starts at x 0, so they read as one
 * fraction such as 360/792. Gauge bars start at width 0 and grow from the left edge. The guild
 * boss gauge is drawn 509 wide and scaled by 446 / 509, about 0.88, to fit WIDTH. In win3 the
 * three lines sit at y 40, -48 and -136, with record badges that start transparent.
 */
export default (
  <node use={newResult}>
    <Backdrop />
    <sprite name="winOrFailBg" w={1760} h={754} />
    <node name="role" active={false}>
      <spine name="roleImg" />
      <node name="names" x={-576} y={250} ay={1} w={220} h={300} mask>
        <sprite name="di" src={art('dk_jiesuan_chenghao')} ay={1} y={-26}>
          <Text on="ink" name="name" color={text.titleOnInk} x={4} y={-12} ay={1} w={22} fit="wrap" lineHeight={24} />
        </sprite>
        <sprite name="quality" x={-12} ay={1} />
        <sprite name="heroname" x={-12} y={-136} />
      </node>
      <spine name="mvp_eff" src="effect/ZDJS_MVP" x={-10} y={230} />
      <node name="btn" x={-586} y={-290} w={90} h={100} button>
        <sprite src={art('btn_jiesuan_tongji')} y={10} />
        <Num text="战斗统计" y={-34} />
      </node>
    </node>
    <node name="right" active={false}>
      <sprite src={art('dk_jiesuan_di')} x={X} w={680} h={800} />
      <node name="tiaozhan">
        <Panel name="win">
          {headline('')}
          <node name="exp" y={-2}>
            {gauge(WIDTH, 'dk_zhandou_nengliang')}
            <Text on="ink" name="lb_2" ax={0} x={-WIDTH / 2} y={28} bold />
            <Text name="lb_3" color={text.goodOnInk} ax={1} x={WIDTH / 2} y={28} bold />
            <Num name="lb_4" ax={1} size={sizes.tiny + 1} />
            <Num name="lb_5" ax={0} size={sizes.tiny + 1} />
            <spine name="barEff" src="effect/ZDJS_jingyan" x={-WIDTH / 2 + 34} y={28} active={false} />
          </node>
          <node name="guildboss" y={-2} scale={WIDTH / 509} active={false}>
            {gauge(509, 'dk_zhandou_nuqi')}
            <Num name="lb_4" />
            <Text on="ink" text="掉落宝箱" ax={0} x={-254} y={30} />
            <Text name="num" color={text.titleOnInk} bold ax={0} x={-164} y={30} />
            {record({ name: 'newRecord', x: 216, y: 30 })}
          </node>
          {drops(-48)}
        </Panel>
        <Panel name="win1">
          {headline('据点战报')}
          <Rich on="ink" name="num1" size={sizes.large} y={26} />
          <Text on="ink" text="据点耐久" ax={1} x={-4} y={-12} />
          <Text name="num2" color="#ff8a70" bold ax={0} x={4} y={-12} />
          {drops(-56)}
        </Panel>
        <Panel name="win2">
          <Small on="ink" text="本次伤害" y={74} size={sizes.large} />
          {figure({ name: 'num2', y: 24 })}
          {record({ name: 'bq_gonghuiboss_xinjilu', x: 116, y: 74 })}
          <Text name="lb_3" text="活动已结束，本次战斗伤害不被计入" color="#ff8a70" y={24} />
          {headline('获得奖励', -42)}
          <List name="ScrollView" content="items" w={WIDTH} h={TWO_ROWS} y={-169} flow={grid} />
        </Panel>
        <Panel name="win3" x={0}>
          <node name="putong">
            {['当前排名', '本次伤害', '伤害进度'].flatMap((title, k) => [
              <Plate x={X} y={40 - 88 * k} w={WIDTH + 60} h={66} />,
              <Text on="ink" text={title} size={sizes.large} ax={0} x={X - 190} y={40 - 88 * k} />,
              figure({ name: `num${k + 1}`, x: X + 40, y: 40 - 88 * k }),
              record({ name: `xinjilu${k + 1}`, ax: 1, x: 720, y: 40 - 88 * k, opacity: 0 }),
            ])}
          </node>
          <node name="wujing" x={X} y={-220}>
            <node name="content" layout={{ kind: 'row', gap: 12, resize: true }} />
          </node>
        </Panel>
        <Panel name="fail">
          <Text on="ink" name="lb_1" y={66} w={WIDTH} h={32} fit="shrink" />
          <Heading on="ink" text="变强途径" w={WIDTH} y={4} />
          {advice.map(([frame, caption], k) => (
            <sprite name={`btn${k + 1}`} src={art(frame)} x={146 * (k - 1)} y={-92} button={{ greys: true }}>
              <Text on="ink" text={caption} y={-70} />
            </sprite>
          ))}
        </Panel>
        <Panel name="fail2">
          {headline('对决失利')}
          {drops(10, 240)}
        </Panel>
      </node>
      <Panel name="jingji">
        {headline('')}
        <Title on="ink" name="lb_lost" text="斗法失利" y={74} />
        {contestant('tx1', -124)}
        <sprite src="ui/public#icon_common_zhanli" y={-14} scale={1.7} />
        {contestant('tx2', 124)}
        <Heading on="ink" text="获得奖励" w={WIDTH} y={-122} />
        <node name="items" y={-192} h={86} layout={{ kind: 'row', gap: 12, resize: true }} />
      </Panel>
      <Btn name="btn_1" text="" label="lb_1" x={X} y={BUTTON_Y} w={190} />
      <Btn name="btn_2" text="" label="lb_1" x={X} y={BUTTON_Y} w={190} />
      <Btn name="btnNext" text="下一层" x={517} y={BUTTON_Y} w={190} active={false} />
      <Btn name="btnNextGray" text="下一层" tone="grey" button={false} x={517} y={BUTTON_Y} w={190} active={false} />
      <Small on="ink" name="nextLbl" x={517} y={BUTTON_Y - 44} active={false} />
    </node>
    <spine name="resultEff" active={false} />
    <node name="emptyStars" active={false}>
      {stars('img_jiesuan_xingkong', true)}
    </node>
    <node name="stars">{stars('img_jiesuan_xing', false)}</node>
  </node>
)
