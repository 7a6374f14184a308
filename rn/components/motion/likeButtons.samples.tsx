/*
 * Shows the two like buttons in their states, with buttons that answer a press. `alive` gets a
 * function that turns the sample's present props into an `onPress`, and this calls `change` with
 * the props that differ afterwards. The second group shares one set of pictures, to which single
 * states add flying icons or a smaller picture.
 */
import { ConfigAnimationButtonCore } from '@/components/motion/ConfigAnimationButtonCore'
import { LikeAnimationButtonCore } from '@/components/motion/LikeAnimationButtonCore'
import { alive } from '@/components/sample/alive'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import follow from '@/resource/kit/badge/follow.png'
import heart from '@/resource/kit/emoji/heart.png'
import heartbroken from '@/resource/kit/emoji/heartbroken.png'
import party from '@/resource/kit/emoji/party.png'
import thumbUp from '@/resource/kit/emoji/thumbUp.png'

const uri = (url: typeof heart) => getResourceUri({ url })
const data = {
  pre_icon: { uri: uri(heartbroken), width: 24, height: 24 },
  post_icon: { uri: uri(heart) },
}

const samples: Samples[] = [
  samplesOf(
    alive(LikeAnimationButtonCore, (change, { isLiked, count }) => ({
      // A count of 0 or none stays as it is, since `count &&` stops there; 128 becomes 129 with a
      // like and 128 again without it.
      onPress: () => change({ isLiked: !isLiked, count: count && count + (isLiked ? -1 : 1) }),
    })),
    {
      没有人赞: { isLiked: false, count: 0 },
      有人赞: { isLiked: false, count: 128 },
      赞过: { isLiked: true, count: 12_345 },
      大一些: { isLiked: false, imageSize: 32 },
    },
    { inline: true },
  ),
  samplesOf(
    alive(ConfigAnimationButtonCore, (change, { isLiked }) => ({ onPress: () => change({ isLiked: !isLiked }) })),
    {
      自己的图: { data, isLiked: false, likeLabel: '赞', hitSlop: 16 },
      放烟花: { data: { ...data, icons: [uri(thumbUp), uri(party)] }, isLiked: false, likeLabel: '36', hitSlop: 16 },
      赞过: { data, isLiked: true, likeLabel: '37', hitSlop: 16 },
      不让点: {
        data: { pre_icon: { uri: uri(follow), width: 30, height: 16 }, post_icon: data.post_icon },
        isLiked: false,
        // Refuses every press, so `isLiked` stays false here.
        validator: () => false,
      },
    },
    { inline: true },
  ),
]
export default samples
