/*
 * Lays out the summary of a joint enhancement inside the shared result window. From top to bottom
 * come the enhanced souls, the materials spent, a table of attributes before and after, and the
 * gain in fighting power. A button at the bottom right leads to the details.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Line, List, Text } from '#kit'
import { HeroSoulOneFirmUpRes } from '#modules/HeroSoul/HeroSoulOneFirmUpRes.ts'
import { Glass, SoulCell, SpentRow } from '#modules/HeroSoul/pieces.tsx'
import { Result } from '#modules/HeroSoul/windowPieces.tsx'

/**
 * Captions and list cells take their x from the same three centres, so the values stay beneath
 * their captions.
 */
const COLUMNS = [-220, 0, 220] as const
/**
 * Shared by the strip of souls, whose template is drawn at scale 0.74, and by the line for
 * fighting power.
 */
const row = { kind: 'row', gap: 10, across: 'center', resize: true, scaled: true } as const

export default (
  <Result use={HeroSoulOneFirmUpRes} title="wz_shenhun_qhjg">
    <Glass w={760} h={550} y={-14} />
    <node name="souls" y={194} h={100} layout={row}>
      <SoulCell scale={0.74} />
    </node>
    <SpentRow y={118} />
    <Line w={700} y={92} />
    {['属性名称', '强化前加成', '强化后加成'].map((caption, k) => (
      <Text text={caption} bold color={text.titleOnInk} x={COLUMNS[k]} y={68} />
    ))}
    <List w={700} h={246} y={-76} gap={0}>
      <node w={700} h={29}>
        <Text on="ink" name="name" x={COLUMNS[0]} />
        <Text on="ink" name="before" x={COLUMNS[1]} />
        <Text name="after" bold color="#97da40" x={COLUMNS[2]} />
      </node>
    </List>
    <Line w={700} y={-208} />
    <node name="fight" x={-320} y={-248} ax={0} h={36} layout={row}>
      <Text on="ink" text="战力" size={sizes.large} />
      <Text name="before" size={sizes.title} bold color={text.titleOnInk} />
      <Text name="gain" size={sizes.title} bold color="#97da40" />
    </node>
    <Btn name="btn_shenhun_qhxq" text="强化详情" tone="blue" h={50} x={250} y={-248} />
  </Result>
)
