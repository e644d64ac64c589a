import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, BtnWord, Knob, List, Num, Plate, PriceNum, RedDot, Text, type Tone } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'
import { SummonMenu } from './SummonMenu.ts'

// Pieces of all summons' prefabs. Those that yield a list put their nodes straight into the node around them.

const ENTRY = { w: 148, h: 76 }
const ENTRY_FRAMES = ['xyxrk', 'ssrk', 'tmqyrk', 'lydbrk']

/** A picture of "imgs" that fills the screen and keeps touches from what lies behind. */
export function Stage({ src, ...rest }: NodeProps & { src: string }): Piece {
  return <sprite name="bg" src={`imgs/${src}`} w={1680} h={720} blocks {...rest} />
}

/** The entries of a `SummonMenu`; `own` is that of the screen itself. */
export function SummonMenuBar({ own }: { own: number }): Piece {
  return (
    <List name="menuScrv" sideways w={630} h={100} gap={6} x={-310} y={-304} scroll={false} use={SummonMenu}>
      {ENTRY_FRAMES.map((frame, index) => (
        <node name={`item${index}`} {...ENTRY} button={{ zoom: 0.97 }}>
          <sprite name="itemBg" src={`ui/summonPublic#dk_shoushentai_${frame}`} />
          {index === own && <sprite src="ui/summonPublic#dk_shoushentai_xuanzhong" mode="sliced" w={152} h={82} />}
          <Plate name="timeGroup" w={ENTRY.w} h={22} y={-25} active={false}>
            <Num name="timeLbl" size={sizes.tiny} w={136} h={22} fit="shrink" />
          </Plate>
          <RedDot of={[ENTRY.w, ENTRY.h]} />
        </node>
      ))}
    </List>
  )
}

/** A large button with its price below the caption, for `showButtonPrice`. */
export function DrawButton({
  text: caption,
  children,
  ...rest
}: NodeProps & { text: string; tone?: Tone; children?: Child }): Piece {
  return (
    <Btn w={226} h={80} y={-302} {...rest}>
      <BtnWord name="caption" text={caption} tone={rest.tone} y={16} />
      <node name="cost" y={-16} h={30} layout={{ kind: 'row', gap: 4, across: 'center', resize: true }}>
        <sprite name="icon" w={30} h={30} />
        <PriceNum name="num" size={sizes.body} />
      </node>
      {children}
    </Btn>
  )
}

/** A sentence around "num", the draws that are left until a guarantee. */
export function Guarantee({
  before,
  after,
  children,
  ...rest
}: NodeProps & { before: string; after: string; children?: Child }): Piece {
  return (
    <Plate w={480} h={40} y={-228} layout={{ kind: 'row', gap: 6, align: 'center', across: 'center' }} {...rest}>
      <Text on="ink" text={before} />
      <label name="num" size={sizes.large} bold color={text.titleOnInk} />
      <Text on="ink" text={after} />
      {children}
    </Plate>
  )
}

/** A round button of "ui/summonPublic" with its name below. */
export function RoundButton({
  icon,
  text: caption,
  children,
  ...rest
}: NodeProps & { icon: string; text: string; children?: Child }): Piece {
  return (
    <Knob src={`ui/summonPublic#btn_${icon}`} {...rest}>
      <Num text={caption} y={-42} />
      {children}
    </Knob>
  )
}

interface BarCurrencyProps {
  x: number
  icon: string
  names: readonly [icon: string, count: string, add?: string]
}

/** One currency of a bar that holds several. */
export function BarCurrency({ x, icon, names }: BarCurrencyProps): Piece[] {
  return [
    <sprite src="ui/public#dk_purse" mode="sliced" w={170} h={36} x={x} />,
    <sprite name={names[0]} src={`icon/${icon}_xiao`} x={x - 70} />,
    <Text on="ink" name={names[1]} w={86} h={30} x={x - 4} fit="shrink" />,
    ...(names[2] ? [<Knob name={names[2]} src="btn_common_huobijia" x={x + 68} scale={0.8} />] : []),
  ]
}

/** A hero's head on the ground of his quality, for `showRoundHead`. */
export function RoundHead({ size, ...rest }: NodeProps & { size: number }): Piece {
  const inner = size * 0.86
  return (
    <node name="head" w={size} h={size} {...rest}>
      <sprite name="ground" w={size} h={size} />
      <node name="mask" w={inner} h={inner} mask={{ shape: 'ellipse' }}>
        <sprite name="icon" w={inner} h={inner} />
      </node>
    </node>
  )
}

/** A hero's card of 150 by 190, for `showHeroFace`. */
export function HeroFace({ children, ...rest }: NodeProps & { children?: Child }): Piece {
  return (
    <node name="face" w={150} h={190} {...rest}>
      <sprite name="ground" mode="sliced" w={150} h={190} />
      <sprite name="art" w={138} h={138} y={14} />
      <sprite name="frame" mode="sliced" w={150} h={190} />
      <Num name="name" size={sizes.body} y={-71} />
      <sprite name="job" w={28} h={28} x={-52} y={72} />
      <sprite name="race" x={-52} y={42} />
      {children}
    </node>
  )
}

const CARD = { w: 168, h: 228 }

const cardEffect = (name: string) => <spine name={name} src={`effect/${name}`} active={false} />

/** The stage, the cards and the opening effect of a `ResultReveal`. */
export const resultStage = (): Piece[] => [
  <Stage src="bg_soushen_jieguo" />,
  <particles src="effect/ChouKa_lizi" y={-330} />,
  <node name="content" y={22}>
    <node name="card" {...CARD} active={false}>
      {cardEffect('ChouKa_JieGuo_Guang_Xia')}
      <sprite name="bg" />
      <sprite name="img_role" w={158} h={158} y={10} />
      <sprite name="nk" />
      <Num name="lb_name" size={sizes.large} y={-88} />
      <sprite name="lab_icon" x={-60} y={90} />
      <sprite name="mask" src="ui/summonPublic#dk_xinyuan_zhezhao" mode="sliced" {...CARD} />
      <sprite name="tx_kuang" w={72} h={72} x={64} y={-42} scale={0.8}>
        <sprite name="tx" w={62} h={62} />
        <sprite src="ui/public#icon_yxlb_yxsp" x={24} y={24} scale={0.8} />
        <Num name="lb" ax={1} x={31} y={-23} />
      </sprite>
      <sprite name="wz_soushen_yzhsp" y={-120} />
      <sprite name="wz_soushen_xin" src="ui/summon#wz_soushen_xin" x={68} y={98} angle={-12} />
      {cardEffect('ChouKa_JieGuo_Guang_Shang')}
      {cardEffect('ChouKa_JieGuo_SuiPian')}
    </node>
  </node>,
  <spine name="drawSkt" />,
]

/** What a pool holds, for `fillSections`: `heading` is a tier's title, and the child the pattern of its cells. */
export function PoolList({ heading, children }: { heading: Child; children: Piece }): Piece {
  return (
    <List w={1030} h={520} y={-26} gap={10}>
      <sprite name="title" src="ui/summonPublic#dk_kachi_biaoti" mode="sliced" w={1020} h={44}>
        <node name="line" ax={0} x={-496} h={44} layout={{ kind: 'row', gap: 10, across: 'center', resize: true }}>
          {heading}
        </node>
      </sprite>
      <node name="group" w={1000} layout={{ kind: 'grid', gap: 10, resize: true }}>
        {children}
      </node>
    </List>
  )
}
