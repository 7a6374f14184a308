import { feedUnwilled } from '@/page/post/actions/feedBroadcasts'

/** The member does not want to see a post, or an ad among them: it leaves every list. */
export const sendUnwillPannelBroadcast = ({ fid }: { fid: string | number }) => feedUnwilled.send({ fid })
