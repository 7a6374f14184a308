/*
 * Hands an author's tags to `MiniTagList` in a grey look without borders, in the theme's colours.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { type MiniTag, MiniTagList } from '@/components/tag/MiniTagList'
import { makeStyles } from '@/core/theme/makeStyles'

interface Props {
  data?: readonly MiniTag[] | null
  style?: StyleProp<ViewStyle>
}

const useStyles = makeStyles(tokens => ({
  tag: { borderWidth: 0, backgroundColor: tokens['tag-gray-bg'] },
  text: { color: tokens['common-secondary'] },
}))

/** What an author is known for, after the name. */
export function AuthorTags({ data, style }: Props) {
  const styles = useStyles()
  // Null or missing data is passed on as it is, so what is drawn then is up to the list.
  return <MiniTagList data={data} style={style} tagStyle={styles.tag} tagTextStyle={styles.text} />
}
