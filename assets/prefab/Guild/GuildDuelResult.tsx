/*
 * Lays out the window shown at the end of a duel: a podium, a list of spoils headed for the guild
 * auction, and two buttons. A separate picture in byeNode starts inactive at the podium's height,
 * for a duel without an opponent.
 */
import { sizes } from '#art/style.ts'
import { give } from '#engine'
import { Backdrop, Btn, Heading, ItemSlot, Podium, Rich, Slate } from '#kit'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { GuildDuelResult } from '#modules/guild/guiildDuel/GuildDuelResult.ts'
import { GuildDuelResultItem } from '#modules/guild/guiildDuel/GuildDuelResultItem.ts'
import { podiumResult, podiumUnderline } from '#src/prefab/guild/pieces.tsx'
import { List } from '#src/prefab/kit/controls.tsx'

const LIST = { w: 720, h: 120 } as const
/**
 * The item slot starts inactive as the pattern for the list, whose layout comes from the grid
 * settings given to UIScrollView. With slots of 84 and gaps of 10, seven take 648 of the 720
 * width, while an eighth would need 742.
 */
export default (
  <node use={GuildDuelResult}>
    <Backdrop />
    <Slate name="sheet" w={900} h={640} />
    <sprite src="ui/GuildDuel#wz_xmdj_jiesuan" y={280} />
    <Rich name="lab" on="ink" size={sizes.title} text="对决已经结束" y={222} />
    <Podium y={74} scale={0.92} more={podiumResult} under={podiumUnderline} />
    <node name="byeNode" y={130} active={false}>
      <sprite src="ui/GuildDuel#wz_xmdj_lunkong" />
    </node>
    <node name="showNode">
      <Heading on="ink" text="进入仙盟拍卖的战利品" w={640} y={-62} />
      <List
        name="UIScrollView"
        {...LIST}
        y={-134}
        flow={false}
        use={give(UIScrollView, { type: 'GRID', startAxis: 'HORIZONTAL', spacingX: 10, spacingY: 10 })}
      >
        <ItemSlot w={84} h={84} use={GuildDuelResultItem} active={false} />
      </List>
    </node>
    <Btn name="btn1" text="前往拍卖行" tone="blue" x={-120} y={-256} w={200} />
    <Btn name="btn2" text="确认" tone="green" x={120} y={-256} w={200} />
  </node>
)
