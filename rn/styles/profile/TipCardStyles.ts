import { ImageBackground } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { TipCardBaseStyles as base } from '@/styles/profile/TipCardBaseStyles'

/** A tip that can be closed by a pale blue button. */
export const TipCardStyles = makeParts(() => ({
  Container: part(ImageBackground, base.ContainerStyle),
  TitleContainer: view(base.TitleContainerStyle),
  TitleText: text(base.TitleTextStyle),
  DescriptionText: text(base.DescriptionTextStyle),
  ButtonContainer: view(base.ButtonContainerStyle),
  CloseButton: touchable({ ...base.StartButtonStyle, backgroundColor: '#ebf1ff' }),
  ButtonText: text({ ...base.ButtonTextStyle, color: '#1963ff' }),
}))
