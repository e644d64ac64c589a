/*
 * Builds two groups of buttons: a row anchored at its right end and a column to the left. Both
 * functions return a new tree of nodes and keep no state. What a group's entrances have in common
 * is spread from one constant, so a change there reaches the whole group.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Knob, Num, RedDot } from '#kit'
import { Callout, Entrance } from './Entrance.tsx'

/**
 * Spread last, so its values win over the same props written before it. All eight offers start
 * hidden; the knob at the end doesn't take it and isn't.
 */
const OFFER = { size: 62, active: false } as const

/** The offers and activities, from the right edge inwards. */
export function Activities(): Piece {
  // One name serves three times: `uiEft_bizuo` names the node, finds `effect/uiEft_bizuo` and
  // plays `uiEft_bizuo1`.
  const glimmer = (name: string) => <spine name={name} src={`effect/${name}`} animation={`${name}1`} loop />
  return (
    <node name="activitys" ax={1} x={640} y={265} layout={{ kind: 'row', gap: 8, resize: true, paddingRight: 12 }}>
      <Entrance name="btnSiginEight" icon="bari" caption="八日礼" {...OFFER} />
      <Entrance name="btn_store" icon="shangpu" caption="奇珍阁" {...OFFER} />
      <Entrance name="btnact" icon="huodong" caption="活动" {...OFFER} />
      <Entrance name="btnWelfare" icon="fuli" caption="福利" {...OFFER} />
      <Entrance name="btnCharge" icon="chongzhi" caption="充值" {...OFFER} />
      <Entrance name="btnPayGift" icon="libao" caption="特惠" {...OFFER} />
      <Entrance
        name="btn_qiri"
        icon="qiri"
        caption="七日庆"
        picture="btn_qiri"
        effect={glimmer('uiEft_bizuo')}
        {...OFFER}
      />
      <Entrance
        name="firstCharge"
        icon="shouchong"
        caption="首充"
        picture="btnFirstCharge"
        effect={glimmer('uiEft_shouchong')}
        {...OFFER}
      />
      <Knob name="btn_shensuo" src="ui/main#an_zhucheng_shensuo">
        <RedDot y={18} x={0} />
      </Knob>
    </node>
  )
}

/** They keep to the line of the portrait above them. */
const EVENT = { size: 60, x: -44 } as const
/**
 * Spread before a callout's own `y`, so a later `y={-24}` replaces the 4. Callouts of one entrance
 * that keep the same `y` share one place.
 */
const BESIDE = { ax: 0, x: 38, y: 4 } as const

/** The title tasks and the events that run, from the top down. */
export function LeftColumn(): Piece {
  // `name` is the node's name, `scope` the words it shows.
  const rankOf = (name: string, scope: string) => (
    <label name={name} text={scope} size={sizes.small} color={text.softOnPaper} />
  )
  // `EVENT` has no `active`, so the `active={false}` before it stands; only `btnTianDao` goes
  // without it.
  return (
    <node name="ui_left" ay={1} x={-538} y={236} layout={{ kind: 'column', gap: 14, resize: true }}>
      <Entrance name="btnTianDao" icon="tiandao" caption="天道" {...EVENT}>
        <Callout name="tip" button {...BESIDE} y={-24} />
      </Entrance>
      <Entrance name="btnBoss" icon="shouling" caption="世界首领" active={false} {...EVENT}>
        <spine name="uiEft" y={4} />
        <Callout name="tip_reward" label="rt_1" {...BESIDE} />
        <Callout name="tip_rank" label="rt_rank" {...BESIDE}>
          <sprite name="tagImg" src="ui/main#icon_zhucheng_paiming" />
          {rankOf('global', '总榜')}
          {rankOf('group', '小组')}
        </Callout>
      </Entrance>
      <Entrance
        name="btnYiShouLaiix"
        icon="hsbz"
        caption="异兽来袭"
        picture="an_zhucheng_hsbz"
        active={false}
        {...EVENT}
      >
        <Callout name="rankGroup" label="rt_rank" {...BESIDE} y={-24} />
        <Callout name="rewardGroup" label="rt_1" {...BESIDE} y={-24} />
      </Entrance>
      <Entrance name="btnNewHeroActy" icon="xinyingxiong" caption="新仙降世" active={false} {...EVENT}>
        <Num name="timeLbl" size={sizes.tiny} color={text.goodOnInk} y={-42} />
      </Entrance>
    </node>
  )
}
