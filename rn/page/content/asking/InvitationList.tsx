/*
 * Lists the people recommended for a question, each with a button to invite them. The people come
 * from the page's store and `invite` from the caller, so nothing is written to the store here. A
 * request under way is known only to its row, while the lasting state is read from the person's
 * record.
 */
import { useCallback } from 'react'
import { Button } from '@/components/button/Button'
import { PersonRow } from '@/components/layout/PersonRow'
import { KTFlatList } from '@/components/list/KTFlatList'
import { StateMessage } from '@/components/page/StateMessage'
import { useSending } from '@/core/form/useSending'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import type { InvitedPerson } from '@/page/content/asking/askingRequests'
import { useAskingState } from '@/page/content/asking/useAskingDetail'

interface Props {
  invite: (person: InvitedPerson) => Promise<unknown>
}

const keyOf = ({ id }: InvitedPerson) => String(id)

/** People who could answer the question of the page. The page around them scrolls. */
export function InvitationList({ invite }: Props) {
  // Before the list has come, an empty one stands in, and the empty message shows.
  const { list = [] } = useAskingState('recommend')
  const renderPerson = useCallback(
    ({ item }: { item: InvitedPerson }) => <Invitation person={item} invite={invite} />,
    [invite],
  )
  return (
    <KTFlatList
      scrollEnabled={false}
      data={list}
      keyExtractor={keyOf}
      renderItem={renderPerson}
      ListEmptyComponent={<StateMessage state="empty" title="暂时没有可以邀请的人" />}
    />
  )
}

/**
 * A component of its own because useSending is a hook: each row tracks its own request, and
 * inviting one person leaves the other buttons usable.
 */
function Invitation({ person, invite }: Props & { person: InvitedPerson }) {
  const { isSending, send } = useSending(() => invite(person))
  // Only 1 counts as invited and disables the button; a missing status leaves it open to a tap.
  const isInvited = person.invite_status === 1
  return (
    <PersonRow
      person={person}
      onPress={() => open_contact_detail({ uid: person.id, query: { from: 'asking_invite' } })}
      right={
        <Button type="button_s_fixed_blue_round" disabled={isInvited} sending={isSending} onClick={send}>
          {isInvited ? '已邀请' : '邀请'}
        </Button>
      }
    />
  )
}
