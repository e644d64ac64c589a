/*
 * Announces a new pass level over a looping effect. lvNode is empty in the layout, and the closing
 * hint replaces a close button.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Num, Title } from '#kit'
import { HeroWarOrderUpgradeTip } from '#modules/heroWarOrderAct/HeroWarOrderUpgradeTip.ts'

export default (
  <node use={HeroWarOrderUpgradeTip}>
    <Backdrop />
    <spine src="effect/uiEft_zldjts" animation="uiEft_zldjts" loop />
    <Title on="ink" text="战令升级" size={sizes.banner} y={110} />
    <node name="lvNode" y={10} />
    <Num text="点击空白处关闭" color={text.softOnInk} y={-256} />
  </node>
)
