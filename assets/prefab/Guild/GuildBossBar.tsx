/*
 * Lays out the bar that fills during a guild boss fight, with the drop count on its left and buffs
 * below its right end. Everything is placed relative to BAR, so the group moves by changing that
 * one constant.
 */
import { sizes } from '#art/style.ts'
import { Num, Plate } from '#kit'
import { GuildBossBar } from '#modules/guild/guildBoss/GuildBossBar.ts'

const BAR = { x: 96, y: 300, w: 455 } as const
/**
 * Centre of the bar, 96 + 455 / 2 = 323.5, needed because the bar itself is anchored at its left
 * end.
 */
const MIDDLE = BAR.x + BAR.w / 2

/**
 * The fill starts at width 0 and, being anchored left, grows to the right; BAR.w is its full
 * length. The track starts 3 earlier and is 6 longer, which leaves an even rim. The drop count is
 * anchored right at 74, the right edge of the icon, so more digits extend leftwards.
 */
export default (
  <node use={GuildBossBar}>
    <Plate w={640} h={64} x={MIDDLE - 20} y={BAR.y} />
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={BAR.x - 3} y={BAR.y} w={BAR.w + 6} h={24} />
    <sprite name="bar" src="ui/public#dk_common_jsxthuang" mode="sliced" ax={0} x={BAR.x} y={BAR.y} w={0} h={18} />
    <Num name="progress" size={sizes.body} x={MIDDLE} y={BAR.y} />
    <sprite src="icon/Item_55301" w={52} h={52} x={BAR.x - 48} y={BAR.y + 2} />
    <Num name="drops" size={sizes.large} ax={1} x={BAR.x - 22} y={BAR.y - 18} />
    <node name="buffs" x={BAR.x + BAR.w} y={BAR.y - 52} />
  </node>
)
