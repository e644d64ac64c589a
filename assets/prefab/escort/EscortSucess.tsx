/*
 * Lays out the arrival page: the ship and its name, then a body with a summary, a list of report
 * lines and the rewards.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Heading, List, Num, Rewards, Slate, Small, Title } from '#kit'
import { EscortSucess } from '#modules/escort/EscortSucess.ts'

/**
 * The list's rich text starts inactive, as a pattern for its lines. The rewards and their heading
 * share the node spoils, so they can be hidden together while the summary stays.
 */
export default (
  <node use={EscortSucess}>
    <Backdrop />
    <Slate w={720} h={520} blocks={false} />
    <Title on="ink" text="云舟抵达" size={38} color={text.titleOnInk} y={222} />
    <sprite name="ship" y={96} />
    <Num name="shipLbl" size={sizes.large} y={30} />
    <node name="body">
      <Small name="summary" on="ink" size={sizes.body} w={660} h={30} fit="shrink" y={-10} />
      <List w={640} h={78} gap={2} y={-64}>
        <rich name="line" size={sizes.small} color={text.softOnInk} active={false} />
      </List>
      <node name="spoils">
        <Heading on="ink" text="获得奖励" w={600} y={-124} />
        <Rewards y={-186} />
      </node>
    </node>
    <Small on="ink" text="点击空白处关闭" y={-290} />
  </node>
)
