/*
 * Builds the banquet hall: a page of five tables with four seats each, and around it the page
 * arrows, a line of text and the host's controls. Whatever depends on the state of a seat or of
 * the player starts inactive, and GuildBanquet finds those nodes by their numbered names to fill
 * and show them.
 */
import { sizes } from '#art/style.ts'
import { Avatar, Btn, Knob, Num, PageTitle, Plate, Text } from '#kit'
import { GuildBanquet } from '#modules/guildBanquet/GuildBanquet.ts'

/**
 * Three tables stand in the upper row and two in the lower, set between them. The order gives the
 * names, so the last place here is table5.
 */
const TABLES = [
  [-400, 84],
  [0, 84],
  [400, 84],
  [-210, -150],
  [210, -150],
] as const
/**
 * Tables 400 apart leave 30 between their boxes. The rows are 234 apart, less than this height, so
 * the boxes of the two rows overlap by 26.
 */
const TABLE = { w: 370, h: 260 }
/** The host sits at the head, the guests around him. */
const SEATS = [
  [0, 92],
  [-134, 26],
  [134, 26],
  [0, -56],
] as const
/**
 * Shrinks the portraits so that four fit around one table.
 */
const GUEST_SCALE = 0.6

/**
 * Names count from 1 while the maps count from 0. Seat 0 is the host's and takes the zhu badge;
 * seats 1 to 3 take the bin one. The opening button and the plate with the timer share the lower
 * right corner, so they are meant to be shown one at a time.
 */
export default (
  <node use={GuildBanquet}>
    <sprite src="imgs/banquet_hall" blocks />
    <node name="page">
      {TABLES.map(([x, y], index) => (
        <node name={`table${index + 1}`} x={x} y={y} {...TABLE}>
          <sprite src="ui/GuildBanquet#img_ghyh_zhuo" />
          <sprite name="caiping" y={8} scale={0.54} />
          {SEATS.map(([seatX, seatY], seat) => [
            // only a mark: a tap on it is one on the table
            <sprite
              name={`btn_ghyh_jia${seat + 1}`}
              src="ui/GuildBanquet#btn_ghyh_jia"
              x={seatX}
              y={seatY}
              active={false}
            />,
            <Avatar name={`PlayerAvatar${seat + 1}`} x={seatX} y={seatY} scale={GUEST_SCALE} active={false} />,
            <sprite
              name={`bq_ghyh_zhu${seat + 1}`}
              src={`ui/GuildBanquet#bq_ghyh_${seat ? 'bin' : 'zhu'}`}
              x={seatX - 28}
              y={seatY + 22}
              active={false}
            />,
            <Num name={`lab_name${seat + 1}`} x={seatX} y={seatY - 38} w={130} h={22} fit="shrink" />,
          ])}
        </node>
      ))}
    </node>
    <Plate w={620} h={44} y={-304} />
    <Text name="lab1" on="ink" y={-304} />
    <Knob name="left" src="icon_common_jiantou" x={-604} scaleX={-1} active={false} />
    <Knob name="right" src="icon_common_jiantou" x={604} active={false} />
    <Btn name="btn_ghyh_yanhuikaixi" text="我要开席" w={190} h={64} x={512} y={-300} active={false} />
    <Plate name="dk_ghyh_yaoqing" w={260} h={130} x={506} y={-280} active={false}>
      <Text text="距宴席散去" on="ink" x={-50} y={36} />
      <Text name="lab_timer" on="ink" bold size={sizes.body} x={60} y={36} />
      <Btn name="btn_ghyh_yaoqing" text="邀请盟友" w={180} y={-18} />
    </Plate>
    <PageTitle text="仙盟宴席" />
  </node>
)
