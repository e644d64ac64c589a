/** The pieces that windows share. Each yields plain data and takes what any node takes. */
export { AffixCard } from './affix.tsx'
export {
  BackKnob,
  Btn,
  BtnWord,
  Check,
  Close,
  EdgeTab,
  Knob,
  PageTitle,
  RedDot,
  RuleKnob,
  SideTab,
  Tab,
  TitleBar,
  type Tone,
} from './buttons.tsx'
export { CardText, ItemCard, Separator, SkillCard } from './cards.tsx'
export { Edit, field, List, lengthBar, Progress, Slide } from './controls.tsx'
export { Counter } from './counter.tsx'
export { FacePanel } from './faces.tsx'
export { Backdrop, Band, Empty, FILL, HEAD, Heading, Line, Panel, Paper, Plate, Row, Slate } from './grounds.tsx'
export { Guide } from './guide.tsx'
export { HALL_BODY, HallFrame, SideMenu } from './hall.tsx'
export { Cost, CostSlot, Costs, Currency, ItemCell, ItemSlot, Stars } from './items.tsx'
export { Cells, Ranking } from './list.tsx'
export { OFFER_PAGE, PayFrame, WelfareFrame } from './offerFrames.tsx'
export { PassProgress, PassPurchase, PassTrack } from './passes.tsx'
export { Avatar, NameTag } from './players.tsx'
export { Popup } from './popup.tsx'
export { DiscountBtn, MoneyBtn, ON_BUTTON, PriceTag, Strike } from './prices.tsx'
export { flatCurrency, Purse } from './purse.tsx'
export { Question } from './question.tsx'
export { OwnRank, Podium, RANK_ROW, RankBackdrop, RankGroups, RankRow, RankSheet, TeamStrip } from './ranking.tsx'
export { claimButtons, RewardStrip, Rewards, TierSlot } from './rewards.tsx'
export { Scenery } from './scenery.tsx'
export { TeamCards } from './team.tsx'
export { type Ground, Num, PriceNum, Rich, Small, Text, Title } from './texts.tsx'
