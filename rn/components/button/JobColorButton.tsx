import { Image, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/core/theme/Text'

interface Props {
  buttonText: string
  backgroundColor: string
  textColor: string
  /** A picture's address; empty for none. */
  iconImage?: string
  onPress?: () => void
  /** What it was pressed for is on its way. */
  sending?: boolean
  buttonStyle?: StyleProp<ViewStyle>
}

const iconStyle = { width: 16, height: 16 }

const ButtonImage = ({ uri, style }: { uri: string; style?: StyleProp<ImageStyle> }) => (
  <Image source={{ uri }} style={[iconStyle, style]} />
)

/** The action of a job, in the colours of its state. */
export const JobColorButton = ({ buttonText, backgroundColor, textColor, iconImage, buttonStyle, ...press }: Props) => (
  <Button
    type="button_s_exact_blue_round"
    icon={iconImage ? <ButtonImage uri={iconImage} /> : undefined}
    style={[{ backgroundColor }, buttonStyle]}
    {...press}
  >
    <Text style={{ color: textColor }}>{buttonText}</Text>
  </Button>
)
