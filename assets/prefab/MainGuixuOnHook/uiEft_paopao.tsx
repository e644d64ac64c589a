import { Num } from '#kit'

/** The bubble over the Guixu tower that holds its idle reward. */
export default (
  <node w={76} h={76} button>
    <sprite src="ui/main#dk_zhucheng_paopao" opacity={210} />
    <sprite src="ui/main#icon_zhucheng_mingshi" y={6} />
    <Num name="numLab" text="0" y={-24} />
  </node>
)
