/*
 * Draws an empty page as a centred column: a picture, then a title, a subtitle and a button, each
 * of these three only when it is given. A new render of the parent with the same props is skipped;
 * a `btnClick` or a style written inline is new each time and undoes that.
 */
import { memo } from 'react'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { determineIosFontWeight500 } from '@/components/scale/design750'
import emptyPage from '@/resource/kit/state/emptyPage.png'

interface Props {
  title?: string
  subtitle?: string
  btnText?: string
  /**
   * The button needs both this and `btnText`; with one of them alone it is left out.
   */
  btnClick?: () => void
  /** A picture's address. */
  bgImage?: string
  /**
   * Reaches the picture, be it the caller's or the built-in one, while `style` goes to the column.
   */
  bgStyle?: StyleProp<ImageStyle>
  style?: StyleProp<ViewStyle>
}

const { Column, Picture, Title, Subtitle, Action } = makeParts((tokens, isDark) => ({
  Column: view({ alignItems: 'center', paddingHorizontal: 32 }),
  Picture: image({ width: 160, height: 160 }),
  Title: text({
    marginTop: 3,
    textAlign: 'center',
    fontSize: 16,
    fontWeight: determineIosFontWeight500(),
    lineHeight: 22,
    color: tokens['common-primary'],
  }),
  Subtitle: text({
    marginTop: 14,
    textAlign: 'center',
    fontSize: 14,
    lineHeight: 20,
    color: isDark ? tokens['common-secondary'] : '#383A4C',
  }),
  Action: part(Button, { width: 64, marginTop: 25 }),
}))

/** A page without content, and the way to some. Without such a way, `BlockLoader` says the same. */
export const EmptyPageView = memo(function EmptyPageView({
  title,
  subtitle,
  btnText,
  btnClick,
  bgImage,
  bgStyle,
  style,
}: Props) {
  // An empty string counts as missing, so an empty `bgImage` gives the built-in picture and an
  // empty title leaves no gap.
  return (
    <Column style={style}>
      <Picture source={bgImage ? { uri: bgImage } : emptyPage} resizeMode="contain" style={bgStyle} />
      {title ? <Title>{title}</Title> : null}
      {subtitle ? <Subtitle>{subtitle}</Subtitle> : null}
      {btnText && btnClick ? (
        <Action type="button_xs_fixed_blue_round" onClick={btnClick}>
          {btnText}
        </Action>
      ) : null}
    </Column>
  )
})
