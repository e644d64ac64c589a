/*
 * Lays out the popup with the trial's bonuses by star: the hero at the top and a scrolling list
 * with one row for a star level. A row shows its stars and three bonus lines, and
 * NewHeroActyTrialAddInfoItem drives it.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, Popup, Rich, Row, Small, Stars, Text } from '#kit'
import { NewHeroActyTrialAddInfo } from '#modules/NewHeroActy/NewHeroActyTrialAddInfo.ts'
import { NewHeroActyTrialAddInfoItem } from '#modules/NewHeroActy/NewHeroActyTrialAddInfoItem.ts'

/**
 * The three bonus columns stand 168 apart, at -130, 38 and 206. The row's mask comes last and has
 * the row's size, so it dims the stars and texts together while it is shown.
 */
export default (
  <Popup title="试炼加成" w={820} h={610} use={NewHeroActyTrialAddInfo}>
    <sprite name="quality" w={84} h={84} x={-340} y={196} />
    <sprite name="icon" w={76} h={76} x={-340} y={196} />
    <Text text="当前：" color={text.softOnPaper} ax={0} x={-284} y={212} />
    <Text name="nameLbl" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-226} y={212} />
    <sprite name="starImg" src="ui/public#img_common_starxiao" y={212} />
    <Small text="在此玩法中上阵该英雄，可提升队伍中所有英雄的属性" ax={0} x={-284} y={178} />
    <Cells w={780} h={400} y={-66} gap={6}>
      <Row w={764} h={82} use={NewHeroActyTrialAddInfoItem}>
        <Stars count={15} ax={0} x={-364} gap={-8} />
        {[0, 1, 2].map(index => (
          <Rich name={`attLbl${index}`} size={sizes.small} ax={0} x={-130 + 168 * index} />
        ))}
        <sprite name="mask" src="ui/public#dk_common_menhei80" mode="sliced" w={764} h={82} opacity={70} />
      </Row>
    </Cells>
  </Popup>
)
