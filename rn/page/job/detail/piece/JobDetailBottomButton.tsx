/*
 * Draws the wide, round button used in the bar below a job: an optional picture and one line of
 * text. Without further props it is blue with white text. Callers change the look through single
 * values, such as a colour, or through whole styles for button, picture and text.
 */
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'

interface Props {
  buttonText?: string
  textColor?: string
  fontSize?: number
  /** The address of a picture before the text. */
  iconImage?: string
  /**
   * Replaces the blue. The text stays white unless `textColor` is given as well, so a light
   * background needs both.
   */
  backgroundColor?: string
  iconStyle?: StyleProp<ImageStyle>
  textStyle?: StyleProp<TextStyle>
  buttonStyle?: StyleProp<ViewStyle>
  onPress?: () => void
  /**
   * Stops the taps and also gives the text its disabled style; the background stays as it was.
   */
  disabled?: boolean
}

/**
 * The second argument of a part names props that turn into styles. A function builds the style
 * from the value, so `fontSize` 14 becomes `{ fontSize: 14 }`, while a plain object is a fixed
 * style for a flag. The radius of 22 is half the height; change both together to keep the ends
 * round.
 */
const { JDBottomButton, JDBottomButtonText, Icon } = makeParts(tokens => ({
  JDBottomButton: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 44,
      paddingHorizontal: 16,
      borderRadius: 22,
      backgroundColor: '#0052FF',
    },
    { backgroundColor: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  JDBottomButtonText: text(
    { flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: '#FFFFFF' },
    {
      textColor: (color: string) => ({ color }),
      fontSize: (fontSize: number) => ({ fontSize }),
      disabled: { color: tokens['common-tertiary'] },
    },
  ),
  Icon: image({ width: 18, height: 18, marginRight: 4 }),
}))

/** A button in the bar below a job. */
export const JobDetailBottomButton = ({ buttonText, textColor, fontSize, iconImage, disabled, ...button }: Props) => (
  <JDBottomButton
    backgroundColor={button.backgroundColor}
    activeOpacity={0.5}
    disabled={disabled}
    onPress={button.onPress}
    style={button.buttonStyle}
  >
    {iconImage ? <Icon source={{ uri: iconImage }} resizeMode="contain" style={button.iconStyle} /> : null}
    <JDBottomButtonText
      textColor={textColor}
      fontSize={fontSize}
      disabled={disabled}
      numberOfLines={1}
      style={button.textStyle}
    >
      {buttonText}
    </JDBottomButtonText>
  </JDBottomButton>
)
