/*
 * Fills page 3 of the shared soul window with the backtrace action: its description, button and
 * refusal text.
 */
import { SoulBacktrace } from '#modules/HeroSoul/SoulBacktrace.ts'
import { Page, PaidAction } from '#modules/HeroSoul/windowPieces.tsx'

export default (
  <Page use={SoulBacktrace} title="神魂回溯" page={3} effects="xilian_changzhu">
    {PaidAction({
      about: '回溯神魂强化等级、副属性的强化次数',
      button: '回溯',
      refusal: '无法对神魂初始副属性不足4条， 强化等级小于3级的神魂进行回溯',
    })}
  </Page>
)
