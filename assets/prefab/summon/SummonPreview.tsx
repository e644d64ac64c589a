/*
 * Lays out the preview of the summoning pool, a PoolList with a heading of tier, label and chance
 * above the hero cells.
 */
import { sizes, text } from '#art/style.ts'
import { Num, Popup, Text } from '#kit'
import { PoolList } from '#modules/summon/pieces.tsx'
import { SummonPreview } from '#modules/summon/SummonPreview.ts'

/**
 * The chance node carries no text here; it must keep its name, since the sample finds it under
 * each line.
 */
const heading = [
  <sprite name="tier" />,
  <Text text="英雄" bold />,
  <Text name="chance" size={sizes.large} bold color={text.warning} />,
]

export default (
  <Popup use={SummonPreview} title="卡池预览" w={1090} h={620} backdrop="bg">
    <PoolList heading={heading}>
      <sprite name="cell" w={90} h={90} button>
        <sprite name="icon" w={80} h={80} />
        <Num name="name" y={-32} />
        <sprite name="mask" src="ui/summonPublic#dk_xinyuan_zhezhao" mode="sliced" w={90} h={90}>
          <Num name="lb" w={84} h={24} fit="shrink" />
        </sprite>
      </sprite>
    </PoolList>
  </Popup>
)
