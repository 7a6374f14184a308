import { getResourceUri } from '@/core/share/getResourceUri'
import question from '@/resource/gossip/question.png'
import alumni from '@/resource/kit/badge/alumni.png'
import follow from '@/resource/kit/badge/follow.png'
import title from '@/resource/kit/badge/title.png'
import badge1 from '@/resource/kit/member/badge1.png'
import badge3 from '@/resource/kit/member/badge3.png'
import badge4 from '@/resource/kit/member/badge4.png'
import badge7 from '@/resource/kit/member/badge7.png'
import badge8 from '@/resource/kit/member/badge8.png'

interface NamedImage {
  url: string
  /** Width over height. A square has none. */
  ratio?: number
  /** It stands before the words, and not after a name. */
  leads?: boolean
}

/** The pictures that texts may name. Those of members are named after their kind's mark. */
export const DrefImage: Record<string, NamedImage | undefined> = {
  关注: { url: getResourceUri({ url: follow }), ratio: 90 / 48 },
  校友会: { url: getResourceUri({ url: alumni }), ratio: 123 / 48 },
  标题: { url: getResourceUri({ url: title }), leads: true },
  提问: { url: getResourceUri({ url: question }), leads: true },
  会员1: { url: getResourceUri({ url: badge1 }) },
  会员2: { url: getResourceUri({ url: badge3 }) },
  会员3: { url: getResourceUri({ url: badge4 }) },
  会员7: { url: getResourceUri({ url: badge7 }) },
  会员8: { url: getResourceUri({ url: badge8 }) },
}
