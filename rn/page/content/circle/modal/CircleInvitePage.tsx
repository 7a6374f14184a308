/*
 * Loads the colleagues of one circle and lists them, each with a button that invites them. The
 * circle comes from the route and the member from the page context, and both form the filter of
 * the request. A row sends its own invitation, marks the shared colleague record as invited and
 * then tells the page, which opens the success dialog. The dialog belongs to the page, so one
 * serves all rows.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { Button } from '@/components/button/Button'
import { PersonRow } from '@/components/layout/PersonRow'
import { KTFlatList } from '@/components/list/KTFlatList'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { type Colleague, getInviteList, sendInvitation } from '@/page/content/circle/api/generalCircleApi'
import { SentSuccessModal } from '@/page/content/circle/modal/SentSuccessModal'

const route = record({ webcid: text })

/**
 * List keys must be strings, while an id may come as a number.
 */
const keyOf = ({ id }: Colleague) => String(id)

interface RowProps {
  colleague: Colleague
  onSent: () => void
}

/**
 * Being an observer and reading through watchRecord, the row redraws when changeRecord marks its
 * colleague, without the list being loaded again.
 */
const ColleagueRow = observer(function ColleagueRow({ colleague, onSent }: RowProps) {
  const context = usePageContext()
  const { id, invited } = watchRecord(colleague)
  const { isSending, send } = useSending(async () => {
    // The button stays pressable after the invitation, so this check is what keeps a further tap
    // from sending a second one.
    if (invited) return
    // When this request fails, the two steps below are skipped: the row still says 邀请 and no
    // success is shown.
    await sendInvitation(id, context.auth_info.u)
    changeRecord(colleague, () => (colleague.invited = true))
    onSent()
  })
  const button = (
    <Button
      type={invited ? 'button_s_fixed_gray_round' : 'button_s_fixed_blue_round'}
      sending={isSending}
      onClick={send}
    >
      {invited ? '已邀请' : '邀请'}
    </Button>
  )
  // The same id is passed as both uid and dstu.
  const open = () => openSchemaThrottle(context, screenRoute('ContactDetail', { uid: id, dstu: id }))
  return <PersonRow person={colleague} right={button} onPress={open} />
})

/** Colleagues whom the member can invite into their circle. */
export default function CircleInvitePage() {
  const { auth_info } = usePageContext()
  const { webcid = '' } = useRoute(route)
  const colleagues = useRecord({
    fetcher: ({ webcid, uid }) => getInviteList(webcid, uid),
    filter: { webcid, uid: auth_info.u },
  })
  const [isSent, setSent] = useState(false)
  // The empty list of dependencies is enough because setSent keeps its identity. Opening or
  // closing the dialog therefore hands the list the same renderItem as before.
  const renderColleague = useCallback(
    ({ item }: ListRenderItemInfo<Colleague>) => <ColleagueRow colleague={item} onSent={() => setSent(true)} />,
    [],
  )
  return (
    <Page pageTitle="邀请同事">
      <RecordLoader record={colleagues}>
        {({ data = [] }) => (
          <KTFlatList
            data={data}
            keyExtractor={keyOf}
            renderItem={renderColleague}
            ListEmptyComponent={<BlockLoader status="empty" emptyText="同事们都在圈子里了" />}
          />
        )}
      </RecordLoader>
      <SentSuccessModal visible={isSent} clickCancle={() => setSent(false)} />
    </Page>
  )
}
