/*
 * Draws the fixed pieces of a form: lines, hints, a slogan and a header with an icon. One style
 * factory takes the theme's tokens and the dark flag, and the components below only put its parts
 * together. A part that is exported as it stands, such as the line under the header, looks the
 * same wherever a form places it.
 */
import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'

// What stands between and around the entries of a form.

const parts = makeParts((tokens, isDark) => {
  // Both lines are spread from this, so a change of height or colour reaches the two; they differ
  // only in the margin of 20 at the sides.
  const line = { height: StyleSheet.hairlineWidth, backgroundColor: tokens['common-border'] }
  return {
    DividerLine: view({ ...line, marginHorizontal: 20 }),
    PartingLine: view(line),
    Tip: text({
      marginTop: 36,
      marginBottom: 6,
      fontSize: 14,
      color: isDark ? tokens['common-secondary'] : '#999999',
    }),
    Slogan: text({ fontSize: 12, textAlign: 'center', color: isDark ? tokens['common-secondary'] : '#9DA6BF' }),
    Strong: text({ fontSize: 12, color: isDark ? tokens['common-link'] : '#3B7AFF' }),
    Header: view({
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingVertical: 14,
      paddingHorizontal: 20,
      backgroundColor: tokens['bg-card'],
    }),
    Title: text({ flex: 1, fontSize: 15, color: tokens['common-primary'] }),
  }
})
const { Tip, Slogan, Strong, Header, Title } = parts

/** Between entries; the other one reaches from edge to edge. */
export const { DividerLine, PartingLine } = parts

export const TipContent = ({ children }: { children?: ReactNode }) => <Tip>{children}</Tip>

/**
 * Strong is nested in Slogan, so it runs on in the same centred line and changes just the colour.
 */
export const SlogenContent = () => (
  <Slogan>
    机遇 = 人脉² x <Strong>机遇形象</Strong>
  </Slogan>
)

interface InfoHeaderProps {
  title: string
  icon?: ImageSourcePropType
}

export function InfoHeader({ title, icon }: InfoHeaderProps) {
  // The tokens are needed for the default icon alone, which is tinted blue. An icon that is passed
  // in gets no tint and keeps its own colours.
  const { tokens } = useTheme()
  return (
    <>
      <Header>
        <Image
          source={icon ?? iconPictures.info}
          tintColor={icon ? undefined : tokens['common-blue']}
          style={square(18)}
        />
        <Title>{title}</Title>
      </Header>
      <parts.PartingLine />
    </>
  )
}
