/*
 * Lays out the panels right of the hero list: team bonuses, enemy, boss tags, the notes of the
 * modes and the notice about creatures. The pieces hold places and starting states, while
 * conditions.ts and enemies.ts find many of the nodes by name and fill them. A renamed node
 * therefore has to be renamed there too, and also in fight.ts, which moves several of these panels
 * off the screen.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Backdrop, Rich, Slate, Small, Text } from '#kit'
import { art } from '../pieces.tsx'

/**
 * Counted from 1 and laid out from right to left: the icons of 1, 2 and 3 stand at x 130, 42 and
 * -46.
 */
const SLOTS = [1, 2, 3]
/** Where the panels right of the hero list begin. */
const LEFT = -148

export function TeamBonusPanel(): Piece {
  // The panel is placed by its middle, so LEFT + 176, half its width, puts its left edge on LEFT.
  // The buffs column and lab_3 share the same y, so the hint and the bonus lines are not meant to
  // show together; both lines start hidden.
  return (
    <sprite
      name="btn_team_buffer"
      src={art('dk_buzhen_mianban')}
      mode="sliced"
      x={LEFT + 176}
      y={290}
      w={352}
      h={124}
      button={{ zoom: 0.98 }}
    >
      <spine name="uiEft_buzhenjh" src="effect/uiEft_buzhenjh" x={-136} y={26} />
      {SLOTS.map(n => [
        <sprite name={`r${n}`} x={200 - 88 * n + 18} y={40} scale={0.66} />,
        <sprite name={`s${n}`} x={200 - 88 * n + 18} y={13} scale={0.9} />,
      ])}
      <node name="buffs" y={-31} w={324} layout={{ kind: 'column', across: 'start', resize: true }}>
        <Rich on="ink" name="rt_1" size={sizes.small} lineHeight={24} active={false} />
        <Rich on="ink" name="rt_2" size={sizes.small} lineHeight={24} active={false} />
      </node>
      <Small on="ink" name="lab_3" text="尚未激活阵容加成，点击查看" y={-31} />
    </sprite>
  )
}

export function EnemyPanel(): Piece {
  // The content row is anchored at its left edge, so it stays at x 232 when refreshEnemyInfo
  // scales it, and resize lets its width follow the heads. At its widest of 384 it ends at 616,
  // which leaves 16 to the edge of the ground at 632, the same as on the left.
  return (
    <node name="enemyinfo">
      <sprite src={art('dk_buzhen_difang')} mode="sliced" x={424} y={290} w={416} h={124} />
      <label
        name="title"
        size={sizes.body}
        bold
        color={text.titleOnInk}
        ax={0}
        x={232}
        y={331}
        w={230}
        h={28}
        align="left"
        fit="shrink"
      />
      <Small on="ink" text="敌方战力" ax={0} x={470} y={331} />
      <Text on="ink" name="lab2" bold color="#ffb4a0" ax={0} x={544} y={331} w={80} h={26} align="left" fit="shrink" />
      <node
        name="content"
        ax={0}
        x={232}
        y={276}
        h={90}
        layout={{ kind: 'row', gap: 8, across: 'center', resize: true }}
      />
    </node>
  )
}

export function BossTags(): Piece {
  // The digit that ends each name is read by on_tag_tap as the index of the description, so it
  // must match the position in the row. The four tags are fixed, and updateBossGuideView hides
  // those without a name.
  return (
    <node name="bossGuide" x={424} y={206}>
      <node name="tags" ax={0} x={-208} layout={{ kind: 'row', gap: 6, across: 'center', resize: true }}>
        {[0, 1, 2, 3].map(n => (
          <sprite name={`tag${n}`} src={art('dk_buzhen_jingyong')} mode="sliced" w={84} h={32} button>
            <Small on="ink" name="nameLbl" color={text.onInk} w={76} h={28} fit="shrink" />
          </sprite>
        ))}
      </node>
    </node>
  )
}

/** No opening has more than one of these. */
export function ModeNotes(): Piece[] {
  // The first two notes start at the same point and would cover each other. attGroup has its
  // origin at -30 instead, and its anchor of 118 / 352 brings the left edge back to LEFT, since
  // -30 - 118 = -148. Its children must be just the text lines, because initAttGroup matches them
  // to the descriptions by index.
  return [
    <sprite
      name="jobs"
      src={art('dk_buzhen_jingyong')}
      mode="sliced"
      ax={0}
      x={LEFT}
      y={202}
      w={352}
      h={40}
      active={false}
    >
      <label name="lb" size={18} color={text.onInk} x={176} w={332} h={36} fit="shrink" />
    </sprite>,
    <sprite name="maxworld" src={art('dk_buzhen_mianban')} mode="sliced" ax={0} x={LEFT} y={202} w={360} h={40}>
      <label name="lb_1" size={18} bold color={text.titleOnInk} ax={0} x={16} />
      <Rich on="ink" name="richtext" size={18} ax={0} x={104} />
      <sprite name="btn_bzjc" x={150} w={34} h={34} button />
    </sprite>,
    <sprite
      name="attGroup"
      src={art('dk_buzhen_mianban')}
      mode="sliced"
      x={-30}
      y={178}
      ax={(-30 - LEFT) / 352}
      w={352}
      h={88}
    >
      {[0, 1, 2].map(n => (
        <Rich on="ink" name={`attLbl${n}`} size={sizes.small} ax={0} x={-104} y={26 - 26 * n} />
      ))}
    </sprite>,
  ]
}

export function CreatureBanNote(): Piece {
  // The backdrop comes first so that the slate is drawn over it. The wording names the kinds of
  // battle in which creatures do take part, so it has to change along with those rules.
  return (
    <node name="disableTip" active={false}>
      <Backdrop opacity={120} />
      <Slate w={460} h={130} x={110} y={-160} blocks={false}>
        <Text on="ink" text="本场战斗灵兽不会出战" bold color={text.titleOnInk} y={36} />
        <Small
          on="ink"
          text="灵兽只在主线、历练、首领与据点等对抗妖兽的战斗中随队出战。"
          w={410}
          fit="wrap"
          align="left"
          y={-14}
        />
      </Slate>
    </node>
  )
}
