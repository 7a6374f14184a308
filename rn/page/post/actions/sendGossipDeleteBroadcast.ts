import { gossipDeleted } from '@/page/post/actions/gossipBroadcasts'

/** An anonymous post has gone, or an ad among them: it leaves every list. */
export const sendGossipDeleteBroadcast = ({ id }: { id: string | number }) => gossipDeleted.send({ id })
