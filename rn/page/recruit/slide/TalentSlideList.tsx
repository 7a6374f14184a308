/*
 * Reads the day from the route, loads its talents and shows them as slides from which nobody can
 * be disliked. The greeting sheet lies over the slides, and its callback just reports the event,
 * so a greeted talent keeps its place in the list.
 */
import { usePagedList } from '@/core/list/usePagedList'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import { fetchSlides } from '@/page/recruit/slide/fetchSlides'
import { TalentSlides } from '@/page/recruit/slide/TalentSlides'
import { useGreeting } from '@/page/recruit/slide/useGreeting'
import { followTalents } from '@/page/recruit/talent/followTalents'
import { PingScenes } from '@/page/recruit/talent/PingScenes'

const route = record({ date: text })
const fr = 'p3_recommend_talent_list'

/** The talents that were recommended for a day. */
export default function TalentSlideList() {
  const { u } = usePageContext().auth_info
  const { date = '' } = useRoute(route)
  // The date is part of the filter and goes to the server with `u`. The server's message comes
  // back in `extra` and is preferred as the text for an empty list.
  const talents = usePagedList({ fetcher: fetchSlides, filter: { u, date }, follow: followTalents })
  const { greet, sheet } = useGreeting(fr, ({ uid: u2 }) => {
    ping('general.app_recruit_helper_newp3.nc.click', { u2, fr })
  })
  return (
    <TalentSlides
      pageTitle="推荐人才"
      talents={talents}
      pingScene={PingScenes.talentSlideList}
      fr={fr}
      largeCardHeight={414}
      emptyText={talents.extra?.msg || '推荐链接已失效'}
      onDirectChat={greet}
    >
      {sheet}
    </TalentSlides>
  )
}
