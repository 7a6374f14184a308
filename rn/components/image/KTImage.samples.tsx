/*
 * Shows pictures with an address, one of them fitted whole, and one shipped with the app. The one
 * with an empty address stays grey, since nothing ever loads.
 */
import { KTImage } from '@/components/image/KTImage'
import { samplesOf } from '@/components/sample/Samples'
import verified from '@/resource/kit/badge/goodRecommendation.png'

const style = { width: 160, height: 100, borderRadius: 8 }

export default samplesOf(KTImage, {
  图片: { source: { uri: '/api/pictures/post/51301/1.svg' }, style },
  不裁切: { source: { uri: '/api/pictures/avatar/1001.svg' }, style, resizeMode: 'contain' },
  随应用带来: { source: verified, style: { width: 36, height: 36 } },
  没有地址: { source: { uri: '' }, style },
})
