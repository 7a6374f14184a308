/*
 * Picks one of two forms of MoodCardView by isSocial. The fixed props stand after the spread, so
 * they win over values of the same name in the card's props.
 */
import { type MoodCardProps, MoodCardView } from '@/page/content/feed/cards/social/MoodCardView'
import { FRM_FRIEND_FEED } from '@/page/post/actions/feedPings'

export const PlainMoodCard = (card: MoodCardProps) => <MoodCardView {...card} look="plainMood" />

export const SocialMoodCard = (card: MoodCardProps) => (
  <MoodCardView {...card} isSocial look="socialMood" frm={FRM_FRIEND_FEED} commentsStyle={besideEdge} />
)

/**
 * Kept outside the component, so each render passes the same object.
 */
const besideEdge = { marginTop: 8, marginRight: 24 }

/** A mood, in the form that its list asks for. */
export const MoodCard = ({ isSocial, ...card }: MoodCardProps & { isSocial?: boolean }) =>
  isSocial ? <SocialMoodCard {...card} /> : <PlainMoodCard {...card} />
