import { fontFiles, text } from '#art/style.ts'
import type { NodeProps, Piece, TagProps } from '#engine'

const veil = 'ui/public#dk_common_iconmh'
const bolt = 'ui/public2#dk_common_suo1'

const font = fontFiles.serif

/** Of counts, levels and hours. */
export const NUMBER_SIZE = 16

const Count = (props: NodeProps & { outline: string }): Piece => (
  <label font={font} size={NUMBER_SIZE} lineHeight={16} color={text.onInk} ax={1} {...props} />
)

/** A band over the upper left corner with a word on it. */
const Ribbon = ({ y, word }: { y: number; word: TagProps['label'] }): Piece => (
  <sprite src="ui/public#bq_common_red" x={-17} y={y}>
    <label name="word" size={16} lineHeight={16} angle={45} {...word} />
  </sprite>
)

/** A hero's round head on a ground of a quality. */
const Head = ({ ground, size, scale, ...rest }: NodeProps & { ground: number; size: number }): Piece => (
  <node {...rest}>
    <sprite name="ground" scale={ground} />
    <node name="head" w={size} h={size} scale={scale ?? 1} mask={{ shape: 'ellipse' }}>
      <sprite name="icon" />
    </node>
  </node>
)

/** What a cell shows only now and then, from its middle. */
export const pieces = {
  num: <Count x={38} y={-30} outline="#0000007f" />,
  lv: <Count x={37} y={27.5} outline="#000000c8" />,
  name: <label font={font} size={22} y={-70} />,

  // What belongs to kinds of items
  letter: <sprite x={-28} y={28} />,
  shard: <sprite src="ui/public#icon_yxlb_yxsp" x={29} y={29} />,
  hours: (
    <sprite src="ui/public2#dk_common_icontime" y={30}>
      <label name="word" font={font} size={NUMBER_SIZE} y={-16} outline="#000000c8" />
    </sprite>
  ),
  owner: <Head x={-23} y={23} ground={0.35} size={94} scale={0.3} />,
  wearer: <Head x={-26.4} y={26.6} ground={0.41} size={79} scale={0.41} />,
  gifts: (
    <sprite src="ui/HeroSoul#dk_shenhun_chushitiao2" y={-35}>
      <node name="dots" layout={{ kind: 'row', across: 'center', resize: true }}>
        {Array.from({ length: 4 }, () => (
          <sprite src="ui/public2#dk_common_shenhunchushidian" />
        ))}
      </node>
    </sprite>
  ),

  // What the holder says of the item
  lock: <sprite src={bolt} x={36} y={-31} />,
  lock2: <sprite src={bolt} x={-36} y={31} />,
  selected: <sprite src="ui/public#dk_common_xuanzhong" z={98} />,
  red: <sprite x={36} y={36} z={99} />,
  canGetEffect: <spine src="effect/uiEft_kelingqu" animation="" loop scale={1.2} />,
  geted: (
    <sprite src={veil}>
      <sprite src="ui/public#img_common_gou" />
    </sprite>
  ),
  unlock: (
    <sprite src={veil}>
      <sprite src="ui/public#img_common_suo" scale={0.6} />
    </sprite>
  ),
  rewarded: (
    <sprite src={veil}>
      <sprite src="ui/public#bq_common_yilingqu" />
    </sprite>
  ),
  first: <sprite src="ui/public#img_hdmk_shoutong" x={-20} y={20} />,
  // the word's place lies below the band: its anchor lifts it onto it
  isMarkup: <Ribbon y={16.5} word={{ font, x: 3, y: -3, ay: -0.47 }} />,
  showTag: <Ribbon y={16} word={{ font, x: -9, y: 7 }} />,
  showSpecialTag: <Ribbon y={17} word={{ color: '#fff9e5', x: -8, y: 8 }} />,
  stars: (
    <node y={-33}>
      <sprite name="ground" src="ui/public#dk_common_touxiangxinxin" mode="sliced" w={80} h={15} />
      <node name="row" scale={0.78} layout={{ kind: 'row', gap: -8, across: 'center', resize: true }}>
        {Array.from({ length: 6 }, () => (
          <sprite src="ui/public#img_common_starxiao" />
        ))}
      </node>
    </node>
  ),
} satisfies Record<string, Piece>
