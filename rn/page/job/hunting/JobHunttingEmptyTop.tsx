/*
 * Shows a centred picture above a line of text that invites the member to add a preference; it
 * holds no state and has no action of its own.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { EMPTY_STATE_IMAGE_1 } from '@/components/empty/statePictures'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

interface Props {
  /**
   * Applied to the column around picture and text, so it can place the block but does not restyle
   * either.
   */
  outerStyle?: StyleProp<ViewStyle>
}

const { Column, Picture, Words } = makeParts(tokens => ({
  Column: view({ alignItems: 'center', backgroundColor: tokens['bg-card'] }),
  Picture: image({ width: 112, height: 112, marginTop: 12 }),
  Words: text({
    marginTop: 20,
    marginBottom: 6,
    paddingHorizontal: 16,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))

/** Nothing is known yet of the work that the member looks for. */
export const JobHunttingEmptyTop = ({ outerStyle }: Props) => (
  <Column style={outerStyle}>
    <Picture source={{ uri: EMPTY_STATE_IMAGE_1 }} resizeMode="contain" />
    <Words>暂未添加求职偏好，添加后推荐更精准</Words>
  </Column>
)
