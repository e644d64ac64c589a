/*
 * Lays out the friend page: four tabs on the left and four bodies on the right, for friends,
 * recommendations, applications and the black list. Their rows come from playerRow, which draws
 * the player and takes the actions that differ. The bodies share one place, so a single one is
 * active at the start. Knobs without a name are found by their frame, as the sample does with
 * btn_gonghui_shousuo, so changing such a picture also changes the path.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import {
  Avatar,
  Backdrop,
  Btn,
  Cells,
  Close,
  Empty,
  Knob,
  List,
  NameTag,
  Panel,
  RedDot,
  Row,
  Small,
  Tab,
  Text,
} from '#kit'
import { FriendApplyItem } from '#modules/friend/FriendApplyItem.ts'
import { FriendhRecommendItem } from '#modules/friend/FriendhRecommendItem.ts'
import { FriendListItem } from '#modules/friend/FriendListItem.ts'
import { FriendMgr } from '#modules/friend/FriendMgr.ts'
import { FriendSearchItem } from '#modules/friend/FriendSearchItem.ts'

/**
 * Used for the panel and for the close button, which is placed by it; the two have to agree.
 */
const SIZE = [1000, 640] as const
const PAGE_X = 84
/**
 * Spans y from -228 to 256, which leaves the foot at -270 free for counts and buttons.
 */
const LIST = { w: 780, h: 484, y: 14 } as const
/**
 * Ends at the same -228 as LIST but begins at 198, below the search field, whose lower edge is at
 * 209.
 */
const BELOW_SEARCH = { w: 780, h: 426, y: -15 } as const
const FOOT_Y = -270
/**
 * Carries the x of the right-hand column too. A row with two buttons overrides it for the left
 * one.
 */
const ACTION = { w: 116, h: 50, size: sizes.body, x: 310 } as const
/**
 * The order decides the names: the first becomes cebian1 and the fourth cebian4.
 */
const TABS = ['好友列表', '好友推荐', '好友申请', '黑名单']

/** A row with a player's avatar, name and combat power, and what can be done with him on the right. */
const playerRow = (props: NodeProps, ...actions: Piece[]) => (
  <Row w={LIST.w} h={104} {...props}>
    <Avatar x={-328} scale={0.92} />
    <NameTag ax={0} x={-264} y={19} maxWidth={360} color={text.onPaper} />
    <Small text="战力" ax={0} x={-262} y={-22} />
    <Text name="fightLbl" bold color={text.titleOnPaper} ax={0} x={-218} y={-22} />
    {actions}
  </Row>
)

/**
 * Stands at the same x as the action button, so a row shows either the button or this mark.
 */
const state = (name: string, words: string) => (
  <sprite name={name} src="ui/friend#dk_friend_zhuangtai" x={ACTION.x}>
    <Text name="lab" on="ink" text={words} />
  </sprite>
)

/**
 * The red dot gets the button's width of 180 again and has to be changed along with it.
 */
const mainButton = (words: string) => (
  <Btn text={words} x={300} y={FOOT_Y} w={180}>
    <RedDot of={[180, 58]} />
  </Btn>
)

/**
 * The one body that starts active, matching the first tab, which is marked as chosen.
 */
const friends = (
  <node name="haoyou" x={PAGE_X}>
    <Cells {...LIST}>
      {playerRow(
        { use: FriendListItem },
        <Text name="status" ax={1} x={232} />,
        <Knob src="ui/friend#an_friend_zhensong" x={ACTION.x} />,
      )}
    </Cells>
    <Empty name="wu" text="哎呀，还没好友呢~" y={30} />
    <node name="youqingdian" x={-370} y={FOOT_Y}>
      <sprite src="icon/Item_30" w={44} h={44} />
      <Text name="num" bold ax={0} x={28} />
    </node>
    <Text name="lab2" ax={1} x={190} y={FOOT_Y} />
    {mainButton('领取并回赠')}
  </node>
)

/**
 * Two lists lie in the same place: recommendScv for suggestions, active at first, and an inactive
 * one for search results. Their rows use different classes. The knob beside the input starts
 * hidden as well.
 */
const recommended = (
  <node name="tuijian" x={PAGE_X} active={false}>
    <sprite src="ui/public#dk_input" mode="sliced" w={720} h={46} x={-30} y={232} />
    <edit
      name="EditBox"
      w={640}
      h={38}
      x={-56}
      y={232}
      size={sizes.body}
      color={text.onPaper}
      placeholder="请输入ID或名称"
      maxLength={20}
    />
    <Knob src="ui/friend#btn_gonghui_shanchu" x={304} y={232} active={false} />
    <Knob src="ui/friend#btn_gonghui_shousuo" x={364} y={232} />
    <Cells name="recommendScv" {...BELOW_SEARCH}>
      {playerRow(
        { use: FriendhRecommendItem },
        <Btn name="btnAdd" text="申请" {...ACTION} />,
        state('imgHas', '已申请'),
      )}
    </Cells>
    <Cells {...BELOW_SEARCH} active={false}>
      {playerRow(
        { use: FriendSearchItem },
        <Btn name="an_friend_shenqin" text="申请" {...ACTION} />,
        state('dk_common_bqk', ''),
      )}
    </Cells>
    <Empty name="wu" text="未搜索到玩家哦!" />
    <Btn tone="green" text="换一批" x={104} y={FOOT_Y} w={180} />
    {mainButton('一键申请')}
  </node>
)

/**
 * The refusing button sets x = 180 after the spread, so it stands left of the other at 310; with a
 * width of 116 the gap is 14.
 */
const applications = (
  <node name="shenqing" x={PAGE_X} active={false}>
    <Cells {...LIST}>
      {playerRow(
        { use: FriendApplyItem },
        <Btn name="an_friend_jujue" tone="zi" text="拒绝" {...ACTION} x={180} />,
        <Btn name="an_friend_tongyi" tone="green" text="同意" {...ACTION} />,
      )}
    </Cells>
    <Empty name="wu" text="暂时还没有好友申请哦!" y={30} />
    {mainButton('一键同意')}
  </node>
)

/**
 * This body has no foot buttons, so its list is 550 high: it keeps the upper edge of 256 and runs
 * down to -294. The row is an inactive pattern without a class of its own.
 */
const blackList = (
  <node name="heimingdan" x={PAGE_X} active={false}>
    <List w={LIST.w} h={550} y={-19}>
      {playerRow({ active: false }, <Btn name="an_friend_qinchu" tone="blue" text="移除" {...ACTION} />)}
    </List>
    <Empty name="wu" text="这里什么都没有哦!" y={30} />
  </node>
)

/**
 * Tabs run downwards by 68, at y = 227, 159, 91 and 23. lab1 and lab2 at the foot share one
 * position, and lab2 starts hidden so they don't overlap. The friends body has a lab2 too, so the
 * path matters.
 */
export default (
  <node use={FriendMgr}>
    <Backdrop />
    <Panel title="好友" w={SIZE[0]} h={SIZE[1]} />
    <node name="cebian" x={-400}>
      {TABS.map((words, index) => (
        <Tab name={`cebian${index + 1}`} text={words} chosen={index === 0} w={150} h={58} y={227 - 68 * index}>
          <RedDot of={[150, 58]} />
        </Tab>
      ))}
    </node>
    {friends}
    {recommended}
    {applications}
    {blackList}
    <Btn
      name="btnService"
      tone="blue"
      text="专属客服"
      x={-400}
      y={-200}
      w={150}
      h={50}
      size={sizes.body}
      active={false}
    />
    <Text name="lab1" x={-400} y={FOOT_Y} />
    <Text name="lab2" x={-400} y={FOOT_Y} active={false} />
    <Close of={SIZE} />
  </node>
)
