/*
 * Likes the first post in two lists of 200 and counts the cards drawn: the app's feed with its
 * store, and a plain list that keeps all likes in one state. Both get posts made by `makePosts`
 * and go through `countCards`, one after the other.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { cleanup, fireEvent, screen } from '@testing-library/react'
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { expect } from 'vitest'
import { FeedHeaderCore } from '@/page/content/feed/cards/header/FeedHeaderCore'
import { PostView } from '@/page/content/feed/cards/post/PostView'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { getFeedListApi } from '@/page/post/actions/feedRequests'
import { ActionBarCore } from '@/page/post/bar/ActionBarCore'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { row } from './row'

const count = 200

/** The posts of the sample world, over and over. */
async function makePosts() {
  const { feeds = [] } = await getFeedListApi({ page_tab: 'home', reason: 'first_load', page: 0, count })
  return Array.from({ length: count }, (_, index): FeedItem => {
    const post = structuredClone(feeds[index % feeds.length]) as FeedItem
    // The sample posts keep their ids, so the server still knows the one that is liked; a copy
    // takes its index. The uuid is new for all of them, as it serves as key.
    return { ...post, id: index < feeds.length ? post.id : index, uuid: `post-${index}` }
  })
}

function Feed({ posts }: { posts: FeedItem[] }) {
  // The initial function runs once per mount, so the store and its list outlive later drawings.
  const [store] = useState(() => Object.assign(new FeedListBase(), { list: posts }))
  useEffect(() => store.listen(), [store])
  // All rows are drawn at the start, so the list's own batches do not mix into the count.
  return <FeedList data={store.list} feedCardMap={MainFeedCardMap} initialNumToRender={count} />
}

/** All posts in one state. */
function PlainFeed({ posts }: { posts: FeedItem[] }) {
  const [likes, setLikes] = useState(() => posts.map(({ common }) => common?.action_bar?.like_cnt ?? 0))
  // A new array for one like draws `PlainFeed` again with all its posts, which is the cost to
  // compare with.
  const like = (liked: number) => setLikes(likes.map((likes, index) => (index === liked ? likes + 1 : likes)))
  return (
    <ScrollView>
      {posts.map(
        (post, index) =>
          post.style1 && (
            <PostView key={post.uuid} feed={post} header={<FeedHeaderCore styleData={post.style1} />}>
              <ActionBarCore data={{ like_cnt: likes[index] }} onLikePress={() => like(index)} />
            </PostView>
          ),
      )}
    </ScrollView>
  )
}

async function countCards(List: typeof Feed) {
  await openPage(<List posts={await makePosts()} />)
  const button = screen.getAllByLabelText(/^点赞/)[0] as HTMLElement
  const before = button.textContent
  const { PostView: cards = 0 } = await countRenders(async () => {
    fireEvent.click(button)
    // The like has arrived when the button's text has changed; the count must not end before.
    await expect.poll(() => button.textContent).not.toBe(before)
  })
  // Without this the second list would stand beside the first, and the first like button would be
  // the old one.
  cleanup()
  return cards
}

row(`cards drawn for a like, of ${count}`, async () => ({
  app: await countCards(Feed),
  bare: await countCards(PlainFeed),
}))
