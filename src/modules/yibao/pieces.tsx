import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Backdrop, Band, type Ground, Line, Rich, Row, Small, Text } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'

// Pieces of the artifact's prefabs.

/** The artifact in "img", in front of its ring of signs. */
export function Showpiece({ size, x = 0, y = 0 }: { size: number; x?: number; y?: number }): Piece[] {
  return [
    <sprite src="ui/yibao#img_yibao_fazhen" w={size * 1.25} h={size * 1.25} x={x} y={y} />,
    <sprite name="img" w={size} h={size} x={x} y={y} />,
  ]
}

/** An affix's tablet with its name, and beside it the text. `x` is the tablet's middle. */
export function AffixText({ on, x }: { on: Ground; x: number }): Piece[] {
  return [
    <sprite name="quality" x={x} />,
    <label name="name" size={sizes.body} bold x={x} />,
    <Rich name="att" on={on} ax={0} x={x + 76} />,
  ]
}

/** A recast line on paper, and what stands in its place while it is locked. */
export function RecastLine({ number, w, h, y }: { number: number; w: number; h: number; y: number }): Piece[] {
  return [
    <Row name={`citiao${number}`} w={w} h={h} y={y}>
      {AffixText({ on: 'paper', x: 74 - w / 2 })}
    </Row>,
    <sprite name={`lock${number}`} src="ui/public#dk_common_tiaomuhui" mode="sliced" w={w} h={h} y={y}>
      <sprite src="ui/public#img_common_suo" x={-110} />
      <Text name="lb" text="精粹神兵后解锁" color={text.softOnPaper} ax={0} x={-84} />
    </sprite>,
  ]
}

/** A value before and after, on a dark ground; `names` are those of its caption and its two values. */
export function Change({ caption = '', names, y }: { caption?: string; names: readonly string[]; y: number }): Piece[] {
  const [name, before, after] = names
  return [
    <Text on="ink" name={name} text={caption} size={sizes.large} ax={0} x={20} y={y} />,
    <Text on="ink" name={before} size={sizes.large} ax={1} x={250} y={y} />,
    <sprite src="ui/public#icon_common_jiantou" w={30} h={30} x={290} y={y} />,
    <Text name={after} size={sizes.large} bold color={text.goodOnInk} ax={0} x={330} y={y} />,
  ]
}

/** A popup that celebrates a step: the artifact in its light on the left, the children on the right. */
export function Result({
  banner,
  waits = false,
  children,
  ...rest
}: NodeProps & { banner: string; waits?: boolean; children: Child }): Piece {
  return (
    <node {...rest}>
      <Backdrop name="blackBg" />
      {/* it opens over a bright window */}
      <Backdrop blocks={false} />
      <Band w={1700} h={390} y={-10} />
      <Line w={1000} y={185} />
      <Line w={1000} y={-205} />
      <sprite src={`ui/yibao#${banner}`} y={246} />
      <spine name="uiEft_jiesuanty" src="effect/uiEft_jiesuanty" x={-250} y={-10} scale={2} />
      {Showpiece({ size: 240, x: -250, y: -10 })}
      {children}
      <Small on="ink" name="going" text="点击任意处继续" y={-270} active={!waits} />
    </node>
  )
}

/** An affix as a card, with the artifact that it is for. */
export function AffixCard({ caption, ...rest }: NodeProps & { caption: string }): Piece {
  return (
    <node w={270} h={340} {...rest}>
      <sprite src="ui/yibao#dk_yibao_kapai" />
      <Text on="ink" text={caption} bold color={text.titleOnInk} y={140} />
      {Showpiece({ size: 140, y: 30 })}
      <sprite name="quality" y={-84} />
      <label name="name" size={sizes.body} bold y={-84} />
      <Rich name="att" on="ink" y={-130} />
      <sprite name="perfect" src="ui/yibao#bq_yibao_wanmei" x={88} y={92} />
      <spine name="effect" src="effect/uiEft_chongzhuwc" active={false} />
    </node>
  )
}
