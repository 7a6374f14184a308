/*
 * Shows a post in short form: the author line, then title, text and place, indented to stand under
 * the name. Titles and text are not cut, as numberOfLines is 0 for both.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { placeOf } from '@/page/content/anonymous/detail/header/placeOf'
import { GossipHeaderCore } from '@/page/content/gossip/card/GossipHeaderCore'
import { CardText } from '@/page/post/blocks/text/CardText'
import { TitleCore } from '@/page/post/blocks/text/TitleCore'
import type { Gossip } from '@/page/record/gossip/Gossip'

/**
 * Used both for the avatar and for the indent, so the two change together: 28 and a gap of 10 put
 * everything under the name at 38.
 */
const avatarSize = 28
/** Where the name begins, and all that is written below it. */
export const besideAvatar = avatarSize + 10

const { Header, UnderName, Place } = makeParts(tokens => ({
  Header: view({ gap: 8 }),
  UnderName: view({ gap: 6, marginLeft: besideAvatar }),
  Place: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** An anonymous post in short, above what belongs to it. */
export function GossipTextHeader({ gossip }: { gossip?: Gossip | null }) {
  const { title, text: written, is_job_qa } = gossip ?? {}
  // A missing post and one with neither title nor text draw nothing, not even the author. Either
  // of the two is enough.
  if (!gossip || (!title && !written)) return null
  const place = placeOf(gossip)
  return (
    <Header>
      <GossipHeaderCore gossip={gossip} avatarSize={avatarSize} showCircleInfo={false} showTime showUnwill={false} />
      <UnderName>
        {title ? <TitleCore title={title} displayIcon={Boolean(is_job_qa)} icon="提问" numberOfLines={0} /> : null}
        {written ? <CardText text={written.trim()} fontSize={16} lineSpace={2} numberOfLines={0} /> : null}
        {place ? <Place>{place}</Place> : null}
      </UnderName>
    </Header>
  )
}
