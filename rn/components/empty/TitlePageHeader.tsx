/*
 * Draws the head of a page, its words laid over a picture at the right. The caller's `style` goes
 * to the outer view and to the text block, and its background colour also goes to `themeOn`, whose
 * result is the theme context for all the parts inside.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { themeOn } from '@/components/bar/themeOn'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { isIphoneX } from '@/core/device/screen'
import { ThemeContext } from '@/core/theme/ThemeContext'
import network from '@/resource/kit/scene/network.png'

interface Props {
  title?: string
  subTitle?: string
  /** Of the head and once more of its text block: a ground colours both. */
  style?: StyleProp<ViewStyle>
}

/**
 * The picture is absolute and takes no room; as the first child of the text block it lies beneath
 * the words. Without a `style`, the title ends 20 + 126 = 146 from the right edge and the picture
 * begins at 41 + 200 = 241, so they may overlap by 95.
 */
const { Head, Inner, Illustration, Words, Title, SubTitle } = makeParts((tokens, isDark) => ({
  Head: view({ backgroundColor: isDark ? tokens['bg-page'] : '#F8F8FA' }),
  Inner: view({ marginTop: isIphoneX() ? 80 : 41 }),
  Illustration: image({ position: 'absolute', top: 0, right: 41, width: 200, height: 112, opacity: isDark ? 0.8 : 1 }),
  Words: view({ paddingHorizontal: 20, paddingTop: 54 }),
  Title: text({
    // Up to what the picture shows.
    marginRight: 126,
    marginBottom: 8,
    fontSize: 26,
    fontWeight: 'bold',
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
  SubTitle: text({ fontSize: 15, lineHeight: 21, color: isDark ? tokens['common-primary'] : '#222222' }),
}))

/** The head of a page, with a picture beside its title. */
export function TitlePageHeader({ title, subTitle, style }: Props) {
  // A style can be a nested list, so it is flattened before the colour is read. Without one this
  // is undefined and is passed on as such, where a bare `String` would make it the word
  // "undefined".
  const ground = StyleSheet.flatten(style)?.backgroundColor
  return (
    <ThemeContext value={themeOn(ground && String(ground), useTheme())}>
      <Head style={style}>
        <Inner>
          <Words style={style}>
            <Illustration source={network} />
            {title ? <Title accessibilityRole="header">{title}</Title> : null}
            {subTitle ? <SubTitle>{subTitle}</SubTitle> : null}
          </Words>
        </Inner>
      </Head>
    </ThemeContext>
  )
}
