/*
 * Lays out the window for one skill: picture and name on the left, a scrolling list of level
 * descriptions on the right, and below them the condition and the button. HeroSkillTip fills it.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, CostSlot, HEAD, Line, List, Panel, Small, Text } from '#kit'
import { HeroSkillTip } from '#modules/herolist/HeroSkillTip.ts'

/**
 * Width and height, shared by the panel and the close button so they cannot drift apart. The
 * name's y, (600 - HEAD) / 2, is the middle of the panel's header.
 */
const SIZE = [760, 600] as const
/** The middle of the skill's picture and of what stands below it. */
const LEFT = -262
/**
 * Layout for both the costs and the required heroes.
 */
const row = { kind: 'row', gap: 18, across: 'center', resize: true } as const

/**
 * consume and heros overlap, so one of them is meant to show at a time. In the list, lv belongs to
 * its paragraph: its right edge at -234 stays 14 left of the text, which starts at -220, and y -15
 * is half the line height, centring it on the first line.
 */
export default (
  <node use={HeroSkillTip}>
    <Backdrop />
    <node name="info">
      <Panel title="" w={SIZE[0]} h={SIZE[1]} />
      <label name="lab_name" size={sizes.title} bold color={text.titleOnInk} y={(SIZE[1] - HEAD) / 2} />
      <sprite name="dk_yxmj_zhiyexianding" mode="sliced" w={170} h={36} x={LEFT} y={32} />
      <sprite name="dk_yxmj_name2" src="ui/HeroList#dk_yxmj_name2" mode="sliced" w={130} h={32} x={LEFT} y={-8} />
      <node name="tb" x={LEFT}>
        <sprite src="ui/hero#dk_yxxq_jineng" w={132} h={132} y={164} />
        <sprite name="skillicon" w={116} h={116} y={164} />
        <Text name="lb_1" size={sizes.large} bold color={text.titleOnPaper} y={76} />
        <sprite name="job" w={26} h={26} x={-54} y={32} />
        <Text name="lb_2" x={16} y={32} />
        <Text on="ink" name="lb_3" y={-8} />
      </node>
      <List
        name="scrollview"
        w={510}
        h={264}
        x={96}
        y={102}
        flow={{ kind: 'column', gap: 16, paddingTop: 4, resize: true }}
      >
        <rich size={sizes.body} w={440} x={30} ay={1} lineHeight={30}>
          <Text name="lv" bold color={text.titleOnPaper} ax={1} x={-234} y={-15} />
        </rich>
      </List>
      <Line w={690} y={-44} />
      <node name="condition">
        <node name="consume" y={-130} h={116} layout={row}>
          <CostSlot />
        </node>
        <node name="heros" y={-114} h={96} layout={row}>
          <node name="hero" w={96} h={96}>
            <node name="head" />
            <sprite name="lock" src="ui/public#dk_common_iconmh" mode="sliced" w={90} h={90}>
              <sprite src="ui/public#dk_common_suo1" />
            </sprite>
          </node>
        </node>
        <Small name="descLbl" w={680} h={26} y={-186} fit="shrink" />
      </node>
      <sprite name="dk_common_bqk" src="ui/HeroList#bq_yxmj_manji" y={-170} />
      <Btn name="btn_common_yellow" label="lb_btn" text="" w={190} y={-244} />
      <Close of={SIZE} />
    </node>
  </node>
)
