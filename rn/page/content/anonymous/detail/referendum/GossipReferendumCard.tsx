/*
 * Shows the vote on deleting a post once the store has loaded one. The outer component observes
 * the store and hands the record down. The inner one chooses between the buttons, for a member who
 * can still vote, and the result, for everyone else. Votes and the use of a privilege go back
 * through the functions of `useReferendumVotes`, which works on the same stores.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { RenderGuard } from '@/components/page/RenderGuard'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'
import { PrivilegeRow } from '@/page/content/anonymous/detail/referendum/PrivilegeRow'
import { ReferendumButtons } from '@/page/content/anonymous/detail/referendum/ReferendumButtons'
import { ReferendumResult } from '@/page/content/anonymous/detail/referendum/ReferendumResult'
import { referendumPrivileges } from '@/page/content/anonymous/detail/referendum/referendumPrivileges'
import {
  type ReferendumStores,
  useReferendumVotes,
} from '@/page/content/anonymous/detail/referendum/useReferendumVotes'
import type { ReferendumRecord } from '@/page/record/gossip/ReferendumRecord'

const { Card, Starter, Lines, Title, Note } = makeParts(tokens => ({
  Card: view({ padding: 16, backgroundColor: tokens['bg-card'] }),
  Starter: view({ flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10 }),
  Lines: view({ flex: 1, gap: 1 }),
  Title: text({ fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
  Note: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** Colleagues vote whether a post of their circle is deleted. */
const GossipReferendumCard = observer(function GossipReferendumCard(stores: ReferendumStores) {
  const { referendumGossip: referendum, referendumLoaderStatus } = stores.referendumStore
  // Both conditions count: a record without a vote id shows nothing, and a record with one is held
  // back as long as the loader's status is anything but success.
  if (!referendum?.gossip_del_vote_id || referendumLoaderStatus !== 'success') return null
  return (
    <RenderGuard name="gossip_detail_referendum" data={referendum}>
      <Referendum {...stores} referendum={referendum} />
    </RenderGuard>
  )
})

export default GossipReferendumCard

function Referendum({ referendum, ...stores }: ReferendumStores & { referendum: ReferendumRecord }) {
  const { tokens } = useTheme()
  // While false the text is cut to 4 lines; true passes 0, which lifts the limit. The tap only
  // ever sets it to true, so the text stays open until the card is mounted anew.
  const [isShowAllText, setShowAllText] = useState(false)
  const { track, vote, exercise } = useReferendumVotes(stores)
  const { author_avatar: avatar, author_nick_name: name = '匿名同事', dead_line_time, status, vote_info } = referendum
  const moreWords = (words: string) => ({ text: words, textColor: tokens['common-link'] })
  // Without `vote_info` the options are an empty list, so the code below can read its length and
  // the buttons draw nothing.
  const { vote_options: options = [], user_vote_info } = vote_info ?? {}
  // Status 1 with no vote of the member's own gives the buttons. Once `user_vote_info` is there
  // the result takes their place, though the referendum still runs. If the member may vote but no
  // options have come, the privileges are held back as well.
  const mayVote = status === 1 && !user_vote_info
  return (
    <Card>
      <Starter>
        <ContactAvatar contact={{ avatar, name }} avatar_size={40} border hideMemberIcon />
        <Lines>
          <Title numberOfLines={1}>{`${name} 发起删帖公投`}</Title>
          {dead_line_time ? <Note>{`公投投票截止时间：${dead_line_time}`}</Note> : null}
        </Lines>
      </Starter>
      <MarkedText
        text={referendum.text}
        fontSize={15}
        lineSpace={3}
        numberOfLines={isShowAllText ? 0 : 4}
        truncationToken={moreWords('...展开')}
        foldToken={moreWords('展开')}
        onPressTruncationToken={() => setShowAllText(true)}
      />
      {mayVote ? <ReferendumButtons options={options} onVote={vote} /> : <ReferendumResult referendum={referendum} />}
      <PrivilegeRow
        privileges={mayVote && options.length === 0 ? [] : referendumPrivileges(referendum)}
        onShow={() => track('referendum_card.prerogative_button.show', { type: '' })}
        onPress={exercise}
      />
    </Card>
  )
}
