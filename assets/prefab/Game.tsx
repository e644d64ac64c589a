/*
 * Draws the fight screen, 1280 by 720, from health columns, boss parts, a top block and a lower
 * block. `topui` starts at y 700, beyond the upper edge at 360, and `ui` at -280, so both have to
 * be moved into place when a fight begins. The lower block holds two layouts: one strip of cards
 * with its powers, and the inactive `newOperation` for two teams. Card slots run leftwards from
 * their origin, one `CARD_PITCH` apart. The test panel is left out in production mode.
 */
import { CARD_PITCH } from '#common/conveyor/cards.ts'
import { FILL, Num, Plate } from '#kit'
import { Game } from '#src/Game.ts'
import { BossBar, DamageCounter, DuelBossBar, rageBars } from '#src/prefab/hud/boss.tsx'
import { DuelBar, NarrowBars, TeamBars } from '#src/prefab/hud/heroes.tsx'
import { DataPanel, DuelPanel, RankPanel } from '#src/prefab/hud/panels.tsx'
import { Art, type Side } from '#src/prefab/hud/pieces.tsx'
import { Power } from '#src/prefab/hud/powers.tsx'
import { BossWay, KillCount, MatchMarks, Restraint, WaveBar } from '#src/prefab/hud/progress.tsx'
import { testPanel } from '#src/prefab/hud/testPanel.tsx'

// What hugs an edge gets its x for each fight, by the screen's width.

/** The nine slots of a strip whose first one lies at `origin`. */
const slots = (origin: number) =>
  Array.from({ length: 9 }, (_, slot) => <Art frame="dk_zhandou_kacao" x={origin - CARD_PITCH * slot} z={-1} />)

/** A round button whose face changes, and that a feature may still lock. */
const lockable = (name: string, frame: string, y: number) => (
  <node name={name} y={y} w={62} h={62} button>
    <Art name="img" frame={frame} />
    <sprite name="lock" src="ui/public#img_common_suo" x={17} y={-17} scale={0.75} />
  </node>
)

/** Half of the two-team layout: cards that run to the middle, and under them the heroes and the powers. */
const half = (team: 1 | 2, side: Side) => [
  <node name={`content${team}`} x={side * -236} y={-232} scaleX={side * 0.55} scaleY={0.55}>
    {slots(348)}
  </node>,
  <NarrowBars name={`hps${team}`} side={side} first={team * 3 - 2} x={side * -322} y={-308} />,
  <node name={`btns${team}`} y={-312}>
    <Power small x={side * -52} scale={0.66} />
    <Power small pet x={side * -126} scale={0.6} />
  </node>,
]

/**
 * The second half of `newOperation` mirrors the first. The first slot of `content1` lies at about
 * -236 + 0.55 × 348 = -45, and the negative scaleX puts that of `content2` at 45, so both strips
 * begin near the middle. Health bars count from team × 3 - 2, that is from 1 and from 4. `content`
 * follows `slots`, so cards added to it are drawn over the slots.
 */
export default (
  <node w={1280} h={720} widget={FILL} use={Game}>
    <node name="topui" y={700}>
      <DuelBar name="bigHp1" side={1} />
      <DuelBar name="bigHp2" side={-1} />
      <DuelBossBar />
      <Art name="dk_zhandou_time" frame="dk_zhandou_time" />
      <Plate name="dk_zhandou_boci" y={-50} w={140} h={28} active={false} />
      <Num name="lab1" y={-50} active={false} />
      <Restraint />
      <MatchMarks />
      <WaveBar />
      <KillCount />
      {rageBars()}
      <DamageCounter />
      <DataPanel />
      <RankPanel />
      {import.meta.env.MODE !== 'production' && testPanel()}
    </node>
    <TeamBars name="hps" side={1} />
    <TeamBars name="hps1" side={-1} />
    <BossWay />
    <BossBar />
    <node name="mBossHp" />
    <node name="ui" y={-280}>
      <Art frame="dk_zhandou_skilldbg" ay={0} y={-360} w={2400} h={185} />
      <node name="slots" y={-292}>
        {slots(488)}
      </node>
      <node name="content" y={-292} />
      <node name="newOperation" active={false}>
        {half(1, 1)}
        {half(2, -1)}
      </node>
      <node name="btns">
        <Power y={-172} />
        <Power pet x={-104} y={-180} scale={0.82} />
      </node>
      <Art name="btnset" frame="btn_zhandou_shezhi" y={-99} button />
      {lockable('auto', 'btn_zhandou_auto1', -258)}
      {lockable('speedBtn', 'btn_zhandou_cheng1', -322)}
      <Art name="pause" frame="btn_zhandou_zanting" y={-322} button />
      <DuelPanel />
    </node>
  </node>
)
