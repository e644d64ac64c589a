/*
 * Lays out the battlefield screen of a guild duel: a wide ground that can shift, the score bar
 * above it, entries on the left, side tabs on the right and a line of text below. The ground, the
 * clouds and the strongholds share one parent, moveNode, so they move together while the bars stay
 * put. GuildDuelBattle is attached to the root, so the node names below are what code can look up.
 */
import { sizes, text } from '#art/style.ts'
import { EdgeTab, FILL, Num, PageTitle, Plate, Text } from '#kit'
import { GuildDuelBattle } from '#modules/guild/guiildDuel/GuildDuelBattle.ts'
import { Entry } from '#src/prefab/bosses/pieces.tsx'
import { IN_ROW } from '#src/prefab/contests/pieces.tsx'
import { starRace, threeStars } from '#src/prefab/guild/pieces.tsx'

const GROUND = { w: 1140, h: 720 } as const
/**
 * The index picks picture and height: even entries take yun1 at y 285, odd ones yun2 at y 300, so
 * -620 gets yun1 and -120 gets yun2.
 */
const CLOUDS = [-620, -120, 430, 900]

const side = (name: string, caption: string, y: number) => (
  <EdgeTab name={name} chosen="light" x={560} y={y} w={140} h={54}>
    <Text on="ink" name="lb" text={caption} size={sizes.body} bold w={124} h={40} fit="shrink" />
  </EdgeTab>
)

/**
 * Starts inactive and has no place of its own, so whoever uses it must position and activate it.
 * The stars from threeStars are copied with only y replaced by 22, which keeps their own x spacing
 * and leaves the returned elements unchanged.
 */
const stronghold = (
  <node name="stronghold" w={140} h={150} ay={0} active={false}>
    <sprite src="ui/GuildDuel#dk_xmdj_judian" y={-6} />
    <spine name="spine" />
    <node name="info" y={-30}>
      <Plate w={150} h={48} y={-8} />
      <Text on="ink" name="name" size={18} bold w={140} h={24} fit="shrink" />
      <node name="layout" y={-20} h={22} layout={IN_ROW}>
        <sprite src="ui/public#icon_common_zhanli" w={20} h={20} />
        <Num name="fight" size={16} />
      </node>
      {threeStars(24).map(star => ({ ...star, props: { ...star.props, y: 22 } }))}
    </node>
  </node>
)

/**
 * The three bg parts get a size but no picture or position here.
 */
export default (
  <node widget={FILL} use={GuildDuelBattle}>
    <sprite name="bg1" src="imgs/bg_guildbattle" w={1900} h={720} blocks />
    <node name="moveNode" w={1280} h={720} ax={0}>
      {[1, 2, 3].map(part => (
        <sprite name={`bg_${part}`} {...GROUND} />
      ))}
      <node name="yun">
        {CLOUDS.map((x, index) => (
          <sprite src={`ui/GuildDuel#img_xmdj_yun${(index % 2) + 1}`} x={x} y={index % 2 ? 300 : 285} />
        ))}
      </node>
      {/* as low as the names of the front row leave room above the attacks */}
      <node name="roleMgr" y={-95}>
        {stronghold}
      </node>
    </node>
    <node name="top" x={150} y={318} scale={0.84}>
      <sprite src="ui/GuildDuel#dk_xmdj_top" mode="sliced" w={960} h={84} />
      {starRace()}
      <sprite src="ui/GuildDuel#wz_xmdj_vs" y={8} />
      <Plate w={280} h={30} y={-62} />
      <Num name="time" size={sizes.body} y={-62} />
    </node>
    <node name="left">
      <Entry name="btn1" src="ui/GuildDuel#btn_xmdj_zhanbao" caption="战报" x={-580} y={150} scale={0.9} />
      <Entry name="btn2" src="ui/GuildDuel#btn_xmdj_paihang" caption="排行" x={-580} y={46} scale={0.9} />
    </node>
    <node name="right">
      {side('btn1', '我方战场', 150)}
      {side('btn2', '敌方战场', 82)}
    </node>
    <node name="bottom" y={-330}>
      <Plate w={320} h={40} />
      <Text on="ink" name="lab" bold color={text.titleOnInk} />
    </node>
    <PageTitle text="对决战场" />
  </node>
)
