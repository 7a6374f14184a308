/*
 * Loads the recruiter's subscriptions and shows them as rows, or an invitation to add one when
 * there are none. The list, the recruiter's status and the switches are three separate requests:
 * `RecordLoader` is given the list alone, while the other two fill in the import card and the
 * parameters handed to `Subscribe` as they arrive. Reload broadcasts ask for the list and the
 * status again, and a tap on new moves clears their count in the loaded list.
 */
import { useEffect, useState } from 'react'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { KTScrollView } from '@/components/list/KTScrollView'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { useRecord } from '@/core/list/useRecord'
import { uniqueId } from '@/core/util/uniqueId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useIsNewLook } from '@/page/recruit/card/TalentCardFrame'
import { hearReloads } from '@/page/recruit/hearReloads'
import { fetchTalentSwitches } from '@/page/recruit/recommend/fetchTalentSwitches'
import { addSubscription } from '@/page/recruit/subscription/addSubscription'
import { ImportSubscriptions } from '@/page/recruit/subscription/ImportSubscriptions'
import { dropNewMoves, isFull, useSubscriptions } from '@/page/recruit/subscription/subscriptions'
import { TalentSubscribeItem } from '@/page/recruit/subscription/TalentSubscribeItem'
import { fetchRecruiterStatus } from '@/page/recruit/talent/recruiterStatus'
import picture from '@/resource/kit/state/emptyPage.png'

const { Content, Empty, Picture, Words, Add } = makeParts(tokens => ({
  Content: view({ paddingTop: 32, paddingHorizontal: 12, paddingBottom: 10 }, { isLow: { paddingBottom: 100 } }),
  Empty: view({ alignItems: 'center', paddingTop: 80 }),
  Picture: image({ width: 150, height: 150 }),
  Words: text({ marginTop: 8, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Add: part(Button, { width: 128, height: 44, marginTop: 24, alignSelf: 'center' }),
}))

/** What the recruiter looks for: each subscription leads to the talents that it finds. */
export default function TalentSubscribePage() {
  // Matters only for the space below the content, which is 100 instead of 10 in the new look and
  // on iOS.
  const isNew = useIsNewLook()
  const subscriptions = useSubscriptions()
  // Empty until it is answered, so the import card does not appear before the status has allowed
  // it. `askStatus` is also what the card calls after an import, which lets the card go once the
  // server no longer offers it.
  const { data: status = {}, retry: askStatus } = useRecord({ fetcher: fetchRecruiterStatus })
  const { data: switches } = useRecord({ fetcher: fetchTalentSwitches })
  // Passed as a function, so React calls it for the first render only: every `Subscribe` page
  // opened from this visit is handed the same `sid`.
  const [sid] = useState(uniqueId)
  const reload = useEffectEvent(() => {
    subscriptions.retry()
    askStatus()
  })
  // Listens once per mount, hence the empty list; `reload` is an effect event, so it still uses
  // the current `retry` functions. The arrow returns what `hearReloads` gives back, which React
  // takes as the cleanup, so braces without a `return` would lose it.
  useEffect(() => hearReloads(changed => changed.subscriptions && reload()), [])

  // The limit is checked with the data of the moment. Where the server names no maximum, `isFull`
  // is false and adding goes ahead; with a maximum of 10 and a count of 10 there is only a toast.
  const handleAddSubscribe = useTapOnce(() => addSubscription(isFull(subscriptions.data ?? {}), 'new_subscribe_list'))
  // Left out until a list has been answered, so nobody can add from the title bar before the limit
  // could be read.
  const add = subscriptions.data ? <RightButton onPress={handleAddSubscribe}>添加</RightButton> : null
  return (
    <Page CustomTitleBar={<TitleBar title="人才订阅" rightComponent={add} />}>
      <RecordLoader record={subscriptions}>
        {({ list = [] }) => (
          <ExposureContainer exposureMode="scrollView">
            <KTScrollView isMainScrollView>
              <Content isLow={isNew || isIOS()}>
                {status.can_import_subscribe ? <ImportSubscriptions onImported={askStatus} /> : null}
                {list.length > 0 ? (
                  <TalentSubscribeItem
                    data={list}
                    status={status}
                    handedOn={{ sid, ...switches }}
                    clearListBadge={({ id }) => dropNewMoves(list, id)}
                  />
                ) : (
                  <Empty>
                    <Picture source={picture} resizeMode="contain" />
                    <Words>添加人才订阅，接受最新人才动态</Words>
                    <Add type="button_l_block_blue_round" onClick={handleAddSubscribe}>
                      立即添加
                    </Add>
                  </Empty>
                )}
              </Content>
            </KTScrollView>
          </ExposureContainer>
        )}
      </RecordLoader>
    </Page>
  )
}
