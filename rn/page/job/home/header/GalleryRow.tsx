/*
 * Lays out the entrances as columns of equal width, each with a count above a title, and reports a
 * tap with the entrance and its place. While loading, skeletons replace the counts and the marks,
 * but the plain titles already stand. When the row counts as shown, the first showing of a column
 * is recorded, and for new chats the same step also writes a time flag.
 */
import { FirstShowView } from '@/components/layout/FirstShowView'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'
import { CountBadge } from '@/components/tag/CountBadge'
import { LabelTag } from '@/components/tag/LabelTag'
import { NewBadge } from '@/components/tag/NewBadge'
import { usePageContext } from '@/core/page/PageContext'
import type { GalleryEntrance } from '@/page/job/home/GalleryEntrance'
import { chatsSeen, type EntrancePlace } from '@/page/job/home/header/openEntrance'
import { ping } from '@/page/job/jobPing'
import { updateTimeFlags } from '@/page/job/updateTimeFlags'

interface Props {
  entrances: readonly GalleryEntrance[]
  loading: boolean
  /** Whether they count as shown. */
  isRecorded: boolean
  showRecentJobsContactNew: boolean
  showAiResumeBadge?: boolean
  onPress: (entrance: GalleryEntrance, place: EntrancePlace) => void
}

const { Row, Entrance, Separator, Lines, Line, Count, Title, TitlePicture } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', paddingBottom: 12 }),
  Entrance: touchable({ flexDirection: 'row', alignItems: 'center' }),
  Separator: view({ width: 1, height: 24, backgroundColor: tokens['common-border'] }),
  Lines: view({ flex: 1, alignItems: 'center', paddingHorizontal: 4 }),
  Line: view({ flexDirection: 'row', alignItems: 'center', height: 26, gap: 4 }),
  Count: text({ fontSize: 18, fontWeight: 'bold', lineHeight: 26, color: tokens['common-primary'] }),
  Title: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  TitlePicture: netImage({ width: 60, height: 17 }),
}))

/** The ways to the member's own, each with a count and a mark of what is new. */
export function GalleryRow(props: Props) {
  const { entrances, loading, isRecorded, showRecentJobsContactNew, showAiResumeBadge, onPress } = props
  const page = usePageContext()
  // The online resume gets no column. It has to be dropped before the width is worked out, or the
  // remaining columns would leave a gap.
  const drawn = entrances.filter(({ code }) => code !== 'onlineResume')
  // Three columns give "33.33%" and four give "25.00%". An empty list would divide by zero, but
  // then no column is drawn that could use the width. The cast narrows a plain string to the
  // percentage type.
  const column = { width: `${(100 / drawn.length).toFixed(2)}%` } as { width: `${number}%` }

  return (
    <Row>
      {drawn.map((entrance, index) => {
        // An absent count is drawn as 0, and an absent badge or dot means no mark.
        const { code = '', title, active_title, title_image, cnt = 0, badge = 0, dot = 0 } = entrance
        const isNew = !loading && code === 'recentCommunicated' && showRecentJobsContactNew
        // A badge or a dot switches to active_title: badge 0 with dot 1 is enough. Without an
        // active_title, or while loading, the plain title stays. The new-chats mark alone does not
        // change the title.
        const name = (!loading && (badge || dot) && active_title) || title
        // Showing the mark is enough to write the flag; it does not wait for a tap.
        const tellShow = () => {
          ping('jobs_job_applicant_gallery_show', { code, badge, dot, cnt, isNew })
          if (isNew) updateTimeFlags(chatsSeen, page)
        }
        // 999 is written out, 1000 becomes "999+". The new mark takes the place of the dot, and a
        // badge suppresses the dot: badge 2 with dot 1 draws none.
        const count = loading ? (
          <SkeletonBlock width={27} height={18} borderRadius={7} bottom={0} />
        ) : (
          <>
            <Count numberOfLines={1}>{cnt > 999 ? '999+' : String(cnt)}</Count>
            {isNew ? <NewBadge /> : <CountBadge dot show={!badge && dot !== 0} />}
            {code === 'attachResume' && showAiResumeBadge ? <LabelTag label="AI优化" /> : null}
          </>
        )
        // A column without a code takes its index as key, because several empty codes would
        // otherwise share one key.
        return (
          <FirstShowView key={code || index} onFirstShow={isRecorded ? tellShow : undefined} style={column}>
            <Entrance
              activeOpacity={0.8}
              onPress={() => onPress(entrance, { type: 'galleryEntranceConfig', tab: code })}
            >
              {index > 0 ? <Separator /> : null}
              <Lines>
                <Line>{count}</Line>
                {title_image && !loading ? (
                  <TitlePicture source={{ uri: title_image }} resizeMode="contain" accessibilityLabel={name} />
                ) : (
                  <Title numberOfLines={1}>{name}</Title>
                )}
              </Lines>
            </Entrance>
          </FirstShowView>
        )
      })}
    </Row>
  )
}
