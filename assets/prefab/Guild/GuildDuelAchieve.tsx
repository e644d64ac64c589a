/*
 * Lays out the duel tasks: two tabs on the left, for the player and for the guild, and a list of
 * tasks with progress, rewards and a claim button. GuildDuelAchieve drives the popup and
 * GuildDuelAchieveItem the row.
 */
import { sizes } from '#art/style.ts'
import { Btn, Cells, EdgeTab, lengthBar, Popup, RedDot, Rewards, Row, Small, Text } from '#kit'
import { GuildDuelAchieve } from '#modules/guild/guiildDuel/GuildDuelAchieve.ts'
import { GuildDuelAchieveItem } from '#modules/guild/guiildDuel/GuildDuelAchieveItem.ts'

const TAB = { w: 150, h: 60 } as const
const BAR = 353
/**
 * Place and size shared by the grey button and the claim button; inactive at first, so a row shows
 * neither until its state is set. It spans 241 to 371 in a row whose half width is 388.
 */
const BUTTON = { x: 306, w: 130, h: 52, size: sizes.body + 2, active: false }

/**
 * The two buttons and the yilingqu mark are alternatives at x 306, all hidden at first. The
 * rewards are anchored right at 226 and grow leftwards, so they stay 15 clear of the button
 * however many there are.
 */
export default (
  <Popup use={GuildDuelAchieve} title="对决任务" w={1000} h={600}>
    <node name="menuBtns" x={-406}>
      <EdgeTab name="btn1" text="个人" {...TAB} y={190} />
      <EdgeTab name="btn2" text="公会" {...TAB} y={122} />
    </node>
    <Cells w={790} h={504} x={84} y={-26} gap={8}>
      <Row w={776} h={116} use={GuildDuelAchieveItem}>
        <Text name="lab1" size={sizes.large} bold ax={0} x={-366} y={32} />
        <Small name="lab2" ax={0} x={-366} y={0} />
        {lengthBar({ name: 'progress', w: BAR, x: -366, y: -30 })}
        <Rewards name="reward" ax={1} x={226} scale={0.86} />
        <Btn name="btnGray" text="未完成" tone="grey" {...BUTTON} />
        <Btn name="btnGet" text="领取" {...BUTTON}>
          <RedDot of={[BUTTON.w, BUTTON.h]} active />
        </Btn>
        <sprite name="yilingqu" src="ui/public#bq_common_yilingqu" x={306} active={false} />
      </Row>
    </Cells>
  </Popup>
)
