/*
 * Draws a centred notice made of a picture, a line of words and, when both a label and a handler
 * are given, a button. The caller's styles arrive one per part and are laid on the matching part,
 * while the text and button colours come from the theme tokens. The component keeps no state, so
 * what shows follows from the props alone.
 */
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { EMPTY_STATE_IMAGE_1 } from '@/components/empty/statePictures'
import { makeParts } from '@/components/parts/makeParts'
import { image, text as textPart, touchable, view } from '@/components/parts/Part'
import { getResourceUri } from '@/core/share/getResourceUri'
import refresh from '@/resource/kit/icon/refresh.png'

interface Props {
  text?: string
  /**
   * A missing or empty value counts as none, since the fallback is picked with ||, and the stock
   * picture shows.
   */
  imageUrl?: string
  /** Shown with a handler alone. */
  buttonText?: string
  buttonOnPress?: () => void
  /**
   * Left out, the refresh icon stands in and counts as the notice's own, so it takes the theme's
   * tint.
   */
  buttonIconUrl?: string
  wrapperStyle?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
  textStyle?: StyleProp<TextStyle>
  buttonWrapperStyle?: StyleProp<ViewStyle>
  buttonIconStyle?: StyleProp<ImageStyle>
  buttonTextStyle?: StyleProp<TextStyle>
}

const { Wrapper, Picture, Words, Button, Icon, ButtonText } = makeParts(tokens => ({
  Wrapper: view({ alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 }),
  Picture: image({ width: 150, height: 150 }),
  Words: textPart({ lineHeight: 20, textAlign: 'center', color: tokens['common-primary'] }),
  Button: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    marginTop: 20,
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: tokens['bg-card'],
  }),
  Icon: image(
    { width: 15.63, height: 15.63, marginRight: 6 },
    // A mask; pictures of others keep their colours.
    { own: { tintColor: tokens['common-primary'] } },
  ),
  ButtonText: textPart({ fontSize: 15, fontWeight: 'bold', color: tokens['common-primary'] }),
}))

/**
 * Resolved once when the module loads, as the icon is the same for each notice.
 */
const againUrl = getResourceUri({ url: refresh })

/** Says with a picture why there is no job, and may offer a way on. */
export const JobEmptyNotice = ({ text, imageUrl, buttonText, buttonOnPress, buttonIconUrl, ...styles }: Props) => (
  <Wrapper style={styles.wrapperStyle}>
    <Picture source={{ uri: imageUrl || EMPTY_STATE_IMAGE_1 }} style={styles.imageStyle} />
    <Words style={styles.textStyle}>{text}</Words>
    {buttonText && buttonOnPress ? (
      <Button activeOpacity={0.6} onPress={buttonOnPress} style={styles.buttonWrapperStyle}>
        <Icon own={!buttonIconUrl} source={{ uri: buttonIconUrl || againUrl }} style={styles.buttonIconStyle} />
        <ButtonText style={styles.buttonTextStyle}>{buttonText}</ButtonText>
      </Button>
    ) : null}
  </Wrapper>
)
