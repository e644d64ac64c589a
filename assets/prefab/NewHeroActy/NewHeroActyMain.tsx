/*
 * Lays out the event's main page: the hero and the title art on the left, six flags on the right
 * that lead to its parts, and the time left below. The flags come from one helper, so they differ
 * in name, sign, words, place and badge alone. NewHeroActvMain drives the page.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { FILL, Num, PageTitle, Plate, RedDot } from '#kit'
import { NewHeroActvMain } from '#modules/NewHeroActy/NewHeroActvMain.ts'
import { Stage } from '#modules/summon/pieces.tsx'

const FLAG = { w: 150, h: 210 }

/** A page of the event: its sign and its name on one of the hero's flags. */
function flag(name: string, sign: string, words: string, x: number, y: number, hasBadge = true): Piece {
  // The red dot is given a box 12 shorter than the flag, 150 by 198, which lowers it from the
  // flag's top. With hasBadge false no dot is made, as for btnDraw, so code must not expect one
  // there.
  return (
    <sprite name={name} src="ui/newHeroActy#dk_qizhi" {...FLAG} x={x} y={y} button={{ zoom: 0.96 }}>
      <sprite src={`ui/newHeroActy#btn_${sign}`} y={28} />
      <Num text={words} size={sizes.large} color={text.titleOnInk} y={-44} />
      {hasBadge && <RedDot of={[FLAG.w, FLAG.h - 12]} />}
    </sprite>
  )
}

/**
 * The flags stand 166 apart across and 240 down, which leaves gaps of 16 and 30 between flags of
 * 150 by 210. The time caption ends at -30, where its value begins, so the value can grow without
 * moving the caption.
 */
export default (
  <node use={NewHeroActvMain} widget={FILL}>
    <Stage src="newhero_hub" />
    <sprite name="roleImg" x={-150} y={-20} />
    <sprite name="descImg" src="ui/newHeroActy#wz_bingzhu" x={-520} y={20} />
    <Plate name="timeGroup" w={340} h={42} x={-470} y={-300}>
      <Num text="活动时间：" size={sizes.body} ax={1} x={-30} />
      <Num name="timeLbl" size={sizes.body} color={text.titleOnInk} ax={0} x={-30} />
    </Plate>
    {flag('btnDraw', 'soushen', '搜神台', 212, 120, false)}
    {flag('btnSignin', 'qiandao', '七日签到', 378, 120)}
    {flag('btnLiBao', 'libao', '限时礼包', 544, 120)}
    {flag('btnShop', 'baoku', '兵主宝库', 212, -120)}
    {flag('btnShiLian', 'shilian', '兵主试炼', 378, -120)}
    {flag('btnHaoLi', 'haoli', '升星好礼', 544, -120)}
    <PageTitle text="混世兵主" />
  </node>
)
