/*
 * Lays out the hero details on one sheet, with the figure on the left and the texts on the right.
 * Both halves are placed from LEFT and RIGHT, so moving a constant moves its half. Helpers build
 * the repeated icons, tags and skills, and their numbered names tell the copies apart. The weapon
 * row and the note about having no weapon share one spot.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Heading, Knob, Line, Num, Paper, Small, Text, Title } from '#kit'
import { HeroTip } from '#modules/hero/HeroTip.ts'
import { LevelSeal, NameTablet, RoundSkill } from '#modules/hero/pieces.tsx'

/** The middles of the figure's half and of the texts' half. */
const LEFT = -262
/**
 * Texts 440 wide around this middle run from 12 to 452, while the figure ends at -32, so the
 * halves do not touch.
 */
const RIGHT = 232

/**
 * The words are a child of the icon, so they move and hide with it. Anchored on the left at 28,
 * they begin 9 past the icon's edge at 19.
 */
const kin = (name: string, x: number) => (
  <sprite name={name} w={38} h={38} x={x} y={176}>
    <Text name="lb_1" size={sizes.large} ax={0} x={28} />
  </sprite>
)

/**
 * Centred on the second tag: n = 1, 2, 3 gives x 100, 232 and 364. With a width of 116 and a step
 * of 132, the gap is 16.
 */
const tag = (n: number) => (
  <sprite
    name={`tag${n}`}
    src="ui/hero#dk_yxxq_biaoqian"
    mode="sliced"
    w={116}
    h={32}
    x={RIGHT + 132 * (n - 2)}
    y={124}
  >
    <Text on="ink" name="lb" size={sizes.small} />
  </sprite>
)

/**
 * Serves the first two skills, which show a plain level number. The third is written out below
 * because it carries a level seal and a cover for a skill not yet owned.
 */
const ownSkill = (slot: number, words: string) => (
  <node name={`skill${slot}`} w={90} h={90} button>
    {RoundSkill({})}
    <sprite src="ui/public#dk_common_dengji" w={32} h={32} x={30} y={-28} />
    <label name="lv" size={sizes.small} bold color={text.onInk} x={30} y={-28} />
    <Small text={words} y={-60} />
  </node>
)

/**
 * Shared by both skill rows. Three places of 90 with two gaps of 50 take 370 of the 440 available.
 */
const row = { kind: 'row', gap: 50, across: 'center', resize: true } as const

/**
 * The progress bar is anchored at its left edge, -184, so a change of width fills it from the
 * left. At its full 368 it leaves 3 on either side of the 374 wide frame. Its group hangs at LEFT
 * - 20, which makes room for the knob at 214.
 */
export default (
  <node use={HeroTip}>
    <Backdrop />
    <Paper w={1020} h={600} blocks />
    <node name="hero" w={460} h={568} x={LEFT} mask>
      <sprite src="imgs/bg_yxxq" scale={0.8} />
      <spine name="hero" scale={0.8} x={16} y={-10} />
    </node>
    {NameTablet({ frame: 'dk_common_heroname', x: LEFT - 178, y: 170 })}
    <Title name="lb_4" size={34} w={420} h={44} x={RIGHT} y={248} fit="shrink" />
    <Line w={440} x={RIGHT} y={214} />
    {kin('zhiye', RIGHT - 120)}
    {kin('zhongzu', RIGHT + 50)}
    {[1, 2, 3].map(tag)}
    <Heading text="英雄技能" w={440} x={RIGHT} y={72} />
    <node name="skills" x={RIGHT} y={4} h={90} layout={row}>
      {ownSkill(1, '主动')}
      {ownSkill(2, '被动')}
      <node name="skill3" w={90} h={90} button>
        {RoundSkill({})}
        <sprite name="notGet" src="ui/public#dk_common_yuaniconmh" w={78} h={78}>
          <Small on="ink" text="未获得" color={text.onInk} />
        </sprite>
        <LevelSeal x={30} y={-28} />
        <Small text="秘技" y={-60} />
      </node>
    </node>
    <Heading name="biaoti2" text="神兵技能" w={440} x={RIGHT} y={-108} />
    <node name="shenbin" x={RIGHT} y={-180} h={90} layout={row}>
      {[1, 2, 3].map(n => (
        <node name={`skill${n}`} w={90} h={90} button>
          {RoundSkill({})}
          <Small name="lb" y={-60} />
        </node>
      ))}
    </node>
    <Small name="noWeapon" text="这位英雄没有专属神兵" x={RIGHT} y={-180} />
    <node name="suipian" x={LEFT - 20} y={-256}>
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={374} h={26} />
      <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={-184} w={368} h={20} />
      <Num name="lb_1" />
      <Knob src="btn_common_jia" x={214} />
    </node>
    <Btn name="btn_gubao_gbjc" text="图鉴加成" tone="blue" size={sizes.body} w={130} h={46} x={LEFT + 152} y={246} />
  </node>
)
