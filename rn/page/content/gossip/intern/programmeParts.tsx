/*
 * Supplies a gossip card with a tag on top and a block below its action bar. A resume takes that
 * block for itself; without one, the direct-hire row, the promotion numbers or both stand there,
 * depending on the tags of the post and the settings. Taps on the tag and the row are recorded and
 * open a list from the page `react_id`, while the recommend button is left to the caller.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { logV2 } from '@/core/tracking/pingUrls'
import { trackEvent } from '@/core/tracking/trackEvent'
import { AttachResumeCard } from '@/page/content/gossip/intern/AttachResumeCard'
import {
  ENTRY_TYPE_CONFIG,
  getBigCompanyEntryType,
  hasBigCompanyDirectHireTag,
  hasBigCompanyExposureEntryTag,
  hasBigCompanyExposureTag,
  openBigCompanyDirectHireListPage,
} from '@/page/content/gossip/intern/bigCompanyEntry'
import { DirectHireEntryRow } from '@/page/content/gossip/intern/DirectHireEntryRow'
import { ExposureTopTag } from '@/page/content/gossip/intern/ExposureTopTag'
import { getAttachResumeDisplayName } from '@/page/content/gossip/intern/previewAttachResume'
import { openExposedPosts, programmeFields, resumeOf } from '@/page/content/gossip/intern/programmeTaps'
import { ResumePromotionStats } from '@/page/content/gossip/intern/ResumePromotionStats'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Settings {
  /**
   * Without it an exposed post does not show its promotion numbers.
   */
  showRightIcon?: boolean
  exposurehide?: boolean
  /**
   * Gets the post itself. Where it is not given, the press does nothing.
   */
  onBigCompanyExposureRecommendPress?: (gossip: Gossip) => void
}

const { Extras } = makeParts(() => ({ Extras: view({ gap: 8, marginTop: 4, marginBottom: 8 }) }))

/** What the card of an intern's post, or of one that looks for interns, has beside that of any other. */
export const programmeParts = (gossip: Gossip, react_id: string, settings: Settings) => ({
  // Both parts are functions, so the tags and the resume are read when the card draws, not when
  // this object is made.
  renderTopTag: () => renderExposureTopTag(gossip, react_id),
  renderAfterActionBar: () => renderAfterActionBarContent(gossip, react_id, settings),
})

const renderExposureTopTag = (gossip: Gossip, react_id: string) =>
  hasBigCompanyExposureEntryTag(gossip) ? <ExposureTopTag onMore={() => openExposedPosts(gossip, react_id)} /> : null

function renderAfterActionBarContent(gossip: Gossip, react_id: string, settings: Settings): ReactNode {
  // The resume is looked up first because it outranks the tags: a post with a resume and both tags
  // shows the resume alone.
  const resume = resumeOf(gossip)
  if (resume) {
    const { post_id } = programmeFields(gossip)
    return (
      <Extras>
        <AttachResumeCard
          data={resume}
          isShowHeader={false}
          displayFileName={getAttachResumeDisplayName(gossip.author_info?.name, resume.file_name)}
          onPress={() => logV2('', 'company_circle.intern_card_resume.click', { post_id })}
        />
      </Extras>
    )
  }

  const isRecruiting = hasBigCompanyDirectHireTag(gossip)
  const isExposed = hasBigCompanyExposureTag(gossip) && settings.showRightIcon
  // Leaving here keeps an ordinary card free of an empty block, whose margins would still add 12
  // to its height.
  if (!isRecruiting && !isExposed) return null
  const type = getBigCompanyEntryType(gossip)
  const openRecruiting = () => {
    // The row is drawn for whichever type the post has, but a tap leads to the list for `recruit`
    // alone.
    if (type !== 'recruit') return
    // `type: 'tag'` tells this tap from one on the post, which openProgramme records under the
    // same event as 'header'.
    trackEvent('internship_circle.direct_recruit.post.click', { ...programmeFields(gossip), type: 'tag' })
    openBigCompanyDirectHireListPage(react_id)
  }
  return (
    <Extras>
      {isRecruiting && type ? <DirectHireEntryRow {...ENTRY_TYPE_CONFIG[type]} onPress={openRecruiting} /> : null}
      {isExposed ? (
        <ResumePromotionStats
          gossip={gossip}
          hide={settings.exposurehide}
          onRecommendPress={() => settings.onBigCompanyExposureRecommendPress?.(gossip)}
        />
      ) : null}
    </Extras>
  )
}
