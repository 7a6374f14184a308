import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { useTheme } from '@/components/theme/useTheme'
import { CardText } from '@/page/content/feed/cards/frame/CardText'

interface Props {
  title?: string
  /** Leads the title with an icon. */
  displayIcon?: boolean
  /** The icon's address, or the name under which texts know it. */
  icon?: string
  numberOfLines?: number
  /** Its links open. Otherwise all of the title belongs to what lies around it. */
  newRichText?: boolean
  textColor?: string
  style?: StyleProp<ViewStyle>
}

const besideIcon = Platform.OS === 'android' ? '' : ' '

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

  const text = displayIcon ? `<dref t=12 v=${icon}></dref>${besideIcon}${words}` : words
  const color = textColor ?? tokens['common-primary']
  const cut = { numberOfLines, ellipsizeMode: 'tail' } as const
  if (newRichText) return <DrefLegacyText {...cut} text={text} style={[styles.title, { color }, style]} />
  return (
    <View pointerEvents="box-only" style={style}>
      <CardText {...cut} text={text} textColor={color} fontWeight="bold" fontSize={16} lineSpace={2} />
    </View>
  )
}

const styles = StyleSheet.create({ title: { fontSize: 16, lineHeight: 20, fontWeight: 'bold' } })
