/*
 * Lays out a small bonus popup whose name and describe nodes start without text and are bound to
 * CompetitionAdd.
 */
import { sizes, text } from '#art/style.ts'
import { Popup, Rich, Text } from '#kit'
import { CompetitionAdd } from '#modules/competition/CompetitionAdd.ts'

export default (
  <Popup use={CompetitionAdd} title="本周加成" w={560} h={300}>
    <Text name="name" size={sizes.title} bold color={text.titleOnPaper} y={58} />
    <Rich name="describe" align="left" maxWidth={480} y={-40} />
  </Popup>
)
