/*
 * Draws the popup announcing the world boss, with title, rewards and button in a column at -190
 * and the mirrored boss on the right. The boss and its title are fixed here, while the rewards and
 * the hint get their content at run time.
 */
import { gold, ink, sizes } from '#art/style.ts'
import { Btn, Check, Plate, Popup, Rewards, Rich, Small } from '#kit'
import { ActivityWorldBossPreview } from '#modules/activityworldboss/ActivityWorldBossPreview.ts'

/**
 * The button and the unlock hint share one spot, so the page must show one and hide the other.
 */
export default (
  <Popup use={ActivityWorldBossPreview} title="世界首领" w={800} h={560}>
    <sprite src="ui/ActivityWorldBoss#bg_yslx_yugao" y={20} />
    <spine src="effect/shijieboss_xiangliu" animation="wait" loop x={200} y={-150} scaleX={-0.78} scaleY={0.78} />
    <label
      text="相柳出泽"
      font="ttf/CTKaiTiSJ"
      size={64}
      color={gold.light}
      outline={ink.black}
      outlineWidth={4}
      x={-190}
      y={150}
    />
    <Small on="ink" text="与全服玩家一同讨伐九首凶神" size={sizes.large} x={-190} y={92} />
    <Plate w={360} h={124} x={-190} y={2} />
    <Rewards x={-190} y={2} scale={0.9} />
    <Btn name="btnGo" text="前往讨伐" x={-190} y={-112} />
    <Rich name="clew" on="ink" x={-190} y={-112} size={sizes.large} />
    <Check text="今日不再提示" x={-80} y={-232} />
  </Popup>
)
