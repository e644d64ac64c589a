import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import {
  Backdrop,
  Btn,
  Check,
  Close,
  Cost,
  Costs,
  Heading,
  ItemCard,
  Line,
  PageTitle,
  Panel,
  Paper,
  Question,
  Rich,
  Row,
  Small,
  Text,
} from '#kit'
import { CurrencyBar, SHEET, TabButton } from '#modules/hero/frame/pieces.tsx'
import type { Child } from '#src/prefab/jsx.ts'
import { MAX_SUB_ATTRIBUTES } from './kinds.ts'
import { AttributeRow, Column, LockButton, SoulIcon, times } from './pieces.tsx'

// What several soul windows have in common as a whole.

interface ScreenProps extends NodeProps {
  title: string
  scene: string
  /** Places in the currency bar. */
  currencies?: number
  children?: Child
}

/** The prefab of a `SoulScreen`. */
export function Screen({ title, scene, currencies = 2, children, ...rest }: ScreenProps): Piece {
  return (
    <node {...rest}>
      <sprite name="bg" src={`imgs/${scene}`} blocks />
      {children}
      <CurrencyBar places={currencies} />
      <PageTitle name="dk_common_back" back="close" text={title} rule />
    </node>
  )
}

/** Places on the sheet of a `SoulPage`: the level, the main attribute, and the right end of the values. */
export const PAGE = { levelY: 177, mainY: 65, valueX: 210 } as const

interface PageProps extends NodeProps {
  title: string
  page: number
  /** The name of the node in which the page's effects play over the soul. */
  effects?: string
  /** A class for the sheet. */
  sheet?: NodeProps['use']
  /** More in the level line, and in the row of the main attribute. */
  level?: Child
  main?: Piece[]
  /** The rest of the sheet. */
  children?: Child
}

/** The prefab of a `SoulPage`: the soul over an altar, its sheet, and the strip of the three pages. */
export function Page({ title, page, effects, sheet, level, main, children, ...rest }: PageProps): Piece {
  const w = 2 * PAGE.valueX
  return (
    <Screen title={title} scene="bg_shenhun_qianghua" {...rest}>
      <node name="soul" x={-276}>
        <spine src="effect/shenhun_changzhu" animation="animation" loop />
        <SoulIcon scale={1.7} />
      </node>
      <node name={effects} x={-276} />
      <node name="rightpanel" x={306}>
        <node name="btns" x={284} y={270} w={88} ay={1} layout={{ kind: 'column', gap: 8, resize: true }}>
          {['强化', '洗练', '回溯'].map((caption, k) => (
            <TabButton name={`btn${k + 1}`} caption={caption} chosen={k + 1 === page} />
          ))}
        </node>
        <Paper name="infos" {...SHEET} x={-10} y={-30} blocks use={sheet}>
          <Text name="name" size={sizes.title} bold y={258} />
          <Line w={460} y={222} />
          <node name="level" y={PAGE.levelY} h={50} layout={{ kind: 'row', gap: 18, across: 'center', resize: true }}>
            <Text text="等级" size={sizes.large} color={text.softOnPaper} />
            <Text name="lv" size={sizes.banner} bold color={text.titleOnPaper} />
            {level}
          </node>
          <Row w={460} h={46} y={PAGE.mainY} chosen />
          <AttributeRow name="main" w={w} y={PAGE.mainY}>
            {main}
          </AttributeRow>
          <Column name="subs" y={34} gap={4}>
            {times(MAX_SUB_ATTRIBUTES, () => (
              <Row w={460} h={36}>
                <AttributeRow name="open" w={w - 24} x={12}>
                  <sprite name="xin" src="ui/HeroSoul#dk_shenhun_xin" x={-216} active={false} />
                  <sprite name="dian" src="ui/HeroSoul#dk_shenhun_dian" x={-216} />
                </AttributeRow>
                <node name="locked">
                  <sprite src="ui/public2#dk_common_suo1" x={-204} scale={0.8} />
                  <Small name="lb" ax={0} x={-186} />
                </node>
              </Row>
            ))}
          </Column>
          {children}
        </Paper>
      </node>
    </Screen>
  )
}

interface PaidProps {
  about: string
  button: string
  /** Why this soul can't. */
  refusal: string
}

/** The rest of the sheet of a `PaidPage`. */
export function PaidAction({ about, button, refusal }: PaidProps): Piece[] {
  return [
    <Small text={about} y={118} />,
    <Line w={460} y={-156} />,
    <node name="consume" y={-226}>
      <Costs size={sizes.large} y={30} />
      <Btn name="btn" text={button} w={200} y={-36} />
    </node>,
    <Text name="refusal" text={refusal} color={text.warning} w={310} y={-226} fit="wrap" />,
  ]
}

/** The prefab of a `CostConfirmTip`. */
export function CostQuestion({ deed, about, ...rest }: NodeProps & { deed: string; about: string }): Piece {
  return (
    <Question ok="pulic_btn_yellow" cancel="btn_common_zi" closes h={350} {...rest}>
      <node name="words" y={58} h={40} layout={{ kind: 'row', gap: 8, across: 'center', resize: true }}>
        <Text text="确定消耗" size={sizes.large} />
        <Cost size={sizes.large} />
        <Text text={deed} size={sizes.large} />
      </node>
      <Small text={about} y={14} />
      <Check text="此次登录不再提示" x={-80} y={-44} />
    </Question>
  )
}

/** The prefab of a window with a `LevelChooser`; `note` stands there until a level is chosen. */
export function LevelChoice({ title, note, ...rest }: NodeProps & { title: string; note: string }): Piece {
  const size = [640, 420] as const
  return (
    <node {...rest}>
      <Backdrop />
      <Panel title={title} w={size[0]} h={size[1]} />
      <Text text="请选择连续强化至目标等级" size={sizes.large} y={112} />
      <node name="levels" y={40} h={64} layout={{ kind: 'row', gap: 16, across: 'center', resize: true }}>
        <sprite button>
          <label name="lb" size={sizes.title} bold />
        </sprite>
      </node>
      <Small name="note" text={note} y={-52} />
      <Column name="hints" y={-20} gap={4}>
        <Rich name="gained" w={540} align="center" />
        <Rich name="enhanced" w={540} align="center" />
      </Column>
      <Btn name="btnCancel" text="取消" tone="zi" x={-115} y={-152} />
      <Btn name="btnConfirm" text="确认" x={115} y={-152} />
      <Close of={size} />
    </node>
  )
}

interface CardProps extends NodeProps {
  worn?: boolean
  /** The buttons at its foot. */
  children?: Child
}

/** Everything about one soul, for `showSoulCard`. It grows downwards. */
export function SoulCard({ worn = false, children, ...rest }: CardProps): Piece {
  const w = 292
  const head = [
    <LockButton x={132} y={-28} />,
    worn && <sprite src="ui/HeroSoul#dk_shenhun_zhuangpei" x={-20} y={-20} />,
  ]
  return (
    <ItemCard facts={[]} head={head} gap={8} y={270} color="#857e77" {...rest}>
      <AttributeRow on="ink" name="main" w={w} />
      <Line name="divider" w={w} />
      <Column name="subs">
        <AttributeRow on="ink" w={w} />
      </Column>
      <Line w={w} />
      <node name="suite" w={w} h={30}>
        <Text name="name" bold ax={0} x={-w / 2} />
        <Small name="hint" ax={1} x={w / 2} />
      </node>
      <Rich name="effect" w={w - 4} size={sizes.small} lineHeight={25} />
      {children && (
        <node name="btns" w={w} h={62} layout={{ kind: 'row', gap: 16, align: 'center', across: 'end' }}>
          {children}
        </node>
      )}
    </ItemCard>
  )
}

/** The prefab of a `FilterPopup`. */
export function FilterSheet({ w, h, children, ...rest }: NodeProps & { w: number; h: number; children: Child }): Piece {
  return (
    <node {...rest}>
      <Backdrop opacity={120} />
      <Paper name="info" w={w} h={h} blocks>
        {children}
      </Paper>
    </node>
  )
}

interface SectionProps {
  name: string
  title: string
  w: number
  /** Of its heading; the options follow below. */
  y: number
  children: Child
}

export function Section({ name, title, w, y, children }: SectionProps): Piece {
  return (
    <node name={name} y={y}>
      <Heading text={title} w={w} />
      <node name="options" w={w} y={-22} ay={1} layout={{ kind: 'grid', gap: 6, resize: true }}>
        {children}
      </node>
    </node>
  )
}

interface OptionProps extends NodeProps {
  w: number
  text?: string
  /** It has a picture before its words, and a count behind them. */
  icon?: boolean
  count?: boolean
}

/** One choice of a `FilterPopup`. */
export function Option({ text: words, icon = false, count = false, h = 40, ...rest }: OptionProps): Piece {
  const { w } = rest
  const [left, right] = [icon ? 30 : 0, count ? 26 : 0]
  return (
    <Row h={h} button={{ zoom: 0.97 }} {...rest}>
      <sprite name="choosed" src="ui/HeroSoul#dk_shenhun_yjqh2" mode="sliced" w={w} h={h} />
      {icon && <sprite name="icon" w={30} h={30} x={22 - w / 2} />}
      <Text name="lb" text={words} size={18} w={w - 12 - left - right} h={28} x={(left - right) / 2} fit="shrink" />
      {count && <Small name="num" ax={1} x={w / 2 - 10} />}
    </Row>
  )
}

/** Tells what has happened, under a title of "ui/HeroSoul". A tap anywhere reaches its backdrop. */
export function Result({ title, children, ...rest }: NodeProps & { title: string; children: Child }): Piece {
  return (
    <node {...rest}>
      <Backdrop />
      {/* it opens over a bright window */}
      <Backdrop name="shade" blocks={false} />
      <sprite src={`ui/HeroSoul#${title}`} y={308} />
      {children}
      <Text on="ink" text="点击任意处继续" y={-324} />
    </node>
  )
}
