/*
 * Builds the activity screen from five pages and a menu on the left. Each page is a constant bound
 * to its own class, and the export joins them under StoreActivity. Only the task page starts
 * active, so the others wait until the menu turns to them. Rows, goods and rank entries are
 * written once as templates inside their lists.
 */
import { sizes, text } from '#art/style.ts'
import {
  Btn,
  Cells,
  claimButtons,
  FILL,
  List,
  Num,
  ON_BUTTON,
  OwnRank,
  PageTitle,
  Paper,
  Plate,
  Podium,
  PriceNum,
  Progress,
  Purse,
  RANK_ROW,
  RankRow,
  RedDot,
  Rewards,
  Rich,
  Row,
  Small,
  Text,
} from '#kit'
import { StoreActivity } from '#modules/StoreActivity/StoreActivity.ts'
import { StoreActivityPreview } from '#modules/StoreActivity/StoreActivityPreview.ts'
import { StoreActivityRank } from '#modules/StoreActivity/StoreActivityRank.ts'
import { StoreActivityRankItem } from '#modules/StoreActivity/StoreActivityRankItem.ts'
import { StoreActivityRedeem } from '#modules/StoreActivity/StoreActivityRedeem.ts'
import { StoreActivityShop } from '#modules/StoreActivity/StoreActivityShop.ts'
import { StoreActivityShopItem } from '#modules/StoreActivity/StoreActivityShopItem.ts'
import { StoreActivityTask } from '#modules/StoreActivity/StoreActivityTask.ts'
import { StoreActivityTaskItem } from '#modules/StoreActivity/StoreActivityTaskItem.ts'
import { Ware } from '#modules/shop/pieces.tsx'

/**
 * Puts the atlas before a frame: art('dk_jbfs_suo') gives 'ui/StoreActivity#dk_jbfs_suo'.
 */
const art = (frame: string) => `ui/StoreActivity#${frame}`
/** What the menu leaves of the screen. */
const BODY_X = 116
/**
 * Centre of the task panel. The final reward and its buttons stand outside the panel node, so they
 * are placed from this value to move along with it.
 */
const PANEL_X = 352

/**
 * Size of a menu entry; its art, the list's width and the red dot are all measured from it.
 */
const MENU_TAB = { w: 190, h: 64 }
/**
 * Captions follow the order of the pages, and item1 to item5 are the names the samples touch, so a
 * new entry in the middle would shift those after it. Only the first entry gets a red dot.
 */
const menu = (
  <node name="menuGroup" x={-494}>
    <sprite src="ui/public#dk_hall_menu" mode="sliced" ax={1} x={78} w={520} h={760} />
    <List x={-30} y={-30} w={MENU_TAB.w + 16} h={630} gap={6}>
      {['盛会', '奖励兑换', '奇珍商店', '积分排行', '盛会预告'].map((caption, index) => (
        <node name={`item${index + 1}`} {...MENU_TAB} button={{ zoom: 0.97 }}>
          <sprite src="ui/public#dk_common_cebian" mode="sliced" w={MENU_TAB.w} h={56} opacity={150} />
          <sprite name="selected" src="ui/public#dk_common_cebian1" mode="sliced" w={MENU_TAB.w} h={60} />
          <sprite name="dianImg" src="ui/public#img_common_dian2" x={-72} scale={0.7} />
          <label name="nameLbl" text={caption} size={sizes.large} bold x={10} w={136} h={40} fit="shrink" />
          {index === 0 && <RedDot of={[MENU_TAB.w - 8, MENU_TAB.h - 16]} />}
        </node>
      ))}
    </List>
  </node>
)

/**
 * Row template for the task list. The unfinished, get and cmp states are made by one call with one
 * position, so they replace each other at the right end of the row.
 */
const wheelTask = (
  <Row w={540} h={112} use={StoreActivityTaskItem}>
    <Rich name="lb_1" ax={0} x={-252} y={34} />
    <Rewards name="reward" ax={0} x={-252} y={-16} scale={0.72} />
    <Progress w={140} h={16} x={48} y={-8} />
    <Small name="lb_2" x={48} y={-30} />
    {claimButtons({ names: ['unfinished', 'get', 'cmp'], go: '未完成', goTone: 'grey', x: 202, y: -14, w: 112, h: 48 })}
  </Row>
)

/**
 * Two nodes here are called reward: one inside each task row, and one directly under the page for
 * the round's final prize, so a lookup needs the full path. At y -212 the waiting words, the claim
 * button and the finished mark lie over one another as three states of that prize; the latter two
 * start inactive. The dot on the claim button is active from the start, so it appears together
 * with the button.
 */
const task = (
  <node name="task" use={StoreActivityTask}>
    <sprite name="bg" src="imgs/dk_bfs_soushen" blocks />
    <sprite name="dk_jbfs_biaoti" src={art('dk_jbfs_shoushen')} x={-150} y={268} />
    <sprite name="dk_common_xiaoheidi" src={art('dk_jbfs_xiaoheidi')} mode="sliced" w={320} h={34} x={-150} y={212} />
    <Text name="lb_time" on="ink" x={-150} y={212} />
    <Btn name="btn_yijiwabao_renwu" text="盛会任务" tone="blue" x={-240} y={-300}>
      <RedDot of={[168, 58]} />
    </Btn>
    <Btn name="btn_yijiwabao_libao" text="盛会礼包" tone="blue" x={-60} y={-300}>
      <RedDot of={[168, 58]} />
    </Btn>
    <Paper name="panel" w={570} h={566} x={PANEL_X} y={12}>
      <Text text="当前轮次：" bold ax={0} x={-262} y={258} />
      <Text name="lb_progress" bold color={text.titleOnPaper} ax={0} x={-162} y={258} />
      <Cells name="scrollview" w={548} h={364} y={54} gap={8}>
        {wheelTask}
      </Cells>
      <Plate w={548} h={2} y={-140} />
      <Text text="本轮大奖" bold color={text.titleOnPaper} ax={0} x={-262} y={-160} />
    </Paper>
    <Rewards name="reward" ax={0} x={PANEL_X - 262} y={-212} scale={0.9} />
    <Text name="unfinished" text="领完本轮任务后可领" color={text.softOnPaper} x={PANEL_X + 166} y={-212} />
    <Btn name="pulic_btn_yellow" text="领取大奖" x={PANEL_X + 180} y={-212} active={false}>
      <RedDot of={[168, 58]} active />
    </Btn>
    <sprite name="finish" src="ui/public#bq_common_yilingqu" x={PANEL_X + 180} y={-212} active={false} />
    <Btn name="btn_go" text="前往求仙" tone="blue" label="CTKaiTiSJ" x={526} y={-312} w={200} />
  </node>
)

/**
 * With a step of 204 between tiers, a width of 196 leaves a gap of 8.
 */
const TIER = { w: 196, h: 520 }
/**
 * Position in this list picks the art as well as the place, and the text serves as both node name
 * and caption.
 */
const TIERS = ['第一档', '第二档', '第三档', '第四档', '第五档']
/**
 * Draws one tier, centred on the third: index 0 stands at 204 * -2 = -408 and index 4 at 408.
 * Three empty slots of 90 with two gaps of 16 take 302 of the 320 high column; the sample finds an
 * ItemView inside them. The locked cover comes last and has the tier's full size, so it lies over
 * the items and the button.
 */
const tier = (name: string, index: number) => (
  <sprite name={name} src={art(`dk_jbfs_dang${index + 1}`)} {...TIER} x={204 * (index - 2)}>
    <Text on="ink" text={name} size={sizes.large} bold y={232} />
    <node name="itemContent" h={320} y={34} layout={{ kind: 'column', gap: 16, across: 'center', align: 'center' }}>
      {[1, 2, 3].map(() => (
        <node w={90} h={90} />
      ))}
    </node>
    <Btn name="pulic_btn_red" tone="red" w={160} h={52} y={-214} layout={ON_BUTTON}>
      <sprite name="icon" />
      <PriceNum name="label" />
    </Btn>
    <sprite name="dk_common_bqkh" src={art('dk_common_bqkh')} y={-212} active={false} />
    <node name="mask" active={false}>
      <sprite src={art('dk_jbfs_suo')} {...TIER} />
      <sprite src="ui/public#dk_common_suo1" y={-166} />
      <Text on="ink" text="兑换奖励后可解锁下一档次" size={sizes.small} w={140} fit="wrap" y={-207} />
    </node>
  </sprite>
)

/**
 * The page is shifted right by BODY_X to clear the menu, so its background is moved back by the
 * same amount and stays centred on the screen. Its inner node named shop holds the tiers and is
 * not the shop page.
 */
const redeem = (
  <node name="redeem" x={BODY_X} active={false} use={StoreActivityRedeem}>
    <sprite src="imgs/bg_store_redeem" x={-BODY_X} blocks />
    <Purse x={512} />
    <node name="shop" y={-20}>
      {TIERS.map(tier)}
    </node>
    <Small on="ink" text="每一档兑换任意一件后，开启下一档" y={-318} />
  </node>
)

/**
 * Four goods and three gaps of 14 take 4 * 236 + 42 = 986 of the grid's 1010, so a fifth doesn't
 * fit in a row.
 */
const WARE = { w: 236, h: 246 }
/**
 * Each cell has its own class and a price button. The sold-out words in the mask stand at y -88,
 * the button's own place, so they read as a replacement for the price.
 */
const shop = (
  <node name="shop" x={BODY_X} active={false} use={StoreActivityShop}>
    <sprite src="imgs/bg_store_shop" x={-BODY_X} blocks />
    <Purse x={512} />
    <Cells grid name="ScrollView" w={1010} h={620} y={-32} gap={14}>
      <Ware {...WARE} use={StoreActivityShopItem}>
        <Small name="lb_2" y={-44} />
        <Btn name="price" tone="red" w={176} h={50} y={-88} layout={ON_BUTTON}>
          <sprite name="icon" />
          <PriceNum name="num" />
        </Btn>
        <node name="mask" active={false}>
          <sprite src="ui/Shop#img_shangdian_shouqing" y={14} angle={12} />
          <Text text="已售罄" color={text.softOnPaper} y={-88} />
        </node>
      </Ware>
    </Cells>
  </node>
)

/**
 * Shared by the heading, the rows and the player's own line, so the points stay in one column.
 */
const POINTS_X = 300
/**
 * The player's own line stands outside the scrolling cells and stays in view wherever the list is
 * moved. The cells reach down to -111 - 157 = -268, and the own line is centred lower, at -310.
 */
const rank = (
  <node name="rank" x={BODY_X} active={false} use={StoreActivityRank}>
    <sprite src="imgs/bg_ranking" x={-BODY_X} blocks />
    <Podium y={222} />
    <Btn name="btnReward" text="排行奖励" tone="blue" x={430} y={300} w={150} h={52} />
    <Paper w={RANK_ROW.w + 20} h={440} y={-134} />
    <Small text="排名" bold x={-450} y={64} />
    <Small text="玩家" bold x={-290} y={64} />
    <Small text="积分" bold x={POINTS_X} y={64} />
    <Cells w={RANK_ROW.w} h={314} y={-111} gap={4}>
      <RankRow number="rankLbl" ay={0.5} use={StoreActivityRankItem}>
        <node name="points" x={POINTS_X}>
          <Text name="lb_1" bold color={text.titleOnPaper} />
        </node>
      </RankRow>
    </Cells>
    <OwnRank y={-310}>
      <node name="points" x={POINTS_X}>
        <Text name="lblValue" bold color={text.titleOnPaper} />
      </node>
    </OwnRank>
  </node>
)

/**
 * One announcement serves as the pattern for the column. Three of them with two gaps of 14 need 3
 * * 194 + 28 = 610 of its 620 height, so a fourth would run over.
 */
const preview = (
  <node name="preview" x={BODY_X} active={false} use={StoreActivityPreview}>
    <sprite src="imgs/bg_store_shop" x={-BODY_X} blocks />
    <node name="content" y={-30} layout={{ kind: 'column', gap: 14, across: 'center', align: 'center' }} h={620}>
      <node w={1000} h={194}>
        <sprite name="bg" src="imgs/dk_jbfs_huodong01" />
        <sprite name="dk_common_cbq" src={art('dk_common_cbq')} x={-456} y={72} />
        <Text name="lb_3" on="ink" size={sizes.large} bold ax={0} x={-440} y={28} />
        <Text name="lb_1" on="ink" ax={0} x={-440} y={-14} />
        <Num name="lb_2" size={sizes.body} color={text.goodOnInk} ax={0} x={-440} y={-50} />
      </node>
    </node>
  </node>
)

/**
 * The menu and the title come after the pages, so a page's full background, moved back under the
 * menu, doesn't hide them. Keep new pages before the menu.
 */
export default (
  <node widget={FILL} use={StoreActivity}>
    {task}
    {redeem}
    {shop}
    {rank}
    {preview}
    {menu}
    <PageTitle text="奇珍阁" />
  </node>
)
