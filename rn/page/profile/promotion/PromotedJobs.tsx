/*
 * Lists the company's jobs as feed cards in one profile module. While the list is loading, failed
 * or empty it draws nothing, so no title stands above an empty block.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FeedJobCard } from '@/page/content/feed/FeedJobCard'
import { useFetchPromotionJobsList } from '@/page/person/data/useFetchPromotionJobsList'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'

const { Jobs } = makeParts(() => ({ Jobs: view({ gap: 8 }) }))

/** What the member's company offers, for who looks for work. */
export default function PromotedJobs() {
  const jobs = useFetchPromotionJobsList().data?.data ?? []
  if (jobs.length === 0) return null
  return (
    <ProfileModule name="profile_model_job_promo" title="TA 的公司在招" noArrow>
      <Jobs>
        {jobs.map((feed, idx) => (
          <FeedJobCard key={feed.id} feed={feed} idx={idx} from="profile_detail_promotion" style={flat} />
        ))}
      </Jobs>
    </ProfileModule>
  )
}

/**
 * The gap of Jobs already spaces the cards, so their own top margin is taken away. Being a
 * constant, it is the same object on each render.
 */
const flat = { marginTop: 0 }
