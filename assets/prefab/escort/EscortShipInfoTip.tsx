/*
 * Lays out the tip for one ship: its name on a coloured header, picture, owner, guard power and
 * robbery count, then the possible loot and a button.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Band, Btn, Heading, Rewards, Small, Text } from '#kit'
import { EscortShipInfoTip } from '#modules/escort/EscortShipInfoTip.ts'
import { Power } from '#src/prefab/contests/pieces.tsx'

/**
 * The header pieces hang from the top edge: H / 2 - 27 puts them at y = 208, so they follow a
 * change of height.
 */
const [W, H] = [540, 470]
/**
 * Shared by btnRob and btnGray, which lie exactly on each other. Both start active here, so one
 * has to be hidden for the other to be seen alone.
 */
const BUTTON = { y: -186, w: 190, h: 60 }

export default (
  <node use={EscortShipInfoTip}>
    <Backdrop name="mask" />
    <sprite src="ui/public#dk_window" mode="sliced" w={W} h={H} blocks />
    <sprite name="quality" mode="sliced" w={W - 16} h={42} y={H / 2 - 27} />
    <Band w={300} h={36} y={H / 2 - 27} />
    <Text name="shipLbl" size={sizes.title} bold outline="#1b1714cc" outlineWidth={3} y={H / 2 - 27} />
    <sprite name="ship" x={-150} y={104} />
    <Small text="船主" ax={0} x={-20} y={140} />
    <Text name="ownerLbl" bold ax={0} x={40} y={140} w={200} h={30} fit="shrink" align="left" />
    <Small text="守卫" ax={0} x={-20} y={100} />
    <Power on="paper" ax={0} x={40} y={100} />
    <Small text="被夺次数：" ax={0} x={-20} y={60} />
    <Text name="robLbl" bold ax={0} x={80} y={60} />
    <Heading text="掠夺概率获得" w={470} y={4} />
    <Rewards y={-70} scale={0.9} />
    <Btn name="btnRob" text="掠夺" {...BUTTON} />
    <Btn name="btnGray" text="掠夺" tone="grey" {...BUTTON} />
  </node>
)
