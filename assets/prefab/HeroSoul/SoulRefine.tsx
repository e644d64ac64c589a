/*
 * Fills page 2 of the shared soul window with the refining action and its refusal text.
 */
import { SoulRefine } from '#modules/HeroSoul/SoulRefine.ts'
import { Page, PaidAction } from '#modules/HeroSoul/windowPieces.tsx'

export default (
  <Page use={SoulRefine} title="神魂洗练" page={2} effects="refineEff">
    {PaidAction({ about: '洗练神魂副属性的类型和强化次数', button: '洗练', refusal: '当前神魂不足4条副属性无法洗练' })}
  </Page>
)
