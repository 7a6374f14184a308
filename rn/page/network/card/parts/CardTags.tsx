/*
 * Lays out the tags of a person in wrapping rows, or nothing for an empty list. Duplicates are
 * removed before sorting, so the first of equal tags stays even if a later one weighs more.
 */
import { sortBy, uniqBy } from 'es-toolkit'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { CardTagItem, type TagLook } from '@/page/network/card/parts/CardTagItem'
import type { CardTag } from '@/page/record/person/ContactCardData'

const { Row } = makeParts(() => ({ Row: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 6 }) }))

/**
 * Serves as both the test for duplicates and the React key, which keeps the keys unique.
 */
const nameOf = ({ text, tag_text, url }: CardTag) => text || tag_text || url || ''
/**
 * `sortBy` sorts upwards, hence the minus: weights 2 and 5 become -2 and -5, and 5 comes first.
 */
const heavierFirst = ({ weight = 0 }: CardTag) => -weight

/** The small tags under a person. */
export const CardTags = ({ tags = [], ...look }: TagLook & { tags?: readonly CardTag[] }) =>
  tags.length > 0 ? (
    <Row>
      {sortBy(uniqBy(tags, nameOf), [heavierFirst]).map(tag => (
        <CardTagItem key={nameOf(tag)} tag={tag} {...look} />
      ))}
    </Row>
  ) : null
