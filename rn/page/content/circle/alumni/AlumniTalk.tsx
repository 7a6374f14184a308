/*
 * Shows the feed of the selected school's circle, or a note where the school has no circle yet.
 * Talk owns one store per circle, and AlumniFeed draws it together with the posts still on their
 * way, which come from AlumniPublishContext. When such a post succeeds, a listener added through
 * the context hands it to the store. The footer offers a neighbouring school.
 */
import { use, useEffect, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { GossipCardMap } from '@/page/content/anonymous/list/GossipCardMap'
import { AlumniFeed } from '@/page/content/circle/alumni/AlumniFeed'
import type { AlumniPublishListener } from '@/page/content/circle/alumni/AlumniPosts'
import { AlumniTalkStore } from '@/page/content/circle/alumni/AlumniTalkStore'
import {
  useGetNextSchool,
  useGetPrevSchool,
  useSelectSchool,
  useSelectSchoolFun,
} from '@/page/content/circle/alumni/alumniState'
import { AlumniPublishContext } from '@/page/content/circle/alumni/WithPublish'

const { Closed, Link } = makeParts(tokens => ({
  // The page below the tabs is longer than the screen.
  Closed: view({ height: 260 }),
  Link: text({ fontSize: 14, color: tokens['common-link'] }),
}))

/** What the alumni of the selected school write. */
export function AlumniTalk() {
  const { webcid, general_circle_id } = useSelectSchool() ?? {}
  // Both ids are needed: webcid matches published posts to the school, general_circle_id asks for
  // the feed.
  if (!webcid || !general_circle_id)
    return (
      <Closed>
        <BlockLoader status="empty" emptyText="这所学校的校友圈还没有开张" />
      </Closed>
    )
  // The store in Talk is made once from the first general_circle_id, so another school needs a
  // fresh mount, which the key brings.
  return <Talk key={webcid} webcid={webcid} general_circle_id={general_circle_id} />
}

function Talk({ webcid, general_circle_id }: { webcid: string; general_circle_id: number | string }) {
  const [store] = useState(() => new AlumniTalkStore(general_circle_id))
  const { data, addPublishListener, removePublishListener } = use(AlumniPublishContext)
  useEffect(() => {
    const take: AlumniPublishListener = (place, post) => {
      // The listener hears of posts to other schools too; one sent before a switch of school must
      // not land in this feed.
      if (place === webcid) store.onPublishTaskSuccess([post])
    }
    addPublishListener('success', take)
    return () => removePublishListener('success', take)
  }, [store, webcid, addPublishListener, removePublishListener])
  return (
    <AlumniFeed
      store={store}
      pending={data}
      feedCardMap={GossipCardMap}
      emptyText="还没有校友说话，来开个头吧"
      footerText={<OtherSchool webcid={webcid} />}
    />
  )
}

/** At the end of a school, the way to the one beside it. */
function OtherSchool({ webcid }: { webcid: string }) {
  const next = useGetNextSchool()(webcid)
  const previous = useGetPrevSchool()(webcid)
  const select = useSelectSchoolFun()
  // The next school wins; the previous one is used where there is no next, and with neither the
  // footer is plain text.
  const other = next ?? previous
  return other ? (
    <Link accessibilityRole="link" numberOfLines={1} onPress={() => select(other.webcid)}>
      {`去看看${other.name || '另一所学校'}`}
    </Link>
  ) : (
    '暂无更多内容，稍后再来吧'
  )
}
