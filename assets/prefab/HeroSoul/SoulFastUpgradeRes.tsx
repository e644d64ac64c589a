/*
 * Lays out the result of enhancing one soul: level and main attribute above the first line,
 * sub-attributes between the lines, and the materials spent at the bottom.
 */
import { Line } from '#kit'
import { ChangeRow, Column, Glass, SoulCell, SpentRow } from '#modules/HeroSoul/pieces.tsx'
import { SoulFastUpgradeRes } from '#modules/HeroSoul/SoulFastUpgradeRes.ts'
import { Result } from '#modules/HeroSoul/windowPieces.tsx'

/**
 * Level, main and sub-attribute rows share this size, which keeps their values in line.
 */
const row = { w: 440, h: 40 }

export default (
  <Result use={SoulFastUpgradeRes} title="wz_shenhun_qhjg">
    <Glass w={540} h={530} y={-10} />
    <SoulCell y={170} />
    <ChangeRow name="level" {...row} y={68} />
    <ChangeRow name="main" {...row} y={28} />
    <Line w={480} y={-4} />
    <Column name="subs" y={-16}>
      <ChangeRow {...row} />
    </Column>
    <Line w={480} y={-190} />
    <SpentRow y={-232} />
  </Result>
)
