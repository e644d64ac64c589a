/*
 * Lays out the chat panel at the left of the screen: a strip of channels, a list of lines, a
 * private view with contacts and a conversation, and an input row below. The channel list and the
 * private conversation come from one builder, so a change to a row reaches both. A row holds a
 * left, a right and a system form of a line side by side, for ChatItem to work with. Parts marked
 * inactive stay hidden until code turns them on.
 */
import { cinnabar, gold, sizes, text } from '#art/style.ts'
import { DESIGN_HEIGHT, type NodeProps, type Piece } from '#engine'
import { Avatar, Backdrop, Btn, Cells, FacePanel, field, Knob, NameTag, Rich, Row, Small, Tab, Text } from '#kit'
import { ChatItem } from '#modules/chat/ChatItem.ts'
import { chat } from '#modules/chat/chat.ts'
import { LineList } from '#modules/chat/LineList.ts'
import { PrivateItem } from '#modules/chat/PrivateItem.ts'

const CHANNELS = ['世界', '仙盟', '私聊']
/**
 * Added to the strip's width of 108. The strip is anchored by its right edge at 54, so all of the
 * extra goes out to the left and the channels stay where they are.
 */
const NOTCH = 200
/**
 * Spans -516 to -32, which leaves 16 on each side inside the panel's 516.
 */
const LIST = { x: -274, w: 484 } as const
const INPUT_Y = -320
/**
 * Distance of a bubble's outer edge from the row's centre; multiplied by side it gives -126 or
 * 126.
 */
const BUBBLE_X = 126
/**
 * Bubble and text hang from their upper edges near this height, so longer text grows down and away
 * from the name.
 */
const BUBBLE_TOP = -54
/** From the node that the text sizes to the frame's edges; the speaker's side has the tail. */
const BUBBLE_MARGIN = { speaker: 13, middle: 5, edge: 7 }

/**
 * The const assertion keeps mode as the literal 'sliced' instead of widening it to string.
 */
const ground = (frame: string) => ({ src: `ui/chat#${frame}`, mode: 'sliced' }) as const
/**
 * Gives 300, 224 and 148. Buttons, captions and the unread badge all use it, so they move together
 * when the spacing changes.
 */
const channelY = (index: number) => 300 - 76 * index

/**
 * The props are spread last, so a caller can override the hidden state as well as set the place.
 */
const count = (props: NodeProps) => (
  <sprite name="num" src="ui/chat#dk_liaotian_shuliang" active={false} {...props}>
    <Small name="lb1" on="ink" color={text.onInk} bold w={34} h={22} fit="shrink" />
  </sprite>
)

/** A player's line. `side` is -1 for the left one and 1 for the right one. */
function words(name: string, side: -1 | 1): Piece {
  // The left bubble is held by its left edge and the right one by its right edge, so both widen
  // towards the middle.
  const ax = side < 0 ? 0 : 1
  const frame = ground(side < 0 ? 'dk_liaotian_qipao1' : 'dk_liaotian_qipao2')
  // Negative offsets push the frame's edges outside the node it is tied to. Around the initial 40
  // by 32 node the frame is therefore 58 wide (40 + 13 + 5) and 46 high (32 + 7 + 7).
  const [toSpeaker, toMiddle] = [-BUBBLE_MARGIN.speaker, -BUBBLE_MARGIN.middle]
  const around = side < 0 ? { left: toSpeaker, right: toMiddle } : { left: toMiddle, right: toSpeaker }
  return (
    <node name={name}>
      <Avatar x={190 * side} y={-46} scale={0.76} />
      <NameTag ax={ax} x={133 * side} y={-26} maxWidth={360} />
      {/* as large as the text; the frame leaves room around it */}
      <node name="dk_liaotian_qipao1" ax={ax} ay={1} x={BUBBLE_X * side} y={BUBBLE_TOP} w={40} h={32}>
        <sprite {...frame} widget={{ ...around, top: -BUBBLE_MARGIN.edge, bottom: -BUBBLE_MARGIN.edge }} />
      </node>
      <Rich name="richtext" atlas="ui/faces" ax={ax} ay={1} x={(BUBBLE_X - 10) * side} y={BUBBLE_TOP - 5} />
    </node>
  )
}

/** A list of lines between two heights. Its content and its rows stand on their lower edge. */
function lines(name: string, top: number, bottom: number): Piece {
  // The heights are edges, not a centre and a size: 352 and -284 give a height of 636 centred at
  // 34.
  const size = { w: LIST.w, h: top - bottom }
  // The content is held by its lower edge at the bottom of the view, so it gets taller upwards and
  // the newest end stays put. The view's own w comes after the spread and wins over it, making the
  // mask 10 wider on each side than the rows.
  return (
    <node name={name} x={LIST.x} y={(top + bottom) / 2} {...size} scroll use={LineList}>
      <node name="view" {...size} w={LIST.w + 20} mask>
        <node name="content" {...size} ay={0} y={-size.h / 2}>
          <node name="item" w={LIST.w} h={122} ay={1} active={false} use={ChatItem}>
            {words('left', -1)}
            {words('right', 1)}
            <node name="sys">
              <sprite name="bg" {...ground('dk_liaotian_xitong')} ay={1} y={-10} w={460} h={40} />
              <Rich
                name="richtext"
                color={gold.light}
                size={sizes.small}
                lineHeight={24}
                align="center"
                ay={1}
                y={-16}
                w={436}
              />
            </node>
          </node>
        </node>
      </node>
    </node>
  )
}

/**
 * Contacts and conversation take up the same column, each with its own tab above. The node names
 * form paths such as private/list1/view/content/item/btn, by which a sample finds the contact's
 * button, so renaming one breaks that lookup.
 */
const privatePanel = (
  <node name="private" active={false}>
    <Cells name="list1" {...LIST} h={636} y={-32}>
      <Row w={LIST.w} h={100} use={PrivateItem}>
        <Avatar x={-186} scale={0.86} />
        <Text name="lb2" size={sizes.large} ax={0} x={-128} w={226} h={60} align="left" fit="shrink" />
        <Btn name="btn" text="私聊" size={sizes.body} x={170} w={112} h={50} />
        {count({ x: 216, y: 24 })}
      </Row>
    </Cells>
    <Small name="wu" on="ink" text="点击道友的头像，即可与他私聊" x={LIST.x} y={40} active={false} />
    {lines('list2', 290, -284)}
    <Tab name="tab1" text="联系人" chosen x={-450} y={324} />
    <Tab name="tab2" text="" x={-266} y={324} w={220} active={false}>
      <Knob name="close" src="ui/chat#btn_liaotian_jieshu" x={118} />
    </Tab>
  </node>
)

/**
 * Sibling order matters here. The captions are mapped in a second pass so that the selection mark,
 * placed between the two passes, lies over the buttons but under the words. The face panel comes
 * after the lists and the input row, so that it opens on top of them.
 */
export default (
  <node use={chat}>
    <Backdrop name="bg" w={4000} opacity={110} />
    <sprite name="panel" {...ground('dk_liaotian_di')} x={-274} w={516} h={DESIGN_HEIGHT} blocks />
    <node name="cebian" x={-586}>
      {/* goes on to the left as far as a notch may push the channels in */}
      <sprite {...ground('dk_liaotian_cebian')} ax={1} x={54} w={108 + NOTCH} h={DESIGN_HEIGHT} blocks />
      {CHANNELS.map((_, index) => (
        <Knob name={`btn${index + 1}`} src="ui/chat#btn_liaotian_pindao" y={channelY(index)} />
      ))}
      <sprite name="jian" src="ui/chat#img_liaotian_xuanzhong" x={10} />
      {CHANNELS.map((caption, index) => (
        <Text
          name={`lb${index + 1}`}
          on="ink"
          text={caption}
          size={sizes.large}
          bold
          outline={cinnabar.deep}
          outlineWidth={4}
          y={channelY(index)}
        />
      ))}
      {count({ x: 30, y: channelY(0) + 28 })}
    </node>
    {lines('UIScrollView', 352, -284)}
    {privatePanel}
    <sprite name="news" src="ui/chat#dk_liaotian_xinxiaoxi" x={LIST.x} y={-256} button active={false}>
      <Small name="lb" color={text.onInk} />
    </sprite>
    <node name="shurukuang" y={INPUT_Y}>
      <sprite {...ground('dk_liaotian_shuru')} x={LIST.x} w={512} h={76} y={-2} />
      {field({ x: -362, w: 308, h: 50, placeholder: '点击输入' })}
      <Knob name="face" src="ui/main#an_zhucheng_biaoqing" x={-176} />
      <Btn name="btn" text="发送" x={-88} w={112} h={52} />
    </node>
    <FacePanel x={LIST.x} y={-212} />
    <Knob src="ui/chat#btn_liaotian_guanbi" x={6} />
  </node>
)
