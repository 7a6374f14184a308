import type { StyleProp, ViewStyle } from 'react-native'
import { type MiniTag, MiniTagList } from '@/components/tag/MiniTagList'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  data?: readonly MiniTag[] | null
  style?: StyleProp<ViewStyle>
}

/** What an author is known for, after the name. */
export function AuthorTags({ data, style }: Props) {
  const { tokens } = useTheme()
  const ground = { borderWidth: 0, backgroundColor: tokens['tag-gray-bg'] }
  return (
    <MiniTagList data={data} style={style} tagStyle={ground} tagTextStyle={{ color: tokens['common-secondary'] }} />
  )
}
