/*
 * Lays out the popup that greets a rare hero with five stars, a comment box and two buttons, one
 * to submit and one to share. GoodCommentTip drives the tree and also supplies COMMENT_HEIGHT, so
 * the scroll area and the edit box inside it start at the same height.
 */
import { fontFiles, sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, List, Paper, Small, Text, Title } from '#kit'
import { COMMENT_HEIGHT, GoodCommentTip } from '#modules/publishActy/GoodCommentTip.ts'

const SIZE = [700, 540] as const
/**
 * Width of the typing area. The frame adds 24, giving 584, so its left edge is at -292, and the
 * caption starts beside it at -560 / 2 - 10 = -290.
 */
const COMMENT_WIDTH = 560

/**
 * Star names count from 1, while n - 3 centres them: star1 is at -152, star3 at 0 and star5 at
 * 152.
 */
export default (
  <node use={GoodCommentTip}>
    <Backdrop />
    <Paper w={SIZE[0]} h={SIZE[1]} blocks />
    <sprite src="ui/publishActy#img_zaoshen" x={-240} y={160} />
    <Title text="哇！恭喜你获得了超稀有的" x={60} y={204} />
    <Title text="传说英雄！！" font={fontFiles.brush} size={sizes.banner} color={text.warning} x={60} y={154} />
    <Text text="小灶神超开心！也想听听你此刻的喜悦~" x={60} y={104} />
    <node x={60} y={68} layout={{ kind: 'row', gap: 4, resize: true }}>
      <Text text="快来" />
      <Text text="分享" bold color={text.warning} />
      <Text text="你的心情吧！" />
    </node>
    <node name="stars">
      {[1, 2, 3, 4, 5].map(n => (
        <sprite name={`star${n}`} w={60} h={60} x={76 * (n - 3)} button />
      ))}
    </node>
    <node name="inputGroup" y={-118}>
      <Small text="输入评价内容" ax={0} x={-COMMENT_WIDTH / 2 - 10} y={64} />
      <sprite src="ui/public#dk_input" mode="sliced" w={COMMENT_WIDTH + 24} h={COMMENT_HEIGHT + 14} />
      <List w={COMMENT_WIDTH} h={COMMENT_HEIGHT} flow={false}>
        <edit
          name="editbox"
          w={COMMENT_WIDTH}
          h={COMMENT_HEIGHT}
          ay={1}
          size={sizes.body}
          color={text.onPaper}
          placeholder="请输入评价内容"
          maxLength={300}
          multiline
        />
      </List>
    </node>
    <Btn name="btnSubmit" text="提交反馈" y={-212} />
    <Btn name="btnShare" text="前往分享" y={-140} />
    <Close of={SIZE} />
  </node>
)
