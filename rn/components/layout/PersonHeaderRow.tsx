/*
 * Draws an avatar beside a line of name and title, with up to two tags below. Each text is held to
 * one line.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { PersonHeaderParts } from '@/components/layout/PersonHeaderParts'

interface Props {
  avatar?: string
  name?: string
  avtiveTime?: string
  replyRatio?: string
  title?: string
  style?: StyleProp<ViewStyle>
}

/**
 * `Avatar` here is the styled part, which brings its distance from the texts with it.
 */
const { Header, Avatar, HeaderTitle, HeaderTag, HeaderTagText } = PersonHeaderParts

/** Who it is, and how soon an answer comes. */
export function PersonHeaderRow({ avatar, name = '', avtiveTime, replyRatio, title = '', style }: Props) {
  // Drops what is missing or empty. With neither left the row of tags goes too, and its margin
  // with it.
  const tags = [avtiveTime, replyRatio].filter(Boolean)
  return (
    <Header style={style}>
      <Avatar uri={avatar} size="m" shape="round" />
      <View style={styles.texts}>
        <HeaderTitle numberOfLines={1}>{`${name} ${title}`}</HeaderTitle>
        {tags.length > 0 ? (
          <View style={styles.tags}>
            {tags.map(tag => (
              <HeaderTag key={tag}>
                <HeaderTagText numberOfLines={1}>{tag}</HeaderTagText>
              </HeaderTag>
            ))}
          </View>
        ) : null}
      </View>
    </Header>
  )
}

/**
 * `flex: 1` bounds the texts to the width beside the avatar, which is what lets a long name be cut
 * off.
 */
const styles = StyleSheet.create({
  texts: { flex: 1 },
  tags: { flexDirection: 'row', gap: 6, marginTop: 2 },
})
