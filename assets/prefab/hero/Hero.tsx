/*
 * Level tab of the hero window: title and tags, current level, four attributes, skills, and the
 * upgrade costs and buttons at the bottom. `GrowthWindow` supplies the frame and takes `Hero` as
 * the script for the window and `HeroDetails` for the sheet. Several states share the bottom area,
 * so the scripts decide which of the overlapping nodes are visible.
 */
import { ink, sizes, text } from '#art/style.ts'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { Btn, Costs, Heading, Line, RedDot, Rich, Row, Small, Text } from '#kit'
import { GrowthWindow } from '#modules/hero/frame/pieces.tsx'
import { Hero } from '#modules/hero/Hero.ts'
import { HeroDetails } from '#modules/hero/HeroDetails.ts'
import { basicAttributeLooks, LevelSeal, RoundSkill } from '#modules/hero/pieces.tsx'

/**
 * Matched by index with `basicAttributeLooks`, so the order of both lists must agree or values
 * appear beside the wrong words.
 */
const VALUE_NAMES = ['hp', 'atk', 'df', 'mf']

/**
 * Rows step down by 42: n = 0 is at 142 and n = 3 at 16. The `sx01` to `sx04` nodes are empty
 * markers near the left end of each row.
 */
const attributes = basicAttributeLooks.map(({ words, icon }, n) => {
  const y = 142 - 42 * n
  return [
    <Row w={460} h={38} y={y} />,
    <node name={`sx0${n + 1}`} x={-218} y={y + 14} />,
    <sprite src={icon} x={-204} y={y} />,
    <Text text={words} ax={0} x={-180} y={y} />,
    <Text name={VALUE_NAMES[n]} size={22} bold ax={1} x={100} y={y} />,
  ]
})

/**
 * Caption below a skill: at -60 it clears the lower edge of the 90-high node, which is at -45.
 */
const kind = (words: string) => <Small text={words} y={-60} />
const Lock = () => <sprite src="ui/public#dk_common_suo1" y={8} />

/**
 * `lv` is anchored on its right edge at -108 and `lv1` on its left at -106, so 1 and /10 read as
 * one figure however many digits they have. The `atts` node spans the four rows, from 212 down to
 * -4. `btnup` and `btntp` share a place, as do `full` and `cantup`, and the costs and
 * `UpReallvTip` share a line. `label="label"` names the caption node, which the samples read as
 * `btnone/label`.
 */
export default (
  <GrowthWindow use={Hero} sheet={HeroDetails} tab={GrowthTab.LEVEL} title="英雄详情">
    <sprite name="jb" w={44} h={44} x={-176} y={264} button />
    <Text name="lb_jab" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-146} y={264} />
    <node name="tags" ax={1} x={226} y={264} h={30} layout={{ kind: 'row', gap: 18, across: 'center', resize: true }}>
      <Text color={text.link} />
    </node>
    <Line w={460} y={228} />
    <Text text="等级" size={sizes.large} ax={0} x={-222} y={192} />
    <Text name="lv" size={34} bold color={text.titleOnPaper} ax={1} x={-108} y={193} />
    <Text name="lv1" size={sizes.large} color={text.softOnPaper} ax={0} x={-106} y={190} />
    {attributes}
    <node name="atts" w={460} h={216} y={104}>
      <Small text="全部属性" color={text.link} ax={1} x={190} y={88} />
      <sprite src="ui/public#btn_common_xq" scale={0.8} x={212} y={88} />
    </node>
    <Heading text="技能" w={460} y={-28} />
    <node name="skills" y={-92}>
      <node name="skill1" w={90} h={90} x={-140} button>
        {RoundSkill({})}
        <sprite src="ui/public#dk_common_dengji" w={32} h={32} x={30} y={-28} />
        <label name="lv" size={sizes.small} bold color={text.onInk} x={30} y={-28} />
        {kind('主动')}
      </node>
      <node name="skill2" w={90} h={90} button>
        {RoundSkill({})}
        <LevelSeal x={30} y={-28} />
        <sprite name="lock" src="ui/public#dk_common_yuaniconmh" w={78} h={78}>
          <Lock />
          <label name="lv" size={sizes.small} color={text.onInk} outline={ink.black} y={-19} />
        </sprite>
        {kind('被动')}
      </node>
      <node name="skill3" w={90} h={90} x={140} button>
        <sprite name="talent" src="ui/hero#dk_yxxq_jineng" w={86} h={86} />
        <sprite name="icon" w={76} h={76} />
        <sprite name="dk_yxxq_jia" src="ui/public#icon_common_jia" />
        <sprite name="culture_btn_qiehuan" src="ui/hero#culture_btn_qiehuan" x={-32} y={-28} />
        <LevelSeal x={30} y={-28} />
        <sprite name="lock" src="ui/public#dk_common_suo1" />
        <RedDot of={[80, 80]} />
        {kind('秘技')}
      </node>
    </node>
    <Line w={460} y={-178} />
    <node name="consume">
      <Costs y={-206} />
      <Btn name="btnone" tone="blue" label="label" text="" size={sizes.small} w={136} h={48} x={-164} y={-262} />
    </node>
    <Rich name="UpReallvTip" w={440} align="center" color={text.warning} y={-206} />
    <Btn name="btnup" text="升级" w={176} y={-262}>
      <RedDot of={[176, 58]} />
    </Btn>
    <Btn name="btntp" text="升阶" label="label" w={176} y={-262}>
      <RedDot of={[176, 58]} />
    </Btn>
    <Text name="full" text="已满级" size={sizes.title} bold color={text.titleOnPaper} y={-240} />
    <Text name="cantup" text="成为主力才能升级" size={sizes.large} color={text.softOnPaper} y={-240} />
  </GrowthWindow>
)
