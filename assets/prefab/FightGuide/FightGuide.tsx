/*
 * Draws the combat guide: a shelf of courses and, over it, a hidden panel with the lessons of one
 * course. For a course picture the loop makes a book, a reward button, a finished badge and a
 * lock; the last three start hidden until the controller shows them. A common number, as in
 * `book1` and `lock1`, ties the parts of a course together. The lesson list holds a single `item`
 * row as the model for its lessons.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Knob, List, Num, PageTitle, Paper, Plate, RedDot, Row, Small, Text, Title } from '#kit'
import { COURSE_PICTURES, FightGuide } from '#modules/FightGuide/FightGuide.ts'

/**
 * Spread into both the book and its lock, so that the lock covers the book exactly.
 */
const BOOK = { w: 280, h: 400, y: 64 }
/**
 * The list is 3 × 292 + 24 = 900 wide, which is three lessons and two gaps of 12; further ones are
 * reached by scrolling sideways.
 */
const LESSON = { w: 292, h: 520 }
/**
 * Centred for three courses: indexes 0, 1 and 2 give -370, 0 and 370. A fourth would stand at 740,
 * off balance.
 */
const slotX = (index: number) => 370 * (index - 1)

export default (
  <node use={FightGuide}>
    <Backdrop />
    <sprite src="imgs/bg_yanshige" />
    {COURSE_PICTURES.map((picture, index) => [
      <sprite
        name={`book${index + 1}`}
        src={`ui/FightGuide1#btn_yanshige_${picture}`}
        {...BOOK}
        x={slotX(index)}
        button
      />,
      <node name={`pro${index + 1}`} w={170} h={180} x={slotX(index)} y={-262} active={false} button>
        <Plate w={210} h={130} y={30} />
        <Small text="结业奖励" on="ink" x={-26} y={-6} />
        <Num name="lb_1" color={text.titleOnInk} x={44} y={-6} />
        <RedDot of={[64, 168]} z={1} />
      </node>,
      <sprite
        name={`cmp${index + 1}`}
        src="ui/FightGuide1#bq_yanshige_jieye"
        x={slotX(index) + 84}
        y={-30}
        active={false}
      />,
      <sprite name={`lock${index + 1}`} src="ui/FightGuide1#dk_yanshige_suo" {...BOOK} x={slotX(index)} active={false}>
        <sprite src="ui/public#img_common_suo" scale={1.6} y={50} />
        <Text name="lb" on="ink" w={240} y={-10} fit="wrap" />
      </sprite>,
    ])}
    <PageTitle name="biaoti" text="演武阁" />
    <node name="course" active={false}>
      <Backdrop />
      <Paper w={1200} h={580} y={-16} blocks />
      <sprite name="img1" x={-462} y={-16} />
      <sprite name="img2" x={-462} y={-130} />
      <Title name="lb_3" on="ink" size={32} x={-462} y={-222} />
      <List name="scrollview" w={3 * LESSON.w + 24} h={LESSON.h} x={118} y={-16} gap={12} sideways>
        <Row name="item" {...LESSON}>
          <sprite src="ui/FightGuide1#dk_yanshige_xuhao" y={170} />
          <label name="lb_2" size={60} font="ttf/CTKaiTiSJ" color={text.titleOnInk} y={172} />
          <Title name="lb_1" y={76} />
          <Text name="info1" size={20} y={22} />
          <Text name="info2" size={20} y={-8} />
          <Small text="首通奖励" y={-76} />
          <Text name="lb_5" size={sizes.small} color={text.warning} y={-218} />
          <Btn name="btn" text="" h={52} y={-218} />
        </Row>
      </List>
      <Knob name="close" src="pulic_btn_close" x={586} y={262} />
    </node>
  </node>
)
