/*
 * Lists what a member looks for, or the content of one window, page by page, and lets the owner
 * delete and add entries. The route says whose list it is and of which kind; useCooperationList
 * loads it and useLoadedPages turns it into what the list component takes. Changes made elsewhere
 * arrive as a broadcast and load the list anew, while a deletion made here only takes out its own
 * row.
 */
import { useMemo, useRef } from 'react'
import { Button } from '@/components/button/Button'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { useTapOnce } from '@/core/util/useTapOnce'
import { showcaseIcon } from '@/page/person/showcase/showcaseKinds'
import { showcaseChanged } from '@/page/person/showcase/showcaseNews'
import { AddBar } from '@/page/profile/showcase/AddBar'
import { askToDelete } from '@/page/profile/showcase/askToDelete'
import { ListRowParts } from '@/page/profile/showcase/listRowParts'
import { publishCooperation } from '@/page/profile/showcase/publishDemand'
import { type Cooperation, deleteCooperation, deleteUniversalWindow } from '@/page/profile/showcase/showcaseApi'
import { useCooperationList } from '@/page/profile/showcase/useCooperationList'
import { useLoadedPages } from '@/page/profile/showcase/useLoadedPages'

const route = record({ uid: text, target_type: text, window_type: text, isMe: flag })

const { Row, Head, Icon, Title, Note, Foot, State } = ListRowParts
const keyOf = ({ id }: Cooperation) => String(id)

/** What a member looks for, or what stands in one of the member's windows. */
export default function ProfileCooperationList() {
  const context = usePageContext()
  const { uid = context.auth_info.u, target_type, window_type, isMe } = useRoute(route)
  // A value in the route wins, even a false one, so owners can be shown the list without their
  // buttons. Only when it is absent are the ids compared.
  const isOwner = isMe === undefined ? isSameId(uid, context.auth_info.u) : Boolean(isMe)
  const isWindow = target_type === 'universal_window'
  const loaded = useCooperationList({ uid, target_type, window_type })
  const pages = useLoadedPages(loaded)
  // What is deleted here is out of the list already, which stays as long as it is.
  const hasDeleted = useRef(false)
  // The mark holds for one message: the first broadcast after a deletion skips the refresh and
  // clears it, and the next one loads the list again.
  useBroadcast(showcaseChanged, () => {
    if (!hasDeleted.current) pages.refresh()
    hasDeleted.current = false
  })

  const remove = useTapOnce(({ id = '' }: Cooperation) =>
    askToDelete({
      question: '确定删除这条需求？',
      // The two kinds are deleted through different calls, and an entry of a window needs its
      // window_type beside the id.
      request: () => (isWindow ? deleteUniversalWindow({ window_type, id }) : deleteCooperation({ cooperate_id: id })),
      onDeleted() {
        // Set only after the deletion has succeeded; a cancelled or failed one must not swallow
        // the next refresh.
        hasDeleted.current = true
        loaded.deleteById(id)
      },
    }),
  )
  // Stays the same function until isOwner or remove changes, so that a render of the page alone
  // gives the list no reason to draw its rows again.
  const renderDemand = useMemo(
    () =>
      ({ item }: { item: Cooperation }) => (
        <Row disabled accessibilityRole="none">
          <Head>
            <Icon source={showcaseIcon(item.demand_type)} />
            <Title numberOfLines={1}>{item.title}</Title>
          </Head>
          {item.desc ? <Note>{item.desc}</Note> : null}
          <Foot>
            <State>{item.time}</State>
            {isOwner ? (
              <Button type="button_s_fixed_gray_round" onClick={() => remove(item)}>
                删除
              </Button>
            ) : null}
          </Foot>
        </Row>
      ),
    [isOwner, remove],
  )
  // The bar for adding is left out for a window, even for its owner, who can still delete there.
  return (
    <Page pageTitle={isWindow ? '橱窗' : '找合作'}>
      <PagedFlatList
        pages={pages}
        keyExtractor={keyOf}
        renderItem={renderDemand}
        emptyText={isOwner ? '还没有合作需求' : 'TA 暂时没有合作需求'}
        footerText="没有更多了"
      />
      {isOwner && !isWindow ? (
        <AddBar text="添加需求" onPress={() => publishCooperation(context, 'cooperation_list')} />
      ) : null}
    </Page>
  )
}
