/*
 * Lays out what is known of a boss: head, recommended strength, traits and line-ups on the left,
 * description and skills on paper to the right. ChaosLabyrinthBossInfoTip fills it, and puts a
 * HeroView into the bare roleHead node.
 */
import { sizes, text } from '#art/style.ts'
import { Heading, List, Paper, Popup, Rich, Small, Text } from '#kit'
import { ChaosLabyrinthBossInfoTip } from '#modules/chaosLabyrinth/ChaosLabyrinthBossInfoTip.ts'
import { HeroGroups, Traits } from '#src/prefab/bosses/pieces.tsx'

/**
 * Middle of the right column. The 500 wide paper spans -36 to 464, inside the popup's edge at 490,
 * and both lists on it are 460 wide.
 */
const RIGHT = 214

export default (
  <Popup title="首领情报" w={980} h={620} use={ChaosLabyrinthBossInfoTip}>
    <node name="roleHead" x={-410} y={190} />
    <Text name="nameLbl" size={sizes.title} bold color={text.titleOnPaper} ax={0} x={-346} y={210} />
    <Small text="推荐战力" ax={0} x={-346} y={168} />
    <Text name="fightLbl" bold ax={0} x={-268} y={168} />
    <Traits ax={0} x={-456} y={108} />
    <Heading text="推荐阵容" w={400} x={-262} y={50} />
    <HeroGroups name="heroScrv" w={410} h={306} x={-262} y={-128} />
    <Paper w={500} h={524} x={RIGHT} y={-24} />
    <List name="descScrv" w={460} h={96} x={RIGHT} y={174}>
      <Rich name="rt" w={450} align="left" />
    </List>
    <List name="skillScrv" w={460} h={390} x={RIGHT} y={-76}>
      {['普通攻击', '技能', '被动'].map((caption, index) => (
        <Heading name={`dk_common_tipsxbt${index + 1}`} text={caption} w={450} />
      ))}
      <Rich name="rt1" size={sizes.small} lineHeight={26} w={450} align="left" />
    </List>
  </Popup>
)
