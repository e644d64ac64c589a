/*
 * Lays out the survey page: a character picture on the left and a paper sheet on the right with
 * the invitation, rewards and write button. The texts that only make sense while a survey is open
 * are grouped under `invitation`, apart from `NoDataTip`, which starts inactive.
 */
import { sizes } from '#art/style.ts'
import { Btn, Heading, Knob, Paper, Rewards, Small, Text, Title, WelfareFrame } from '#kit'
import { QuestionActy } from '#modules/welfare/QuestionActy.ts'

/**
 * The nodes on the sheet take their x from here, so they move with it. The caption ends at 170 and
 * the time starts at 182, leaving 12 between them. The two arrows have fixed places, 300 either
 * side of x 200, and need moving by hand.
 */
const SHEET = { w: 560, h: 560, x: 200 }

export default (
  <WelfareFrame use={QuestionActy}>
    {/* stays once every survey is answered */}
    <sprite src="ui/welfare#img_wenjuan1" x={-310} />
    <sprite name="imgRole1" src="ui/welfare#img_wenjuan1" x={-310} active={false} />
    <sprite name="imgRole2" src="ui/welfare#img_wenjuan2" x={-310} active={false} />
    <Paper {...SHEET}>
      <Title text="有奖问卷" y={222} size={34} />
    </Paper>
    <Small name="timeLbl" x={SHEET.x - 18} ax={0} y={176} />
    <node name="invitation">
      <Small text="活动时间" x={SHEET.x - 30} ax={1} y={176} />
      <Text
        text="道友可愿提笔，说说这一路的见闻？好的地方、不好的地方，我们都想听。填写后奖励将送到你的邮箱。"
        size={sizes.large}
        x={SHEET.x}
        y={84}
        w={460}
        fit="wrap"
        align="left"
      />
      <Heading text="填写可得" w={460} x={SHEET.x} y={-24} />
    </node>
    <Text name="NoDataTip" text="问卷都已填写，多谢道友赐教" size={sizes.large} x={SHEET.x} active={false} />
    <Rewards name="rewards" x={SHEET.x} y={-98} />
    <Btn name="btnWrite" text="填写问卷" x={SHEET.x} y={-210} w={240} h={68} />
    <Knob name="btnPrev" src="btn_left" x={-100} y={-210} active={false} />
    <Knob name="btnNext" src="btn_left" x={500} y={-210} scaleX={-1} active={false} />
  </WelfareFrame>
)
