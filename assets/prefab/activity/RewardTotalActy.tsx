/*
 * Lays out the summary of what the running activities give: the sums of two currencies on top,
 * then a row for each activity with its goals. `RewardTotalActy` is attached to the frame and
 * `RewardTotalActyItem` to the row. `sum` and `Goal` are the two repeated parts; the first tells
 * its nodes apart by a number in the name, the second by the name its caller passes.
 */
import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, Cells, HALL_BODY, HallFrame, Num, Plate, Progress, Row, Small, Text } from '#kit'
import { RewardTotalActy } from '#modules/activity/RewardTotalActy.ts'
import { RewardTotalActyItem } from '#modules/activity/RewardTotalActyItem.ts'

/** So high that the list shows where it goes on. */
const ROW = { w: 980, h: 100 }
const HEAD = { w: 470, h: 92, y: 236 }
const BAR = { w: 142, h: 20 }

/** An item and how much of it has been gathered. */
function Goal(props: NodeProps): Piece {
  // `props` come last, so a caller gives the name and x and could override the size too.
  return (
    <node w={250} h={90} {...props}>
      <node name="item" x={-80} scale={0.86} />
      <Text name="progressLbl" bold x={42} y={16} />
      <Progress {...BAR} x={42} y={-14} tone="gold" />
    </node>
  )
}

/** The sum of one currency. */
const sum = (place: 1 | 2, icon: string) => {
  // Half a head plus 10 to either side of the body's middle: -245 for the first and 245 for the
  // second, which leaves 20 between them.
  const x = HALL_BODY.x + (place === 1 ? -1 : 1) * (HEAD.w / 2 + 10)
  return [
    <sprite src="ui/RewardTotalActy#dk_zonglan" mode="sliced" {...HEAD} x={x} />,
    <sprite src={`ui/RewardTotalActy#${icon}`} x={x - 174} y={HEAD.y} />,
    <Text
      name={`nameLbl${place}`}
      on="ink"
      ax={0}
      x={x - 118}
      y={HEAD.y + 20}
      w={300}
      h={30}
      align="left"
      fit="shrink"
    />,
    <Num name={`progressLbl${place}`} size={sizes.title} ax={0} x={x - 118} y={HEAD.y - 17} />,
  ]
}

/**
 * `state1` and `goal1` stand at the same x, so a row is meant to show either `state1`, with one
 * goal, or `state2`, with two. Goals 250 wide at -90 and 164 leave 4 between them. `completed` and
 * `ended` also share one place and start hidden.
 */
export default (
  <HallFrame bg="imgs/bg_zonglan" title="福缘总览" use={RewardTotalActy}>
    {sum(1, 'icon_hd_soushenquan')}
    {sum(2, 'icon_hd_yuanbao')}
    <Cells w={ROW.w} h={462} x={HALL_BODY.x} y={-50}>
      <Row {...ROW} use={RewardTotalActyItem}>
        <Text name="nameLbl" bold size={sizes.large} ax={0} x={-462} y={18} w={210} h={34} align="left" fit="shrink" />
        <Small name="descLbl" ax={0} x={-462} y={-20} w={240} h={26} align="left" fit="shrink" />
        <Goal name="state1" x={-90} />
        <node name="state2">
          <Goal name="goal1" x={-90} />
          <Goal name="goal2" x={164} />
        </node>
        <sprite name="completed" src="ui/RewardTotalActy#img_yiwancheng" x={316} scale={0.85} active={false} />
        <sprite name="ended" src="ui/RewardTotalActy#img_yijieshu" x={316} scale={0.85} active={false} />
        <Btn name="btnGo" text="前往" tone="blue" x={418} w={114} h={52} />
      </Row>
    </Cells>
    <Plate w={460} h={36} x={HALL_BODY.x} y={-312} />
    <Text name="timeLbl" on="ink" x={HALL_BODY.x} y={-312} />
  </HallFrame>
)
