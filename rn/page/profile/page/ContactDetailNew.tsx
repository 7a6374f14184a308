import { useRef } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView } from 'react-native'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { PageStateView } from '@/components/page/PageStateView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { err_to_msg } from '@/core/request/RequestError'
import { useFetchBasic } from '@/page/profile/data/useFetchBasic'
import { onScroll } from '@/page/profile/frame/useModuleExposure'
import { modules } from '@/page/profile/page/modules'
import { usePageShowRecord } from '@/page/profile/page/pageShowRecord'
import { useProfileNews } from '@/page/profile/page/useProfileNews'

const { Frame, Over, End } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Over: view({ position: 'absolute', top: 0, left: 0, right: 0 }),
  End: view({ height: 120 }),
}))

/** The profile of one member. */
export function ContactDetailNew() {
  const { data, error, mutate } = useFetchBasic()
  const bar = useRef<FadingTitleBarHandle>(null)
  usePageShowRecord(data)
  useProfileNews()

  const scroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    bar.current?.updateByScrollY(nativeEvent.contentOffset.y)
    onScroll()
  }
  const hasFailed = Boolean(error) && !data
  return (
    <Frame>
      {hasFailed ? (
        <PageStateView loaderStatus="error" loaderErrorDesc={err_to_msg(error)} onErrorClick={() => mutate()} />
      ) : (
        <ScrollView onScroll={scroll} scrollEventThrottle={16}>
          {modules.map((Module, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
            <Module key={place} />
          ))}
          <End />
        </ScrollView>
      )}
      <Over pointerEvents="box-none">
        <FadingTitleBar ref={bar} fullMode useSetNativeProps title={data?.card?.name} />
      </Over>
    </Frame>
  )
}
