/*
 * Builds the node trees that the classes of the hall and its popups work on. The link between them
 * is by node name: `HallTabs` and `OccupationFilter` look up `btn` plus a number, and
 * `SkillCelebration` looks up its labels, icon and lights. Renaming a node here therefore means
 * changing the lookup there.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Backdrop, Band, Line, RedDot, Rich, Small } from '#kit'
import { SceneLooks } from '#model/scene/SceneLooks.ts'
import type { Child } from '#src/prefab/jsx.ts'
import { HallTab, OCCUPATION_CHOICES } from './hall.ts'

/**
 * In the order of the `HallTab` values, which start at 1, hence the `tab - 1` at the lookup.
 */
const TAB_CAPTIONS = ['英雄', '秘技', '图鉴', '阵法', '神魂']
/**
 * Indexed by the occupation itself, with 0 standing for all of them.
 */
const OCCUPATION_CAPTIONS = ['全部', '力士', '甲士', '药师', '猎手', '术士']
const FILTER_WIDTH = 104

/** The tabs at the left of the hall's windows, for `HallTabs`. */
export function HallTabColumn({ chosen, ...rest }: NodeProps & { chosen: HallTab }): Piece {
  // `rest` is spread after the defaults, so a caller can override the position or the name.
  return (
    <node name="cebian" x={-588} y={280} w={88} ay={1} layout={{ kind: 'column', gap: 10, resize: true }} {...rest}>
      {Object.values(HallTab).map(tab => (
        <sprite
          name={`btn${tab}`}
          src={`ui/hero#dk_yxxq_yeqian${tab === chosen ? 2 : 1}`}
          mode="sliced"
          w={88}
          h={80}
          button={{ zoom: 0.97 }}
        >
          <label
            name="lb"
            text={TAB_CAPTIONS[tab - 1]}
            size={sizes.large}
            bold
            color={tab === chosen ? text.titleOnPaper : text.onInk}
          />
          <RedDot of={[88, 80]} />
        </sprite>
      ))}
    </node>
  )
}

/** The buttons of an `OccupationFilter`. */
export function OccupationBar(props: NodeProps): Piece {
  // Centres six buttons around the bar's middle: occupation 0 lies at -2.5 * 104 = -260 and
  // occupation 5 at 260. `OccupationFilter` copies a button's `x` to `selected`, so both must stay
  // direct children of the bar.
  const xOf = (occupation: number) => (occupation - 2.5) * FILTER_WIDTH
  return (
    <sprite name="fenlan" src="ui/public#dk_purse" mode="sliced" w={6 * FILTER_WIDTH + 24} h={48} {...props}>
      <sprite name="selected" src="ui/public#btn_common_neiqiehuan2" mode="sliced" w={FILTER_WIDTH} h={40} x={xOf(0)} />
      {OCCUPATION_CHOICES.map(occupation => (
        <node name={`btn${occupation}`} w={FILTER_WIDTH} h={48} x={xOf(occupation)} button>
          {occupation > 0 && <sprite src={`ui/public#${SceneLooks.jobs[occupation]}`} w={26} h={26} x={-26} />}
          <label text={OCCUPATION_CAPTIONS[occupation]} size={sizes.body} color={text.onInk} x={occupation && 14} />
        </node>
      ))}
    </sprite>
  )
}

/** The prefab of a `SkillCelebration`; `title` is a frame of "ui/HeroList". */
export function SkillGain({ title, children, ...rest }: NodeProps & { title: string; children?: Child }): Piece {
  // `name`, `icon` and `richtext` start transparent and appear together after the lights. Nodes
  // passed as `children` join them only if the popup names them in its `extras`.
  return (
    <node {...rest}>
      <Backdrop />
      <Band w={1100} h={510} y={-65} />
      <Line w={900} y={190} />
      <Line w={900} y={-230} />
      <spine name="uiEft_jiesuanty" src="effect/uiEft_jiesuanty" y={240} />
      <sprite src={`ui/HeroList#${title}`} y={244} />
      <spine name="uiEft_fangsheguang" src="effect/uiEft_fangsheguang" y={90} />
      <spine name="uiEft_hdmj" src="effect/uiEft_hdmj" y={90} />
      <node name="icon" y={90}>
        <sprite src="ui/hero#dk_yxxq_jineng" w={136} h={136} />
        <sprite name="icon" w={120} h={120} />
      </node>
      <label name="name" size={34} bold color={text.titleOnInk} y={-14} />
      {children}
      <Rich on="ink" name="richtext" w={680} align="center" ay={1} y={-100} />
      <Small on="ink" text="点击任意处继续" y={-290} />
    </node>
  )
}
