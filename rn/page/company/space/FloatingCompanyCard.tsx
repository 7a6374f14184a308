/*
 * Draws a company as a raised card: logo, name, an optional line of text, and whatever the caller
 * puts at the right. The whole card is one touch area that calls `onPress`, at most once in half a
 * second. For screen readers the card itself has no role; the name is the link.
 */
import type { ReactNode } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'

interface Props {
  logo?: string
  name?: string
  /** Under the name. */
  text?: string
  /** Beside the texts. */
  children?: ReactNode
  /**
   * Children lie inside the same touch area, so a tap on one that does not handle touches itself
   * ends up here.
   */
  onPress: () => void
}

/**
 * The height of 84 less the padding leaves 60, enough for the logo of 44 and for the texts, which
 * take 22 + 4 + 17 = 43. `Center` fills the width between logo and children, so long names are cut
 * there. Dark mode goes without the shadow.
 */
const floatingCardParts = makeParts((tokens, isDark) => ({
  Wrapper: view({ width: '100%', height: 84, backgroundColor: 'transparent' }),
  Main: touchable({
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
    boxShadow: isDark ? 'none' : '0 2px 10px rgba(21, 22, 31, 0.06)',
  }),
  Center: view({ flex: 1, gap: 4, marginHorizontal: 12 }),
  Logo: part(Avatar, { width: 44, height: 44, borderRadius: 6 }),
  Name: text({ fontSize: 16, fontWeight: '500', lineHeight: 22, color: tokens['common-primary'] }),
  Follow: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/**
 * Built once at module level, where `text` is the imported maker of parts; inside the component
 * the same name means the prop.
 */
const { Wrapper, Main, Center, Logo, Name, Follow } = floatingCardParts

/** A company on a card of its own. */
export const FloatingCompanyCard = ({ logo, name, text, children, onPress }: Props) => (
  <Wrapper>
    <Main accessibilityRole="none" activeOpacity={0.8} pressThrottle={500} onPress={onPress}>
      <Logo uri={logo} errorUrl={DEFAULT_CLOGO} shape="square" border resizeMode="contain" />
      <Center>
        <Name accessibilityRole="link" numberOfLines={1}>
          {name}
        </Name>
        {text ? <Follow numberOfLines={1}>{text}</Follow> : null}
      </Center>
      {children}
    </Main>
  </Wrapper>
)
