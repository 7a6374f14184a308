/*
 * Lays out a banner as a card: title, the caller's lines and a button on the left, a picture on
 * the right. The whole card and the button do the same thing through one guarded handler. The
 * surrounding view reports the first showing to the caller. The text parts for the caller's lines
 * are exported from here, so that they match the card.
 */
import type { ReactNode } from 'react'
import type { ImageSourcePropType } from 'react-native'
import { FirstShowView } from '@/components/layout/FirstShowView'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  title: string
  btnText: string
  illustration: ImageSourcePropType
  /**
   * Left out, the card is as high as its content.
   */
  minHeight?: number
  onPress: () => void
  onFirstShow: () => void
  /** Below the title. */
  children?: ReactNode
}

/**
 * The fixed colours belong to the light theme, apart from the button's text, which has a fixed
 * colour in both. The button's height comes from its text: a line of 30, which the radius of 15
 * rounds to half circles.
 */
const { Card, Lines, Title, Button, ButtonText, Picture } = makeParts((tokens, isDark) => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    marginBottom: 8,
    padding: 16,
    borderRadius: 8,
    backgroundColor: isDark ? tokens['bg-card'] : '#FFF8EC',
  }),
  Lines: view({ flex: 1, alignItems: 'flex-start' }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Button: touchable({
    marginTop: 16,
    paddingHorizontal: 16,
    borderRadius: 15,
    backgroundColor: isDark ? tokens['vip-text'] : '#573300',
  }),
  ButtonText: text({ fontSize: 13, fontWeight: '600', lineHeight: 30, color: isDark ? '#2B1A00' : '#FFE9C4' }),
  Picture: image({ width: 84, height: 79 }),
}))

/**
 * `BannerStrong` is meant to stand inside `BannerWords`: it sets only weight and colour and takes
 * size and line height from the text around it.
 */
export const { BannerWords, BannerStrong } = makeParts(tokens => ({
  BannerWords: text({ marginTop: 4, fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
  BannerStrong: text({ fontWeight: '600', color: tokens['vip-text'] }),
}))

/** An offer in the page of a job. */
export function DetailBanner({ title, btnText, illustration, minHeight, onFirstShow, children, ...props }: Props) {
  // One wrapped handler serves both touchables, so a tap on the card and one on the button share
  // the same guard. The prop stays in `props` to leave the name `onPress` to the wrapped one.
  const onPress = useTapOnce(props.onPress)
  return (
    <FirstShowView onFirstShow={onFirstShow}>
      <Card accessibilityRole="none" activeOpacity={0.8} onPress={onPress} style={{ minHeight }}>
        <Lines>
          <Title>{title}</Title>
          {children}
          <Button activeOpacity={0.6} onPress={onPress}>
            <ButtonText>{btnText}</ButtonText>
          </Button>
        </Lines>
        <Picture source={illustration} resizeMode="contain" />
      </Card>
    </FirstShowView>
  )
}
