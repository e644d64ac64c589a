/*
 * Draws the damage bar shown during a boss fight: a plate with the total, a filling bar, the
 * boss's emblem and a row of buffs. The parts are placed from BAR, so the whole display moves with
 * it.
 */
import { sizes } from '#art/style.ts'
import { Num, Plate } from '#kit'
import { ActivityWorldBossBar } from '#modules/activityworldboss/ActivityWorldBossBar.ts'

const BAR = { x: -110, y: 290, w: 300 } as const

/**
 * The groove sticks out 3 beyond the bar on either side, from -113 to 193. The bar is anchored on
 * its left and starts empty, and the buffs likewise grow rightwards from its left end. The new
 * record mark and the effect behind the emblem wait hidden.
 */
export default (
  <node use={ActivityWorldBossBar}>
    <node name="panel" w={420} h={90} y={0} ay={0.5} button={{ zoom: 1 }}>
      <Plate w={440} h={80} x={20} y={BAR.y} />
      <Num name="damage" size={sizes.large} ax={0} x={BAR.x} y={BAR.y + 18} />
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={BAR.x - 3} y={BAR.y - 12} w={BAR.w + 6} h={18} />
      <sprite
        name="bar"
        src="ui/public#dk_common_jsxthuang"
        mode="sliced"
        ax={0}
        x={BAR.x}
        y={BAR.y - 12}
        w={0}
        h={12}
      />
      <spine name="effect" src="effect/uiEft_boss_dj" x={BAR.x - 40} y={BAR.y} active={false} />
      <sprite name="emblem" x={BAR.x - 40} y={BAR.y} />
      <sprite
        name="newRecord"
        src="ui/ActivityWorldBoss#wz_yslx_xinjilu"
        x={BAR.x + BAR.w - 40}
        y={BAR.y + 18}
        active={false}
      />
      <node name="buffs" x={BAR.x} y={BAR.y - 44} ax={0} layout={{ kind: 'row', gap: 4, resize: true }} />
    </node>
  </node>
)
