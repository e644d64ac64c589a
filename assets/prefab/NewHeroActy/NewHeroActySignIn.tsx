/*
 * Lays out the seven-day sign-in: a column of day rows beside the hero and one tall flag for the
 * last day. The rows repeat one pattern driven by NewHeroActySignInItem, while NewHeroActySignIn
 * has the flag in its own tree.
 */
import { sizes } from '#art/style.ts'
import { Cells, FILL, PageTitle, Rewards } from '#kit'
import { NewHeroActySignIn } from '#modules/NewHeroActy/NewHeroActySignIn.ts'
import { NewHeroActySignInItem } from '#modules/NewHeroActy/NewHeroActySignInItem.ts'
import { DayName } from '#modules/NewHeroActy/pieces.tsx'
import { Stage } from '#modules/summon/pieces.tsx'

/**
 * Six rows of 88 with five gaps of 9 take 573, which fits the list's height of 584.
 */
const DAY = { w: 420, h: 88 }
const LAST = { w: 240, h: 560 }

/**
 * The inner content is 420 wide in a 480 cell, so it can shift 30 to either side without leaving
 * the cell. The selected frames have the size of what they cover. The last day's wupin is a plain
 * column that resizes with its children, so it stays centred for any number of rewards.
 */
export default (
  <node use={NewHeroActySignIn} widget={FILL}>
    <Stage src="newhero_hub" />
    <sprite name="roleImg" x={-345} y={-48} scale={1.36} />
    <sprite name="descImg" src="ui/newHeroActy#wz_qiandao" x={-585} y={0} />
    <Cells w={480} h={584} x={120} y={-26} gap={9}>
      <node name="cell" w={480} h={DAY.h} use={NewHeroActySignInItem}>
        <node name="content" {...DAY}>
          <sprite src="ui/newHeroActy#dk_tian" mode="sliced" {...DAY} />
          <sprite name="selected" src="ui/newHeroActy#dk_tian_liang" mode="sliced" {...DAY} />
          <DayName x={-140} />
          <Rewards name="wupin" ax={0} x={-70} scale={0.84} />
        </node>
      </node>
    </Cells>
    <sprite name="sevenGroup" src="ui/newHeroActy#dk_qizhi_da" x={500} y={-20} {...LAST} button={{ zoom: 0.98 }}>
      <sprite name="selected" src="ui/newHeroActy#dk_qizhi_liang" {...LAST} active={false} />
      <DayName size={sizes.title} y={214} />
      <node name="wupin" y={-10} layout={{ kind: 'column', gap: 22, across: 'center', resize: true }} scale={1.2} />
    </sprite>
    <PageTitle text="七日签到" />
  </node>
)
