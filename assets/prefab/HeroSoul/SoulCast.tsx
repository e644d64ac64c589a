/*
 * Lays out the casting screen: a forge on the left with the soul slots in a ring around a suite
 * badge, and a sheet on the right with quality tabs, recipe rows, a counter and the cast button
 * with its cost. The forge has a script of its own, CastForge, apart from the screen's SoulCast.
 * Node names carry numbers counted from 1, such as soulType1, lan1 and kuang1, and scripts and
 * samples find the nodes by them.
 */
import { sizes } from '#art/style.ts'
import { Btn, BtnWord, Cost, Counter, ON_BUTTON, Paper, Rich, Row, Tab, Text } from '#kit'
import { SceneLooks } from '#model/scene/SceneLooks.ts'
import { CastForge } from '#modules/HeroSoul/CastForge.ts'
import { CAST_QUALITIES, QUALITY_NAMES, SLOT_NAMES } from '#modules/HeroSoul/kinds.ts'
import { Column, CounterEnds, Glass, SuiteBadge, times } from '#modules/HeroSoul/pieces.tsx'
import { FORGE_PLACE, SoulCast } from '#modules/HeroSoul/SoulCast.ts'
import { Screen } from '#modules/HeroSoul/windowPieces.tsx'
import { SHEET, SideButton } from '#modules/hero/frame/pieces.tsx'

const RADIUS = 156

/** A slot lies where the petal of its frame points. */
function slot(words: string, index: number) {
  // The angles are looked up from index 1, as the node names are. A slot without an angle falls
  // back to 0 and lands straight below the centre.
  const angle = SceneLooks.soulAngle[index + 1] ?? 0
  // Angles count from straight down and turn counter-clockwise: 0 gives (0, -156), 90 gives (156,
  // 0) and 180 gives (0, 156). The frame sprite is turned by the same angle in degrees, so
  // position and petal agree.
  const turn = (angle * Math.PI) / 180
  return (
    <node name={`soulType${index + 1}`} w={104} h={104} x={RADIUS * Math.sin(turn)} y={-RADIUS * Math.cos(turn)} button>
      <spine name="hint" src="effect/zhuhun_tishi" animation="animation" loop scale={0.85} />
      <sprite src="ui/HeroSoul#dk_shenhun_buwei" w={104} h={104} angle={angle} />
      <Text on="ink" text={words} size={sizes.large} bold />
      <sprite name="choosed" src="ui/HeroSoul#dk_shenhun_xuanzhong" scale={0.82} />
    </node>
  )
}

/**
 * A recipe row starts hidden. Its four badges are centred at 112 * place - 280, that is -168, -56,
 * 56 and 168. The mask has the full size of the row and comes after the badges, so that it covers
 * them while the recipe is locked.
 */
const recipe = () => (
  <Row w={464} h={96} active={false}>
    <node name="suites">
      {[1, 2, 3, 4].map(place => (
        <SuiteBadge name={`kuang${place}`} size={64} x={112 * place - 280} y={11} button>
          <Text name="name" size={sizes.small} y={-44} />
          <sprite name="choosed" src="ui/HeroSoul#dk_shenhun_kuangxuan" mode="sliced" w={74} h={74}>
            <sprite src="ui/HeroSoul#dk_shenhun_gouxuan" x={34} y={20} scale={0.8} />
          </sprite>
        </SuiteBadge>
      ))}
    </node>
    <sprite name="mask" src="ui/HeroSoul#dk_shenhun_zhezhao" mode="sliced" w={464} h={96}>
      <sprite src="ui/HeroSoul#dk_shenhun_tishi" />
      <Text on="ink" name="lb" bold />
    </sprite>
  </Row>
)

/**
 * The forge also starts hidden. Tabs lie at 157 * (k - 1), so the first three are at -157, 0 and
 * 157, and the first starts chosen. Names are looked up at quality - 1 because qualities count
 * from 1. Counter and CounterEnds must get the same y to stay on one line.
 */
export default (
  <Screen use={SoulCast} title="铸魂" scene="bg_shenhun_zhuhun" currencies={3}>
    <node name="forge" {...FORGE_PLACE} active={false} use={CastForge}>
      <spine name="zhuhun_changzhu" src="effect/zhuhun_changzhu" />
      <SuiteBadge size={140} />
      {SLOT_NAMES.map(slot)}
      <sprite name="wz_shenhun_xuanzebuwei" src="ui/HeroSoul#wz_shenhun_xuanzebuwei" y={254} />
      <Glass name="about" w={600} h={104} y={-296}>
        <Text name="name" size={sizes.large} bold y={30} />
        <Rich on="ink" name="desc" w={560} maxHeight={60} size={sizes.small} lineHeight={23} align="center" y={-18} />
      </Glass>
    </node>
    <node name="rightpanel" x={306}>
      <SideButton name="btn_shenhun_zhuanhua" src="ui/HeroSoul#btn_shenhun_zhuanhua" text="残魂合成" x={288} y={236} />
      <Paper name="infos" {...SHEET} x={-10} y={-30} blocks>
        {CAST_QUALITIES.map((quality, k) => (
          <Tab
            name={`lan${k + 1}`}
            text={QUALITY_NAMES[quality - 1] ?? ''}
            chosen={!k}
            w={150}
            x={157 * (k - 1)}
            y={268}
          />
        ))}
        <Column name="rows" y={234} gap={5}>
          {times(4, recipe)}
        </Column>
        {Counter({ y: -200 })}
        {CounterEnds({ y: -200 })}
        <Btn name="btn_zhuhun" w={260} y={-264} layout={ON_BUTTON}>
          <BtnWord name="lb" text="铸魂" />
          <Cost on="button" size={sizes.large} />
        </Btn>
      </Paper>
    </node>
  </Screen>
)
