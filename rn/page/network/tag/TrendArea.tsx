import { partition } from 'es-toolkit'
import { ScrollView, View } from 'react-native'
import { RecordLoader } from '@/components/page/RecordLoader'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import type { RecordStatus } from '@/core/list/useRecord'
import type { TagTrends } from '@/page/network/tag/fetchTagTrends'
import { TagListEditGuide } from '@/page/network/trend/TagListEditGuide'
import { TrendCard } from '@/page/network/trend/TrendCard'

const room = { paddingVertical: 12, paddingRight: 12 }
/** Its ground goes on behind what follows. */
const guideRoom = { height: 300 }

/** The trends: tiles side by side, and banners below. Who lacks what they are found by is asked for it. */
export function TrendArea({ trends, from }: { trends: RecordStatus<TagTrends>; from: string }) {
  return (
    <RecordLoader record={trends}>
      {({ list = [], guide_text, guide_url }) => {
        if (guide_text) {
          return (
            <View style={guideRoom}>
              <TagListEditGuide guide_text={guide_text} guide_url={guide_url} ping_extra={{ from }} />
            </View>
          )
        }
        const [banners, tiles] = partition(list, ({ type }) => type === 'banner')
        return (
          <>
            {tiles.length > 0 ? (
              <ExposureContainer exposureMode="scrollView">
                <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={room}>
                  {tiles.map((item, position) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: a trend has no name
                    <TrendCard key={position} item={item} position={position} from={from} />
                  ))}
                </ScrollView>
              </ExposureContainer>
            ) : null}
            {banners.map((item, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: nor has a banner
              <TrendCard key={position} item={item} position={position} from={from} />
            ))}
          </>
        )
      }}
    </RecordLoader>
  )
}
