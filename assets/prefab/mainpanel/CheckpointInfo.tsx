/*
 * Lays out the main stage popup: stage title and story text, a progress track with dots, challenge
 * rewards, idle income rates and the action button. CheckpointInfo fills it in and also supplies
 * TRACK, so the positions it works out and the ones drawn here start from the same numbers.
 */
import { fontFiles, sizes, text } from '#art/style.ts'
import { RtHandler } from '#common/RtHandler.ts'
import { Backdrop, Btn, Close, Heading, List, Num, Panel, Rich, Small, Text, Title } from '#kit'
import { CheckpointInfo, TRACK } from '#modules/mainpanel/CheckpointInfo.ts'

const SIZE = [860, 570] as const
const TRACK_Y = 4
/**
 * Groove and bar share one left-anchored start, so the bar, which begins at width 0, fills
 * rightwards inside the groove when widened.
 */
const track = { mode: 'sliced', ax: 0, x: TRACK.x, y: TRACK_Y, scale: TRACK.scale } as const

function rate(entry: number) {
  // Entries form a 2x2 grid: odd ones on the left at x 0, even ones at 160, and those above 2 on
  // the lower row. Entry 3 lands at (0, -22).
  const [x, y] = [entry % 2 ? 0 : 160, entry > 2 ? -22 : 22]
  // The number ends each name so one entry's parts can be found together. The amount shrinks to 88
  // wide from x + 20, ending by x + 108, ahead of the centre of the up arrow at x + 116.
  return [
    <sprite name={`icon${entry}`} x={x} y={y} />,
    <Small name={`add${entry}`} color={text.onPaper} align="left" ax={0} w={88} h={30} fit="shrink" x={x + 20} y={y} />,
    <sprite name={`up${entry}`} src="ui/main#icon_guaji_tisheng" x={x + 116} y={y} active={false} />,
  ]
}

/**
 * btn and btn2 share one place, and alone sits at the height of the track; btn2 and alone start
 * inactive, so showing either means hiding its counterpart. Dots and linger start from TRACK.x
 * like the bar.
 */
export default (
  <node use={CheckpointInfo}>
    <Backdrop name="blackBg" />
    <Panel title="主线关卡" w={SIZE[0]} h={SIZE[1]} />
    <sprite src="imgs/guanqia_beijing" y={128} />
    <label
      name="Title"
      font={fontFiles.brush}
      size={46}
      bold
      color={text.titleOnPaper}
      outline="#fbf5e6"
      outlineWidth={4}
      y={168}
    />
    <sprite name="wenbendi" src="ui/main#dk_guaji_wenben" mode="sliced" w={760} h={64} y={84} />
    <Text name="info" on="ink" w={700} h={56} fit="shrink" y={84} />

    <sprite name="groove" src="ui/public#btn_common_jdtx1" w={TRACK.width} h={26} {...track} />
    <sprite name="bar" src="ui/public#btn_common_jdtx2" w={0} h={18} {...track} />
    <node name="dots" x={TRACK.x} y={TRACK_Y}>
      <node name="dot">
        <sprite name="pass" src="ui/main#icon_guaji_guodian" />
        <sprite name="nopass" src="ui/main#icon_guaji_dian">
          <Num name="lb" />
        </sprite>
      </node>
    </node>
    <sprite name="linger" src="ui/main#icon_guaji_linger" scale={0.5} x={TRACK.x} y={TRACK_Y + 36} />
    <node name="alone" y={TRACK_Y} active={false}>
      <Title name="name" size={sizes.large} />
    </node>

    <Heading text="挑战奖励" w={480} x={-168} y={-46} />
    <List name="scrollview" sideways w={480} h={100} x={-168} y={-114} />
    <Heading text="挂机奖励:" w={310} x={252} y={-46} />
    <node name="layout" x={112} y={-114}>
      {[1, 2, 3, 4].map(rate)}
    </node>
    <node name="tips" y={-182}>
      <Rich name="label" size={sizes.small} color={text.good} use={RtHandler} />
    </node>
    <Btn name="btn" text="挑战" w={220} h={64} y={-232} />
    <Btn name="btn2" text="一键碾压" w={220} h={64} y={-232} active={false} />
    <Close of={SIZE} />
  </node>
)
