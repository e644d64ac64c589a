/*
 * Lays out the wish sheet, with two wish cards, their rules and the save buttons in a column
 * around SLOTS_X, and the lists to choose from beside them. The two tabs go with teamSv and
 * heroSv, whose cells have classes of their own.
 */
import { sizes } from '#art/style.ts'
import { Btn, Line, RedDot, Rich, Small } from '#kit'
import { SummonHeroItem } from '#modules/summon/SummonHeroItem.ts'
import { SummonTeamItem } from '#modules/summon/SummonTeamItem.ts'
import { SummonWish } from '#modules/summon/SummonWish.ts'
import {
  RaceButtons,
  SLOTS_X,
  TeamCell,
  WishCard,
  WishCell,
  WishList,
  WishSheet,
  WishTabBar,
} from '#modules/summon/wish/pieces.tsx'

/**
 * The percentages are fixed text and are not read from any table, so a change of the odds must be
 * made here too.
 */
const SHARES =
  '求得同品质的英雄时，主心愿的概率为<color=#c03a2b>40%</color>，副心愿的概率为<color=#c03a2b>30%</color>。'

/**
 * btnConfirm and btnGray lie on the same spot with the same text; the grey one takes no taps, so
 * one of them must be hidden at a time.
 */
export default (
  <WishSheet use={SummonWish} title="求仙心愿">
    <WishCard slot={1} x={SLOTS_X - 88} y={122} />
    <WishCard slot={2} x={SLOTS_X + 88} y={122} />
    <Small text="点击右侧卡牌添加心愿，长按查看详情" x={SLOTS_X} y={-4} />
    <Line w={370} x={SLOTS_X} y={-36} />
    <Rich text={SHARES} w={350} align="left" x={SLOTS_X} y={-90} />
    <Rich text="已达成的心愿于次日05:00重新生效。" w={350} align="left" x={SLOTS_X} y={-148} />
    <Btn name="pulic_btn_zi" text="取消" tone="zi" x={SLOTS_X - 94} y={-250} />
    <Btn name="btnConfirm" text="保存" x={SLOTS_X + 94} y={-250} />
    <Btn name="btnGray" text="保存" tone="grey" button={false} x={SLOTS_X + 94} y={-250} />

    <WishTabBar count={2} />
    <Btn name="btnRecommend" text="阵容详解" tone="blue" size={sizes.body} w={130} h={44} x={458} y={228}>
      <RedDot of={[130, 44]} />
    </Btn>
    <WishList name="teamSv">
      <TeamCell use={SummonTeamItem} />
    </WishList>
    <WishList name="heroSv" grid>
      <WishCell use={SummonHeroItem} />
    </WishList>
    {RaceButtons()}
  </WishSheet>
)
