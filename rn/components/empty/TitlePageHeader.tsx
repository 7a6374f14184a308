import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { isIphoneX } from '@/core/device/screen'
import network from '@/resource/kit/scene/network.png'

interface Props {
  title?: string
  subTitle?: string
  /** Of the head and once more of its text block: a ground colours both. */
  style?: StyleProp<ViewStyle>
}

const { Head, Inner, Illustration, Words, Title, SubTitle } = makeParts((tokens, isDark) => ({
  Head: view({ backgroundColor: isDark ? tokens['bg-page'] : '#F8F8FA' }),
  Inner: view({ marginTop: isIphoneX() ? 80 : 41 }),
  // A long title lies over it, and would be white on white.
  Illustration: image({
    position: 'absolute',
    top: 0,
    right: 41,
    width: 200,
    height: 112,
    opacity: isDark ? 0.4 : 1,
  }),
  Words: view({ paddingHorizontal: 20, paddingTop: 54 }),
  Title: text({
    marginBottom: 8,
    fontSize: 26,
    fontWeight: 'bold',
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
  SubTitle: text({ fontSize: 15, lineHeight: 21, color: isDark ? tokens['common-primary'] : '#222222' }),
}))

/** The head of a page, with a picture behind its title. */
export const TitlePageHeader = ({ title, subTitle, style }: Props) => (
  <Head style={style}>
    <Inner>
      <Illustration source={network} />
      <Words style={style}>
        {title ? <Title accessibilityRole="header">{title}</Title> : null}
        {subTitle ? <SubTitle>{subTitle}</SubTitle> : null}
      </Words>
    </Inner>
  </Head>
)
