/*
 * Draws one tag of a person in either of two forms. A tag with `tag_text` is words alone and opens
 * a list of people through `openNetworkCardTagLink`. Any other tag shows faces, words and a
 * picture, and opens its `target` as a schema. The page's `react_id` goes along with both kinds of
 * link.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { OverlapAvatarGroup } from '@/components/avatar/OverlapAvatarGroup'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, part } from '@/components/parts/Part'
import { DrefRichText } from '@/components/richText/DrefRichText'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openNetworkCardTagLink } from '@/page/network/card/parts/openNetworkCardTagLink'
import type { CardTag } from '@/page/record/person/ContactCardData'

/**
 * Styles from the list for the box and its words; `CardTags` passes the same ones to each tag.
 */
export interface TagLook {
  itemStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

const { Tag, Words, Picture } = makeParts(tokens => ({
  Tag: part(TapBox, {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    height: 20,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Words: part(DrefRichText, { flexShrink: 1, fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
  Picture: netImage({}),
}))

const { faces } = StyleSheet.create({ faces: { marginRight: 4 } })

/** A picture of unknown size is as high as the words. */
const half = (size = 24) => size / 2

/** A tag of a person. Where it leads somewhere, a tap on it is not one on the card. */
export function CardTagItem({ tag, itemStyle, textStyle }: TagLook & { tag: CardTag }) {
  const { react_id } = usePageContext()
  const { text, url, target, avatars = [], style = {}, tag_text } = tag
  // Created before the branch although only the first form uses it: hooks must run in the same
  // order on every render, and `tag_text` may come or go.
  const openPeople = useTapOnce(() => openNetworkCardTagLink(tag, react_id))
  // The meaning of `url` depends on this branch. Here it decides whether the tag can be tapped; in
  // the form below it is the address of the picture, and `target` decides about the tap.
  if (tag_text) {
    return (
      <Tag accessibilityRole="link" onPress={url ? openPeople : undefined} style={itemStyle}>
        <Words text={plainRunText(tag_text)} numberOfLines={1} style={textStyle} />
      </Tag>
    )
  }
  // Pictures are drawn at half their stated size: 48 by 32 becomes 24 by 16, and a missing side
  // becomes 12.
  return (
    <Tag
      accessibilityRole="link"
      onPress={target ? () => openSchemaThrottle(react_id, target) : undefined}
      style={itemStyle}
    >
      <OverlapAvatarGroup
        avatars={avatars.map((source, id) => ({ source, id }))}
        avatarSize={14}
        overlapWidth={6}
        style={faces}
      />
      <Words text={text} numberOfLines={1} style={textStyle} />
      {url ? <Picture source={{ uri: url }} style={{ width: half(style.width), height: half(style.height) }} /> : null}
    </Tag>
  )
}
