/*
 * Draws one creator as a row of place, face, name and, if there is one, a description. The live
 * list and the poster share it; on the poster isViewShot disables the press. A line break in the
 * description becomes a space, "\r\n" a single one, so that its one line holds more than the first
 * paragraph.
 */
import { FramedAvatar } from '@/components/avatar/FramedAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { openCreator } from '@/page/content/hot/creators/openCreator'
import type { RankedCreator } from '@/page/content/hot/hotApi'

interface Props {
  creator: RankedCreator
  /** From 1. */
  place: number
  /** It stands in a picture, which nobody taps. */
  isViewShot?: boolean
}

/**
 * A face of 44 and twice 12 of padding make up the minHeight of 68. The words take 20 + 4 + 16 =
 * 40 at most, so a row without a description is as high as the others.
 */
const { Row, Place, Words, Name, Desc } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 68,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Place: text({
    width: 24,
    fontFamily: 'Arial',
    fontSize: 15,
    fontWeight: 'bold',
    textAlign: 'center',
    color: tokens['common-tertiary'],
  }),
  Words: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 15, lineHeight: 20, fontWeight: '500', color: tokens['common-primary'] }),
  Desc: text({ fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
}))

/** A creator behind the first three. */
export const CreatorRow = ({ creator, place, isViewShot }: Props) => (
  <Row activeOpacity={0.9} pressThrottle={800} disabled={isViewShot} onPress={() => openCreator(creator)}>
    <Place>{place}</Place>
    <FramedAvatar uri={creator.avatar} shape="round" size={44} />
    <Words>
      <Name numberOfLines={1}>{creator.name}</Name>
      {creator.desc ? <Desc numberOfLines={1}>{creator.desc.replace(/\r?\n|\r/g, ' ')}</Desc> : null}
    </Words>
  </Row>
)
