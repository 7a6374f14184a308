/*
 * Shows the talks in a single list, with a header above them. One store feeds both: the list takes
 * its talks and statuses, and the header takes what the first page brought beside them. Being an
 * observer, the component renders again when that part is replaced.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { AnimationPlayer } from '@/components/motion/AnimationPlayer'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { CommunicationStore } from '@/page/job/contact/CommunicationStore'
import { DEFAULT_EMPTY_TEXT } from '@/page/job/contact/communicationConstants'
import { TalkList } from '@/page/job/contact/TalkList'
import { recentTalks } from '@/page/job/contact/talkSources'
import { HuntingPreferenceSummary } from '@/page/job/preference/HuntingPreferenceSummary'
import chat from '@/resource/kit/animation/chat.json'

const { News, NewsText } = makeParts(tokens => ({
  News: view({ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 }),
  NewsText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** All talks about jobs, the older ones behind the recent ones. */
export const RecentCommunicationList = observer(function RecentCommunicationList(_props: { tabLabel?: string }) {
  // Without a second argument the store's isTab is false, so its card pings leave out the extra
  // fields, and comeBackFrom refreshes anonymous talks too.
  const [store] = useState(() => new CommunicationStore(recentTalks))
  // Before the first page arrives beside is an empty object, so both values are undefined and the
  // animated line is left out.
  const { showAnimatedChat, preferenceInfo } = store.beside
  return (
    <TalkList
      store={store}
      header={
        <>
          {showAnimatedChat ? (
            <News>
              <AnimationPlayer source={chat} autoPlay style={chatSize} />
              <NewsText>有新的沟通进展</NewsText>
            </News>
          ) : null}
          <HuntingPreferenceSummary item={{ job_exception: preferenceInfo }} />
        </>
      }
      empty={noTalks}
    />
  )
})

const chatSize = { width: 28, height: 28 }
const noTalks = <EmptyPageView title={DEFAULT_EMPTY_TEXT} style={{ paddingVertical: 80 }} />
