/*
 * Loads the mood configuration and joins it to the draft that useMoodPublish keeps. The draft and
 * its change function go down to the form, while publish, canPublish and leave drive the title
 * bar. The title bar stands outside RecordLoader, so going back does not depend on the moods
 * having loaded.
 */
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import { useBackButton } from '@/core/navigation/useBackButton'
import { createRootPage } from '@/core/store/createRootPage'
import { MoodPublishView } from '@/page/content/publish/mood/MoodPublishView'
import { fetchMoodConfig } from '@/page/content/publish/mood/moodApi'
import { PublishPill } from '@/page/content/publish/mood/PublishPill'
import { useMoodPublish } from '@/page/content/publish/mood/useMoodPublish'

function MoodPublish() {
  const record = useRecord({ fetcher: fetchMoodConfig })
  const { draft, change, canPublish, publish, leave } = useMoodPublish(record.data)
  // The same leave goes to the BackButton in the title bar, so both ways out ask before a draft is
  // lost.
  useBackButton(leave)
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title="发心情"
          leftComponent={<BackButton onPress={leave} />}
          rightComponent={<PublishPill disabled={!canPublish} onPress={publish} />}
        />
      }
    >
      <RecordLoader record={record}>
        {({ mood_list }) => <MoodPublishView moods={mood_list} draft={draft} onChange={change} />}
      </RecordLoader>
    </Page>
  )
}

/** Tells friends how one feels, with a picture and some words. */
const MoodPublishDialog = createRootPage(MoodPublish, {})

export default MoodPublishDialog
