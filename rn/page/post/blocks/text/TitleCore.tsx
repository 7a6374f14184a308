import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { richTextStyle } from '@/components/richText/RichText'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import { isWebAddress } from '@/core/util/urls'
import { CardText } from '@/page/post/blocks/text/CardText'

interface Props {
  title?: string
  /** Leads the title with an icon. */
  displayIcon?: boolean
  /** The icon's address, or the name by which texts know a picture of the app. */
  icon?: string
  numberOfLines?: number
  /** Its links open. Otherwise all of the title belongs to what lies around it. */
  newRichText?: boolean
  textColor?: string
  style?: StyleProp<ViewStyle>
}

const look = { fontSize: 16, fontWeight: 'bold', lineSpace: 2 } as const

/** The title of a post. */
export function TitleCore({
  title,
  displayIcon = true,
  icon = '标题',
  numberOfLines = 2,
  newRichText = false,
  textColor,
  style,
}: Props) {
  const { tokens } = useTheme()
  const words = title?.trim()
  if (!words) return null

  const color = textColor ?? tokens['common-primary']
  const text = {
    text: displayIcon ? `<dref t=12 v=${icon}></dref>${isIOS() ? ' ' : ''}${words}` : words,
    numberOfLines,
    ellipsizeMode: 'tail',
  } as const
  if (newRichText) return <DrefLegacyText {...text} style={[styles.title, { color }, style]} />
  return (
    <View pointerEvents="box-only" style={style}>
      {displayIcon && !isWebAddress(icon) ? (
        // The host's view does not know the app's own pictures.
        <DrefLegacyText {...text} style={richTextStyle({ ...look, textColor: color })} />
      ) : (
        <CardText {...text} {...look} isInert textColor={color} />
      )}
    </View>
  )
}

export default TitleCore

const styles = StyleSheet.create({ title: { fontSize: 16, lineHeight: 20, fontWeight: 'bold' } })
