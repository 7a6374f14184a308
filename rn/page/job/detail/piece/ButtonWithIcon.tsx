import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

interface Props {
  text: string
  /** The address of a picture. */
  icon: string
  onPress?: () => void
  /** Drawn over the corner. */
  withTag?: ReactNode
  style?: StyleProp<ViewStyle>
}

const { ButtonWithIconContainer, ButtonIcon, ButtonText, TagContainer } = makeParts(tokens => ({
  ButtonWithIconContainer: touchable({ alignItems: 'center', justifyContent: 'center', minWidth: 48 }),
  // Masks, which take the ink of the page.
  ButtonIcon: image({ width: 22, height: 22, tintColor: tokens['common-primary'] }),
  ButtonText: text({ marginTop: 2, fontSize: 11, lineHeight: 15, color: tokens['common-secondary'] }),
  TagContainer: view({ position: 'absolute', top: -4, left: '60%' }),
}))

/** A small button of the bar below a job: a picture with its name. */
export const ButtonWithIcon = ({ text, icon, onPress, withTag, style }: Props) => (
  <ButtonWithIconContainer activeOpacity={0.5} onPress={onPress} style={style}>
    <ButtonIcon source={{ uri: icon }} />
    <ButtonText numberOfLines={1}>{text}</ButtonText>
    <TagContainer>{withTag}</TagContainer>
  </ButtonWithIconContainer>
)
