/*
 * Lays out the entrance to alchemy: a full picture, a line of verse and one button to choose a
 * recipe, run by AlchemySelect.
 */
import { Btn, PageTitle, Plate, Text } from '#kit'
import { AlchemySelect } from '#modules/alchemy/AlchemySelect.ts'

export default (
  <node use={AlchemySelect}>
    <sprite src="imgs/alchemy_hall" blocks />
    <Plate w={620} h={48} y={-206}>
      <Text on="ink" text="采四时之药，调五行之火，炼一炉灵丹" />
    </Plate>
    <Btn name="btnSelect" text="选择丹方" w={220} h={66} y={-280} />
    <PageTitle text="炼丹" inset={621} />
  </node>
)
