/*
 * Lays out the guild's grounds: seven buildings as buttons, a name plate below each, and bubbles
 * for the duel and the auction. One table feeds both passes, first the buttons under btnNode and
 * then the plates under bg/name, so a building and its plate move together. The knobs for quests
 * and the shop stand at the bottom.
 */
import { sizes, text } from '#art/style.ts'
import { FILL, Knob, Num, PageTitle, Plate, RedDot, Text } from '#kit'
import { GuildMainUI } from '#modules/guild/GuildMainUI.ts'

/** The buildings: their button, picture and place, and the name plate below each. */
const BUILDINGS = [
  ['btn_skill', 'pagoda', 'skill', '技艺阁', -350, 120],
  ['btn_boss', 'cave', 'boss', '仙盟首领', 350, 120],
  ['btn_yizhen', 'hall', 'info', '议事殿', 0, 130],
  ['btn_duel', 'arena', 'duel', '仙盟对决', -470, -120],
  ['btn_banQuest', 'banquet', 'banque', '宴席', -170, -130],
  ['btn_Auction', 'auction', 'Auction', '拍卖行', 150, -130],
  ['btn_alchemy', 'furnace', 'alchemy', '炼丹房', 450, -120],
] as const

const PLATE = { w: 156, h: 44 } as const
/**
 * Subtracted from a building's y to place its plate: the pagoda at 120 has its plate at 8, the
 * arena at -120 has it at -232.
 */
const PLATE_BELOW = 112

/**
 * The furnace effect, the duel plate and the auction bubble repeat their building's x as plain
 * numbers (450, -470 and 150), so moving one of these buildings in the table means moving them by
 * hand. Only the alchemy plate gets lab_1 and a lock, both inactive at first.
 */
export default (
  <node widget={FILL} use={GuildMainUI}>
    <sprite src="imgs/guild_grounds" blocks />
    <node name="btnNode">
      {BUILDINGS.map(([name, picture, , , x, y]) => (
        <sprite name={name} src={`ui/Guild#${picture}`} x={x} y={y} button={{ zoom: 0.97 }} />
      ))}
    </node>
    <node name="bg">
      <node name="name">
        {BUILDINGS.map(([, , name, caption, x, y]) => (
          <sprite name={name} src="ui/Guild#dk_gonghui_rukou" mode="sliced" {...PLATE} x={x} y={y - PLATE_BELOW}>
            <label name="lb" text={caption} size={sizes.body} bold color="#805338" y={2} />
            {name === 'alchemy' && [
              <Num name="lab_1" size={sizes.tiny} y={-32} active={false} />,
              <sprite name="dk_common_lock3" src="ui/Guild#skill_lock" x={-78} scale={0.55} active={false} />,
            ]}
            <RedDot of={[PLATE.w, PLATE.h]} />
          </sprite>
        ))}
      </node>
      <spine name="liandanlu" src="effect/uiEft_liandanlu" x={450} y={-136} scale={0.7} />
      <Plate name="guildduelState" w={210} h={56} x={-470} y={-56} active={false}>
        <Text name="state" on="ink" size={sizes.small} color={text.titleOnInk} y={12} />
        <Text name="time" on="ink" size={sizes.small} y={-12} />
      </Plate>
      <Plate name="AutionBubble" w={150} h={34} x={150} y={-68} active={false}>
        <Text text="拍卖中..." on="ink" size={sizes.small} />
      </Plate>
    </node>
    <Knob name="btn_gonghui_renwu" src="ui/Guild#btn_gonghui_renwu" x={-54} y={-306}>
      <Num text="仙盟任务" size={sizes.small} y={-38} />
      <RedDot of={[72, 72]} />
    </Knob>
    <Knob name="btn_shop" src="ui/Guild#btn_shop" x={54} y={-306}>
      <Num text="仙盟商店" size={sizes.small} y={-38} />
    </Knob>
    <PageTitle text="仙盟" rule />
  </node>
)
