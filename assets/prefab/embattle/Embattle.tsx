/*
 * Builds the line-up window: three hero slots side by side, a column of three locks to their
 * right, and two overlays that start hidden, one for naming a captain and one for choosing a
 * monument. Controller code finds the parts by node name, so the numbered names matter as much as
 * the places. The captain overlay stands before the heroes among its siblings, which keeps the
 * heroes above its backdrop and within reach of a tap.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, Knob, List, Num, PageTitle, Panel, Plate, Rich, Title } from '#kit'
import { Embattle } from '#modules/embattle/Embattle.ts'
import { art } from '#modules/embattle/pieces.tsx'
import { HeroItemCard } from '#modules/item/heroItemPiece.tsx'

/**
 * Counts from 1 because the numbers become part of node names, such as hero1 and bz_btn_suoding1.
 */
const SLOTS = [1, 2, 3]
/**
 * Gives -320, -80 and 160 for slots 1 to 3. Frames and hero cards both use it, so they stay lined
 * up; the monument knob and the captain button repeat -320 and 160 by hand and must be moved along
 * with it.
 */
const slotX = (n: number) => 240 * n - 560
/**
 * Shared by the panel and its close button, so that the button follows when the panel is resized.
 */
const PANEL = [720, 440] as const

export default (
  <node use={Embattle}>
    <sprite src="imgs/buzhen" blocks />
    <PageTitle name="topleft" text="布阵" back="back" />
    <Plate w={340} h={50} x={-290} y={230}>
      <Num text="战力" size={sizes.large} color={text.titleOnInk} x={-68} />
    </Plate>
    <node name="fight" />
    {SLOTS.map(n => (
      <sprite
        name={`bz_btn_tianjiashenshi${n}`}
        src={art('dk_buzhen_mianban')}
        mode="sliced"
        w={190}
        h={350}
        x={slotX(n)}
        button
      >
        <sprite src="ui/public#icon_common_jia" scale={1.5} />
      </sprite>
    ))}
    {SLOTS.map(n => (
      <sprite name={`bz_btn_suoding${n}`} src="ui/public#dk_slot" x={380} y={240 - 120 * n} opacity={170}>
        <sprite src="ui/public#img_common_suo" />
      </sprite>
    ))}
    <Knob name="btn_yb_add" src={art('dk_buzhen_yuan')} x={-320} y={-266}>
      <sprite src="ui/public#icon_common_jia" />
      <Num text="丰碑" y={-52} />
    </Knob>
    <sprite name="icon" w={72} h={72} x={-320} y={-266} />
    <Btn name="set" text="设置队长" tone="blue" x={160} y={-270} />
    <Btn name="start" text="开始" x={380} y={-270} />
    <node name="setting" active={false}>
      <Backdrop name="blackBg" />
      <Title on="ink" text="点击英雄任命为队长，点击空白处返回" y={-214} x={-80} size={sizes.large} />
    </node>
    <node name="heros">
      {SLOTS.map(n => (
        <HeroItemCard name={`hero${n}`} x={slotX(n)} />
      ))}
    </node>
    <sprite name="tag" src={art('icon_buzhen_duizhang')} y={186} />
    <node name="fengbei" active={false}>
      <Backdrop />
      <Panel title="选择丰碑" w={PANEL[0]} h={PANEL[1]} />
      <List name="scrollview" w={660} h={100} y={108} sideways gap={6}>
        {Array.from({ length: 8 }, (_, index) => (
          <sprite name={`monument${index + 1}`} w={76} h={76} button>
            <sprite name="cursor" src="ui/public#dk_common_xuanzhong" mode="sliced" w={80} h={80} />
          </sprite>
        ))}
      </List>
      <sprite name="icon" w={110} h={110} x={-262} y={-28} />
      <Title ax={0} x={-186} y={12} />
      <Rich name="richtext" w={500} ax={0} ay={1} x={-186} y={-14} />
      <Btn name="btn" text="携带" y={-164} />
      <Close of={PANEL} />
    </node>
  </node>
)
