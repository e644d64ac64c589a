import { fontFiles, sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Num, RedDot } from '#kit'
import type { Child } from '../jsx.ts'
import { Callout } from './Entrance.tsx'

interface Site {
  /** Names its button "btn_…" and its figure. */
  readonly building: string
  /** The middle of its meadow, from the middle of the city. */
  readonly at: readonly [x: number, y: number]
  /** What answers to a tap, from the name plate up. */
  readonly size?: readonly [w: number, h: number]
  readonly title: string
  /** The node of its name plate, which its row of `FunctionUnlockDB` names. */
  readonly plate: string
  readonly badges?: readonly string[]
  readonly tip?: Child
}

const tenPulls = <Callout name="tips" text="可十连求仙" y={200} />

const far: readonly Site[] = [
  { building: 'penglai', at: [-516, 90], title: '寻仙', plate: 'name1', badges: ['red4'] },
  { building: 'guixu', at: [-292, 96], title: '归墟', plate: 'name2', badges: ['red5'] },
  { building: 'rank', at: [290, 104], title: '排行榜', plate: 'name3', badges: ['red7'] },
  // the first badge may say "满", so it lies over the second
  { building: 'hundun', at: [500, 112], title: '混沌迷宫', plate: 'name5', badges: ['red11', 'red10'] },
  { building: 'shop', at: [-414, -84], title: '云游商人', plate: 'name6', badges: ['red9'] },
  { building: 'wulian', at: [712, 40], title: '斗法台', plate: 'name7', badges: ['red13'] },
]

const near: readonly Site[] = [
  {
    building: 'soushen',
    at: [0, 36],
    size: [320, 250],
    title: '求仙阁',
    plate: 'name4',
    badges: ['red1'],
    tip: tenPulls,
  },
  { building: 'gongfang', at: [-664, -108], title: '圣人道场', plate: 'name8' },
  { building: 'lilian', at: [430, -122], title: '历练', plate: 'name9', badges: ['red6'] },
  { building: 'jishi', at: [-190, -146], title: '坊市', plate: 'name10', badges: ['red2'] },
  { building: 'huijuan', at: [196, -146], title: '山海绘卷', plate: 'name11' },
]

/** The far layer has its origin at the Guixu tower. The bubble of its reward hangs under its name plate, clear of the head bar. */
const FAR_ORIGIN = [-204, 10] as const
const PLATE_BELOW_MEADOW = 32
const TAP_BELOW_MEADOW = 54

function Building({ building, at: [x, y], size: [w, h] = [180, 180] }: Site): Piece {
  return (
    <node name={`btn_${building}`} x={x} y={y} w={w} h={h} ay={TAP_BELOW_MEADOW / h}>
      <spine src={`effect/ZhuCheng_${building}`} animation="animation1" loop />
    </node>
  )
}

function NamePlate({ plate, title, tip, at: [x, y] }: Site): Piece {
  const name = { text: title, font: fontFiles.brush, size: sizes.body + 2, bold: true, y: 1 }
  return (
    <sprite name={plate} src="ui/main#dk_zhucheng_jzbq" x={x} y={y - PLATE_BELOW_MEADOW}>
      <label name="nameLbl" color={text.titleOnInk} {...name} />
      <label name="nameLbl2" color="#e9ebe4" active={false} {...name} />
      <Num name="lockLbl" size={sizes.tiny + 1} y={-29} />
      {tip}
    </sprite>
  )
}

/** Buildings first, so that none covers the plate or the badge of another. */
function Layer(props: { name: string; sites: readonly Site[]; origin?: Site['at']; children?: Child }): Piece {
  const [x, y] = props.origin ?? [0, 0]
  const sites = props.sites.map((site): Site => ({ ...site, at: [site.at[0] - x, site.at[1] - y] }))
  const badges = ({ badges: names = [], at }: Site) =>
    names.map(name => <RedDot name={name} x={at[0] + 60} y={at[1] - PLATE_BELOW_MEADOW + 15} />)
  return (
    <node name={props.name} x={x} y={y}>
      {sites.map(Building)}
      {sites.map(NamePlate)}
      {sites.map(badges)}
      {props.children}
    </node>
  )
}

/** The town of the immortals, which the player drags sideways. */
export function City(): Piece {
  return (
    <node name="bg" w={1800} h={772}>
      <sprite name="bg" src="others/zhucheng_gong" w={1800} h={772} />
      <spine name="life" src="effect/ZhuCheng" animation="animation1" loop />
      <Layer name="yuan" sites={far} origin={FAR_ORIGIN}>
        <Callout name="GuixuTip" text="登塔赢好礼" x={-88} y={18} />
      </Layer>
      <Layer name="zhong" sites={near}>
        <spine name="btn_shufang" src="effect/ZhuCheng_shufang" animation="animation1" loop x={-770} y={150} />
      </Layer>
      <node name="jin" />
    </node>
  )
}
