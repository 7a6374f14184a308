/*
 * Lists named states of CarouselHeader and HorizontalStrip as ready elements for the sample
 * display. The states with three pictures or cards go through `onStage`, while the header with
 * text alone stands without it.
 */
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import { MemberCardFace } from '@/page/member/ios/MemberCardFace'
import { CarouselHeader } from '@/page/member/piece/CarouselHeader'
import { HorizontalStrip } from '@/page/member/piece/HorizontalStrip'
import cardNavy from '@/resource/member/centre/cardNavy.png'
import cardViolet from '@/resource/member/centre/cardViolet.png'
import membership from '@/resource/member/membership.png'

/**
 * The three carousel items come from two pictures, so the first and the last are alike in address
 * and title. The strip's cards share their texts and differ in `mem_id`, which is also their key
 * and so has to stay distinct.
 */
const samples: Samples[] = [
  {
    name: 'CarouselHeader',
    states: {
      三张: onStage(
        <CarouselHeader
          title={getResourceUri({ url: membership })}
          subtitle={[{ text: '每月多认识 ' }, { text: '30 位同行', color: '#AD6500' }]}
          carousel={[cardNavy, cardViolet, cardNavy].map(url => ({
            img_url: getResourceUri({ url }),
            title: '精准找到想认识的人',
          }))}
        />,
      ),
      只有文字: <CarouselHeader subtitle={[{ text: '精准找到想认识的人' }]} />,
    },
  },
  {
    name: 'HorizontalStrip',
    states: {
      三张卡: onStage(
        <HorizontalStrip>
          {[2, 3, 12].map(mem_id => (
            <MemberCardFace
              key={mem_id}
              card={{ mem_id, mem_card: { name: '会员', desc: '解锁高端人脉', cost: 98 } }}
            />
          ))}
        </HorizontalStrip>,
      ),
    },
  },
]

export default samples
