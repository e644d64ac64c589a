/*
 * Lays out the naming screen: a looping animation behind a sheet of paper with a name field, a
 * knob for a random name and a confirm button.
 */
import { fontFiles, sizes, text } from '#art/style.ts'
import { Backdrop, Btn, field, Knob, Paper, Title } from '#kit'
import { Rename } from '#modules/rename/Rename.ts'

/**
 * The knob shares the field's y of 8 and stands at x 210, beyond the field's right edge at 340 / 2
 * = 170.
 */
export default (
  <node use={Rename}>
    <Backdrop />
    <spine name="bg" src="effect/xinshouyindao_qiming" animation="4" loop />
    <Paper name="rename" w={720} h={270}>
      <Title
        text="天道所选之人，请写下你的名字，接受天道之力传承"
        font={fontFiles.brush}
        size={sizes.title}
        color={text.titleOnPaper}
        y={82}
      />
      {field({ w: 340, h: 54, y: 8, align: 'center', placeholder: '请输入您的名字' })}
      <Knob name="random" src="ui/PlayerInfo1#btn_qiming_suiji" x={210} y={8} />
      <Btn name="btn" text="确定" y={-76} />
    </Paper>
  </node>
)
