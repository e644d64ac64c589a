/*
 * Lays out the popup of recommended line-ups: a scrolling list above and a collection track with
 * reward boxes below. RecommendTeamItem drives the row template, RecommendTeam the popup. The
 * track's length and breakpoints come from track.ts, so the drawing follows the same figures as
 * other users of that module.
 */
import { fontFiles, sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Cells, Close, Num, Panel, Rich, Row, Small, Text } from '#kit'
import { RoundSkill } from '#modules/hero/pieces.tsx'
import { RecommendTeam } from '#modules/recommendTeam/RecommendTeam.ts'
import { RecommendTeamItem } from '#modules/recommendTeam/RecommendTeamItem.ts'
import { BREAKPOINTS, TRACK_LENGTH } from '#modules/recommendTeam/track.ts'

const SIZE = [1140, 680] as const
const WIDTH = 1080
/**
 * Shrinks the track with its contents, so sizes inside are given before scaling: a box at 1.3 ends
 * up at about 0.81 and a text of 32 at about 20.
 */
const TRACK_SCALE = 0.62

/**
 * Returns the hero and its skill as two siblings, so both sit directly under the row. Numbers
 * start at 1: hero1 is at x -660 + 184 = -476, its skill 88 further right at -388, and hero2 at
 * -292.
 */
function slot(number: number) {
  const x = -660 + 184 * number
  return [
    <node name={`hero${number}`} x={x} y={12}>
      <sprite name="quality" w={98} h={98} />
      <sprite name="icon" w={86} h={86} />
      <sprite name="notGet" src="ui/public#dk_common_iconmh" mode="sliced" w={98} h={98}>
        <Num text="暂未获得" />
      </sprite>
      <sprite name="race" w={30} h={30} x={-38} y={38} />
      <sprite name="captain" src="ui/recommendTeam#bq_tjzr_duizhang" y={-42} />
      <Text name="name" bold y={-70} />
    </node>,
    <node name={`skill${number}`} w={64} h={64} x={x + 88} y={4} button>
      {RoundSkill({ size: 52 })}
      <Small name="name" y={-46} />
      <sprite name="notGet" src="ui/public#dk_common_yuaniconmh" w={54} h={54}>
        <Small text="暂未获得" size={sizes.tiny} y={-46} />
      </sprite>
    </node>,
  ]
}

/**
 * Shared by btnOneKey and btnGray, which lie exactly on top of each other as two states of one
 * button.
 */
const button = { text: '一键上阵', size: sizes.body, w: 140, h: 46, x: 456, y: 48 }

const lineUp = (
  <Row w={WIDTH} h={160} use={RecommendTeamItem}>
    {[1, 2, 3].map(slot)}
    <Small text="英雄流派" ax={0} x={40} y={48} />
    <Text
      name="explain"
      font={fontFiles.brush}
      size={sizes.title}
      bold
      color={text.titleOnPaper}
      ax={0}
      x={124}
      y={48}
    />
    <Small text="阵容简介" ax={0} x={40} y={0} />
    <Rich name="explainTeam" w={400} size={18} lineHeight={26} ax={0} ay={1} x={124} y={13} />
    <Btn name="btnOneKey" {...button} />
    <Btn name="btnGray" tone="grey" {...button} button={undefined} />
  </Row>
)

/**
 * Called by map with a breakpoint as x. The first breakpoint has been sliced off, so index + 1 is
 * again the position in BREAKPOINTS, and box1 belongs to BREAKPOINTS[1].
 */
const box = (x: number, index: number) => [
  <node name={`box${index + 1}`} x={x} y={14} scale={1.3} />,
  <Text on="ink" name={`targetLbl${index + 1}`} size={32} bold x={x} y={-68} />,
]

/**
 * state1 and state2 are two backgrounds for the same place. The bar starts inactive and without a
 * width; the groove begins 4 before it and is 8 longer than TRACK_LENGTH, which leaves a margin of
 * 4 at either end.
 */
export default (
  <node use={RecommendTeam}>
    <Backdrop />
    <Panel title="推荐阵容" w={SIZE[0]} h={SIZE[1]} />
    <Cells w={WIDTH + 10} h={464} y={46}>
      {lineUp}
    </Cells>
    <node name="reward" y={-256}>
      <sprite name="state1" src="ui/recommendTeam#dk_tjzr_jindu1" mode="sliced" w={WIDTH} h={124} />
      <sprite name="state2" src="ui/recommendTeam#dk_tjzr_jindu2" mode="sliced" w={WIDTH} h={124} />
      <Text on="ink" name="title" text="总收集度" size={sizes.large} bold x={-454} y={20} />
      <Text name="sumLbl" size={sizes.title} bold color={text.titleOnInk} x={-454} y={-20} />
      <node name="track" x={-364} y={4} scale={TRACK_SCALE}>
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={TRACK_LENGTH + 8} h={28} ax={0} x={-4} y={14} />
        <sprite name="bar" src="ui/public#dk_common_jsxthuang" mode="sliced" h={20} ax={0} y={14} active={false} />
        {BREAKPOINTS.slice(1).map(box)}
      </node>
    </node>
    <Close of={SIZE} />
  </node>
)
